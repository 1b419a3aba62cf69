namespace LadleLane.Game;

/// <summary>The sign on a small game that is still closed: a lock, and the fame at which it opens.</summary>
public sealed class MinigameButtonLock : WorldSign
{
    private readonly Label desc = new("desc") { LetterSize = 64, Wraps = false };

    public string strOpenKey = "";

    /// <summary>How high it hangs over the ground.</summary>
    public float Height { get; set; } = 2.4f;

    /// <summary>0 until a lesson that opens the game has been found.</summary>
    public int OpenLv { get; private set; }

    public void Init(Vector3 pos)
    {
        Object.Position = pos + Vector3.UnitY * Height;
        RefreshDesc();
    }

    public void SetActive(bool active) => Object.SetActive(active);

    public void RefreshDesc()
    {
        if (TutorialUtil.FameThatUnlocks(strOpenKey) is not { } fame) return;
        OpenLv = fame;
        desc.SetCatText(TextUtil.Format("content_open_by_catpoint", OpenLv));
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        AccountUtil.OnLanguageChanged += RefreshDesc;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        AccountUtil.OnLanguageChanged -= RefreshDesc;
    }

    protected override Widget Make()
    {
        var look = new PanelLook(Tone.Cream, Radius: 64) { Rim = 7, RimColour = Tone.Ink };
        var tag = new Panel("lock", look) { Anchor = HeldAt(0.5f, 0.5f), Fit = true, Size = new Vector2(70, 26) };
        var row = tag.Add(new Row("row") { Fit = true, Gap = 10 });
        row.Add(new Picture("sign", "lock") { Size = new Vector2(96) });
        row.Add(desc);
        return tag;
    }
}
