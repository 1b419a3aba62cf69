namespace LadleLane.Game;

public sealed partial class OptionPopup
{
    private OptionDevView? devView;

    public void OnClickDevBtn() => devView?.SetActive(true);

    protected override void Awake()
    {
        if (!OptionDevView.IsAllowed) return;
        var goDevBtn = Popup.Container.Add(DevWidgets.Key("Dates and clock", OnClickDevBtn, "goDevBtn"));
        goDevBtn.Anchor = Anchor.Bottom;
        goDevBtn.Offset = new Vector2(0, -30);
        devView = Popup.Container.Add(new OptionDevView());
    }
}
