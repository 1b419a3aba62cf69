namespace LadleLane.Game;

/// <summary>Shows the one of its children that is made for the player's language; English when there is none.</summary>
public sealed class CommonLocalizingEffect : Behaviour
{
    private List<SceneObject>? _li;

    /// <summary>What is hung on it later is no variant, and stays as it is.</summary>
    public void Init() => _li ??= [.. Object.Children];

    public void Refresh()
    {
        Init();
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
        foreach (var variant in _li!)
        {
            variant.SetActive(variant.Name.Contains(language, StringComparison.Ordinal));
            found |= variant.ActiveSelf;
        }
        return found;
    }
}
