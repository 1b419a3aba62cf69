namespace LadleLane.Game;

/// <summary>Shows the one of its children that is made for the player's language; English when there is none.</summary>
public sealed class CommonLocalizingEffect : Behaviour
{
    public void Refresh()
    {
        if (!Show(AccountUtil.Language)) Show("en");
    }

    protected override void OnEnabled()
    {
        AccountUtil.OnLanguageChanged += Refresh;
        Refresh();
    }

    protected override void OnDisabled() => AccountUtil.OnLanguageChanged -= Refresh;

    private bool Show(string language)
    {
        var found = false;
        foreach (var variant in Object.Children.ToArray())
        {
            variant.SetActive(variant.Name.Contains(language, StringComparison.Ordinal));
            found |= variant.ActiveSelf;
        }
        return found;
    }
}
