namespace LadleLane.Game;

/// <summary>The way from the options to the developers' panel. A player's build doesn't even make its widgets.</summary>
public sealed partial class OptionPopup
{
    private TextButton? goDevViewBtn;
    private OptionDevView? goDevView;

    public void OnClickDevBtn() => goDevView?.SetActive(true);

    private void RefreshSeasonEventBtn()
    {
        if (!OptionDevView.IsAllowed || goDevViewBtn is not null) return;
        goDevViewBtn = Popup.Container.Add(DevWidgets.Key("Dates and clock", OnClickDevBtn, "goDevBtn"));
        goDevViewBtn.Anchor = Anchor.Bottom;
        goDevViewBtn.Offset = new Vector2(0, -30);
        goDevView = Popup.Container.Add(new OptionDevView());
    }
}
