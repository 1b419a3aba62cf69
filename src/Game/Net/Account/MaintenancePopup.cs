using System.Text.Json.Nodes;

namespace LadleLane.Game;

/// <summary>The server is closed: says why, and counts down until it opens again.</summary>
[Popup(MaintenancePopup.popupName)]
public sealed class MaintenancePopup : UIPopupCommon
{
    public const string popupName = "Maintenance Popup";

    private const string Reason = "maintenance_reason", EndTime = "maintenance_endTime";

    private readonly Label reasonText = new("reasonText") { Size = new Vector2(780, 170), LetterSize = 44 };
    private readonly Label remainText = new("remainText") { LetterSize = 72, Wraps = false };
    private CancellationTokenSource? _cts;

    public static bool IsAnnouncedBy(ServerCommonRsp rsp) => ServerUtil.GetString(rsp, Reason) + ServerUtil.GetString(rsp, EndTime) != "";

    public static async Task<MaintenancePopup> Show(ServerCommonRsp loginRsp)
    {
        var (page, popup) = await UIPopupCommonExtensions.Show<MaintenancePopup>(popupName);
        popup.Show();
        page.Init(loginRsp);
        return page;
    }

    public static Task Hide() => Popups.Hide(popupName);

    public static TimeSpan GetRemainCompleteTime(string completeTime) => ServerJson.Time(completeTime) - TimeUtil.Now;

    /// <summary>Without an end that can be read there is nothing to count, and the player can only leave.</summary>
    public void Init(ServerCommonRsp loginRsp)
    {
        var token = Newest.Renew(ref _cts);
        reasonText.Localise(ServerUtil.GetString(loginRsp, Reason) is { Length: > 0 } reason ? reason : "error_8000_1");
        remainText.SetCatText("--:--:--");
        var end = ServerUtil.GetString(loginRsp, EndTime);
        if (ServerJson.TryTime(end) is null) return;
        TimeUtil.AutoTimer(() => GetRemainCompleteTime(end), ShowRemaining, Popup.Hide, token, TimeSpan.FromSeconds(1)).Forget();
    }

    public void OnClick() => Device.Quit();

    protected override void Build()
    {
        Popup.HidesOnBackButton = false;
        var card = Popup.Container.Add(new PopupCard("maintenance_title", 900, 1130));
        card.CloseButton.SetActive(false);
        card.AddStage(480).Add(new Exhibit("cat", 370) { Address = "Photo_Cat_Granny", Offset = new Vector2(0, 36) });
        var page = card.Body.Add(new Column("page") { Anchor = Anchor.FillBottom, Size = new Vector2(-60, 630), Gap = 30 });
        page.Add(reasonText);
        var remaining = page.Add(new Panel("remaining", Looks.Field) { Size = new Vector2(560, 140) });
        var clock = remaining.Add(new Row("time") { Fit = true, Gap = 24 });
        clock.Add(new Picture("clock", "clock") { Size = new Vector2(72) });
        clock.Add(remainText);
        page.Add(new TextButton("quitBtn", "quit", ButtonColour.Sand)).Clicked += OnClick;
    }

    private void ShowRemaining(TimeSpan left) => remainText.SetCatText(ClockText.Hours(left));

    [Shown(popupName)]
    private static Task ShowSample() =>
        Show(new ServerCommonRsp { data = new JsonObject { [EndTime] = TimeUtil.Now.AddSeconds(20).ToUniversalIso8601() } });
}
