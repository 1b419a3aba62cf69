using System.Security.Cryptography;
using System.Text.Json.Nodes;

namespace LadleLane.Tests;

public sealed class TransportTests : Online
{
    private const string Call = "refresh";

    public TransportTests() => Load();

    [Fact]
    public void The_envelope_is_the_one_that_the_servers_speak()
    {
        const string text = """{"deviceUniqId":"dev-1"}""";
        const string envelope = "oL0mbb7yKuKVJKba5q0XIhK+XCFgeBhNx0aLFkpAH5AAAQIDBAUGBwgJCgsMDQ4PEBESExQVFhcYGRobHB0eHxKW"
            + "TUmbrPab7xSfgP4HbzgK4+0ovOCycBoXQ/3VvRqZ";
        Assert.Equal(envelope, KorvaCrypt.Encrypt(text, "test-passphrase", [.. Enumerable.Range(0, 32).Select(i => (byte)i)]));
        Assert.Equal(text.PadRight(32, '\0'), KorvaCrypt.AESDecrypt256(envelope, "test-passphrase"));
        Assert.Equal("", KorvaCrypt.AESDecrypt256(GameServer.Seal(""), GameServer.Passphrase));
        Assert.NotEqual(GameServer.Seal(text), GameServer.Seal(text));
        Assert.Throws<CryptographicException>(() => KorvaCrypt.AESDecrypt256("p" + envelope[1..], "test-passphrase"));
    }

    [Fact]
    public void A_failing_server_is_asked_ever_more_slowly_and_then_the_player_is_told_even_over_the_busy_indicator()
    {
        for (var i = 0; i < 7; i++) Server.Next(Call, 500, "");
        LoadingIndicator.Show(LoadingIndicatorFlag.Option);
        var call = Ask();
        Street.Run(30);
        Assert.Equal([0, 1, 3, 6, 10, 15], Server.Heard.Select(heard => Math.Round(heard.At - Server.Heard.First().At)));
        Assert.Equal(Text("connection_is_bad"), Message);
        Finger.Press("Ok/okBtn");
        Street.Run(3.5);
        Assert.True(call.IsCompletedSuccessfully);
        Assert.Equal("""{"deviceUniqId":"dev-1"}""", Server.Last(Call).ToJsonString());
    }

    [Fact]
    public void What_cannot_be_read_is_asked_again_while_later_requests_wait()
    {
        var good = GameServer.Seal("""{"code":200,"data":{}}""");
        string[] bodies =
        [
            "", good[..^20], "no Base64!", KorvaCrypt.AESEncrypt256("""{"code":200,"data":{}}""", "another"), GameServer.Seal("{ no json"),
            GameServer.Seal("[1]"), GameServer.Seal("null"), GameServer.Seal("""{"code":"x"}"""),
            GameServer.Seal("""{"code":200,"data":{"a":1,"a":2}}"""),
        ];
        foreach (var body in bodies) Server.Next(Call, 200, body);
        var first = NetworkManager.RequestApi(ServerAPI.REFRESH_SHOP, [], autoRetryInfinity: true);
        var second = NetworkManager.ConnInfo();
        Until(() => second.IsCompleted, 60);
        Assert.True(ServerUtil.isRspOK(Done(first)));
        Assert.Equal([.. Enumerable.Repeat(Call, bodies.Length + 1), "connInfo"], Server.Heard.Select(heard => heard.Call));
    }

    [Fact]
    public void Two_calls_in_one_frame_never_overlap()
    {
        OffThread.OnTheSpot = false;
        var answer = GameServer.Seal("""{"code":200,"data":1}""");
        for (var i = 0; i < 2; i++) Server.Next(Call, () => Task.Delay(200).ContinueWith<(int, string)?>(_ => (200, answer)));
        var both = Task.WhenAll(Ask(), Ask());
        Patiently(() => both.IsCompletedSuccessfully);
        Assert.False(Server.Overlapped);
    }

    [Fact]
    public void A_wrong_member_a_cut_line_and_a_stall_fail_that_call_only()
    {
        Server.Next(Call, """{"code":200,"data":{"userData":{"gamerId":"cat","is_admin":"yes"}}}""");
        for (var i = 0; i < 6; i++) Server.Next(Call, () => Task.FromResult<(int, string)?>(null));
        Assert.ThrowsAny<InvalidOperationException>(() => Done(Ask()));
        var cut = Assert.Throws<ServerRequestFailedException>(() => ServerMy.Shop.Refresh().WaitFor());
        Assert.StartsWith("Failed Refresh : AsyncHTTPException ", cut.Message);
        Server.Stall(Call);
        NetworkManager.Timeout = TimeSpan.FromMilliseconds(200);
        Assert.Throws<AsyncHTTPException>(() => Done(Ask()));
        NetworkManager.Timeout = TimeSpan.FromSeconds(60);
        Assert.True(ServerUtil.isRspOK(Done(Ask())));
        Server.Next(Call, 200, new string('x', WebClient.LongestAnswer + 1));
        Assert.Contains("too long", Assert.Throws<AsyncHTTPException>(() => Done(Ask())).Message);
    }

    /// <summary>Somebody waits behind each of them, the transfer of a save included.</summary>
    [Fact]
    public void A_request_that_is_never_answered_is_given_up_after_seconds()
    {
        Server.Stall("changePush");
        Server.Stall("save");
        Assert.InRange(NetworkManager.Timeout.TotalSeconds, 5, 15);
        NetworkManager.Timeout = TimeSpan.FromMilliseconds(300);
        Street.Enter();
        var upload = ServerSaveLoader.CloudSave();
        OpenOptions("newsTab");
        Press("NightPush");
        Patiently(() => Toast == Text("Failed_Save_Data") && !Popups.IsUp("Indicator"));
        Assert.True(upload.IsFaulted);
    }

    [Fact]
    public void An_objection_is_shown_once_and_a_budget_ends()
    {
        Server.Next(Call, """{"code":200,"data":{},"hasError":true,"message":"Sold out"}""");
        var refused = ServerMy.Shop.Refresh();
        Until(() => Message == "Sold out");
        Press("Ok/okBtn");
        Assert.Equal("Failed Refresh : 200 - Sold out", refused.Exception!.InnerException!.Message);
        for (var i = 0; i < 9; i++) Server.Next("loginAccountByToken", 503, "");
        Assert.Equal(503, Done(NetworkManager.LoginAccountByToken("t", 2)).rsp.code);
        Assert.Equal((1, 4), (Server.Count(Call), Server.Count("loginAccountByToken")));
    }

    [Fact]
    public void A_no_that_stays_a_no_ends_and_no_screen_waits_for_ever()
    {
        for (var i = 0; i < 9; i++) Server.Next(Call, """{"code":1234,"message":"No"}""");
        Assert.Equal((1234, 6), (Done(Ask()).code, Server.Count(Call)));
        for (var i = 0; i < 99; i++) Server.Next("save", 503, "");
        Assert.Throws<ServerRequestFailedException>(() => Done(ServerSaveLoader.CloudSave()));
        Assert.Null(Message);
    }

    [Theory]
    [InlineData("http://example.invalid")]
    [InlineData("http://127.0.0.1.example.invalid")]
    [InlineData("")]
    public void Only_this_machine_is_spoken_to_without_a_certificate(string address)
    {
        ServerAPI.URL = address;
        NetworkManager.IsReachable = () => true;
        Assert.Contains("https://", Assert.Throws<AsyncHTTPException>(() => Done(Ask())).Message);
        Assert.Throws<AsyncHTTPException>(ServerChat.Connect);
    }

    [Fact]
    public void An_answer_brings_the_account_its_purchases_and_the_notices()
    {
        Server.Next(Call, """
            {"code":200,"data":{"isNewAccount":"TRUE","noticeData":[{"notice_type":"event"},{"notice_type":"Event"}],"userData":{
              "gamerId":"../../out","language":"","last_login_platform_type":"2","daily_data":[{"key":"purchasegold","count":3}],
              "linkAccountData":[{"platform_type":"aos"},{"platform_type":"GUEST"}],
              "purchase_data":{"COMMON":[{"shop_idx":"a","purchase_count":2}]},
              "monthly_package_data":[{"monthly_shop_id":"m","start_date":"2024-03-01T00:00:00Z","end_date":"2024-03-06T10:00:00Z"}]}}}
            """);
        Done(Ask());
        var info = ServerMy.Info;
        Assert.Equal((true, AccountPlatformType.AOS), (info.IsNewAccount, info.LastLoginPlatformType));
        Assert.Equal((3, null), (info.TodayPurchaseGoldCount, info.Language));
        Assert.Equal((1, false), (info.LinkAccountSchemaDatas.Count, info.HasPlatformLink()));
        Assert.Equal((1, 2), (ServerMy.Notice.GetTabData(NoticeTabType.@event).Count, ServerMy.Notice.GetAll().Count));
        Assert.Equal([ShopType.COMMON], ServerMy.Shop.PurchaseHistories.Keys);
        Assert.Equal(24, Math.Round(ServerMy.Shop.MonthlyPassHistories["m"].RemainTime.TotalHours));
        Assert.Equal("7", ServerShop.GetOrderId("""{"Payload":"{\"json\":\"{\\\"orderId\\\":\\\"7\\\"}\"}"}"""));
        Assert.Equal("", ServerShop.GetOrderId("""{"Payload":"{}"}"""));
    }

    [Fact]
    public void The_post_box_and_the_attendance_speak_their_formats()
    {
        const string items = """{"code":200,"data":{"changedItem":[{"IDX":5,"COUNT":2},{"IDX":5,"COUNT":3}]}}""";
        Server.Next("receiveAll", items);
        Server.Next("attendance", items);
        Assert.Equal(5, Done(ServerMail.ClaimAll(MailType.IAP.EnumToString()))[5]);
        Assert.Equal(5, Done(ServerAttendance.Attend("free", 3, true))[5]);
        Assert.Equal("""{"type":"IAP","mail_uuid":[],"deviceUniqId":"dev-1"}""", Server.Last("receiveAll").ToJsonString());
        Assert.Equal("""{"type":"free","day":3,"ads":true,"deviceUniqId":"dev-1"}""", Server.Last("attendance").ToJsonString());

        ServerMy.Mail.Parse(
            [Mail("claimed", true, true, 1), Mail("letter", true, false, 0), Mail("gift", true, false, 1), Mail("new", false, false, 0)]);
        Assert.Equal(["new", "gift", "claimed", "letter"], BackupMailUtil.GetAllOrderedByType(MailType.SYSTEM));
        Assert.True(BackupMailUtil.HasAnyClaimableByType(MailType.SYSTEM));
        Assert.False(BackupMailUtil.HasAnyUnreadByType(MailType.IAP));
    }

    private static Task<ServerCommonRsp> Ask() => NetworkManager.RequestApi(ServerAPI.REFRESH_SHOP, []);

    private static JsonObject Mail(string id, bool isRead, bool isClaimed, int items) => new()
    {
        ["mail_uuid"] = id,
        ["start_time"] = GameServer.Time,
        ["end_time"] = GameServer.Time,
        ["is_read"] = isRead,
        ["received"] = isClaimed,
        ["item_list"] = new JsonArray([.. Enumerable.Range(0, items).Select(_ => new JsonObject())]),
    };
}
