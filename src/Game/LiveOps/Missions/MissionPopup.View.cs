namespace LadleLane.Game;

public sealed partial class MissionPopup
{
    private const float TabWidth = 360, TabRoom = 44;

    private readonly HostBanner banner = new("Photo_Cat_Scholar", "trophy", "mission_daily_talk");
    private readonly RedDot dailyRedDot = new("dailyRedDot"), achieveRedDot = new("achieveRedDot");
    private readonly Tabs tabs = new("tabs") { Anchor = Anchor.Bottom.WithPivot(0.5f, 0.5f), Offset = new Vector2(0, 20), Gap = 18, Fit = true };
    private readonly CellList<MissionCell> spawnPos = new("spawnPos", () => new MissionCell())
    {
        Anchor = Anchor.Fill, Size = new Vector2(0, -HostBanner.Height - TabRoom), Offset = new Vector2(0, (HostBanner.Height - TabRoom) / 2),
    };

    protected override void Build()
    {
        var card = AddCard("hud_quests", 1000, 1520);
        card.CloseButton.Mark("touch_mission_close");
        card.Body.Add(banner);
        card.Body.Add(spawnPos);
        card.Add(tabs).Chosen += ChangeTab;
        tabs.Add(new TabButton("dailyMissionTab", "mission_tab_daily", TabWidth), null).Add(dailyRedDot);
        tabs.Add(new TabButton("achieveTab", "mission_tab_achieve", TabWidth), null).Add(achieveRedDot);
    }
}
