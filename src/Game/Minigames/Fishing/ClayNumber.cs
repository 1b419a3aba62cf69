namespace LadleLane.Game;

/// <summary>
/// A number in clay digits, one unit high. It can hang on what swims: a moving label would be painted anew in every frame.
/// </summary>
public sealed class ClayNumber : Behaviour
{
    private const float Step = 0.64f;

    private readonly List<ModelView> digits = [];

    public void Write(int number, Material? material)
    {
        var text = number.ToLookUpString();
        while (digits.Count < text.Length) digits.Add(AddDigit());
        for (var i = 0; i < digits.Count; i++)
        {
            digits[i].Object.SetActive(i < text.Length);
            if (i >= text.Length) continue;
            digits[i].Model = Assets.Load<Model>($"Digit_{text[i]}");
            digits[i].Material = material;
            digits[i].Object.LocalPosition = new Vector3((i - (text.Length - 1) / 2f) * Step, 0, 0);
        }
    }

    private ModelView AddDigit()
    {
        var digit = new ModelView { CastsShadow = false, OutlineWidth = 0.5f };
        Object.Add(new SceneObject("Digit")).AddBehaviour(digit);
        return digit;
    }
}
