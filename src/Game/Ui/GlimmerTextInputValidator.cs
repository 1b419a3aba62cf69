namespace LadleLane.Game;

/// <summary>Lets only Korean and Latin letters, digits and the vertical bar into a text field.</summary>
public static class GlimmerTextInputValidator
{
    public static char Validate(ref string text, ref int pos, char typed)
    {
        if (!TextUtil.IsMatchKrEnNumber(typed.ToString())) return '\0';
        text = text.Insert(pos++, typed.ToString());
        return typed;
    }
}
