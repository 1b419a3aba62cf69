namespace LadleLane.Game;

/// <summary>Keeps a label in the player's language, also when the player chooses another.</summary>
public sealed class LocalizeAuto : Behaviour
{
    public string key = "";
    public ITextLabel? _text;

    public void SetText()
    {
        _text ??= Object as ITextLabel;
        _text?.SetCatText(TextUtil.GetLocalizingText(key));
    }

    /// <summary>Shown when the behaviour starts.</summary>
    public void SetText(ITextLabel label, string id)
    {
        key = id;
        _text ??= label;
    }

    protected override void Start()
    {
        SetText();
        AccountUtil.OnLanguageChanged += SetText;
        if (!HasTexts()) CatchUp().Forget();
    }

    protected override void OnDestroyed() => AccountUtil.OnLanguageChanged -= SetText;

    /// <summary>The first screens are there before the game has read its texts.</summary>
    private async Task CatchUp()
    {
        await Wait.Until(HasTexts, Alive);
        SetText();
    }

    private static bool HasTexts() => TableDataManager.dicLocalizeInfo is not null;
}
