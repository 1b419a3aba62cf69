namespace LadleLane.Game;

/// <summary>Switches the saucer on and off. It is there for those who own one.</summary>
[OnHud(HudPlace.LuckyCatToggle)]
public sealed class LuckyCatAutoCollectControlButton : Behaviour
{
    public static bool CanAutoCollect => LuckyCatUtil.OwnsSaucer;

    public static void OnClickToggle()
    {
        if (CanAutoCollect) LuckyCatUtil.IsSaucerOn = !LuckyCatUtil.IsSaucerOn;
    }

    protected override void Awake()
    {
        ((Button)Object).Clicked += OnClickToggle;
        UserData.Info.OnChangedAutoCollectLuckyCat += Refresh;
    }

    protected override void Start() => Refresh();

    protected override void OnDestroyed() => UserData.Info.OnChangedAutoCollectLuckyCat -= Refresh;

    private void Refresh()
    {
        Object.SetActive(CanAutoCollect);
        if (Object.Find("Sign") is Picture icon) icon.Address = LuckyCatUtil.IsSaucerOn ? "icon_manekineko_on" : "icon_manekineko_off";
    }
}

#if DEVELOPER
[OnHud(HudPlace.Developer)]
#endif
public sealed class LuckyCatInfoPopupButton() : DeveloperPopupButton("hud_lucky_cat")
{
    protected override Task Open() => LuckyCatInfoPopup.ShowAnyway();
}
