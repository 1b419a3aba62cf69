using System.Text.Json.Nodes;

namespace LadleLane.Tests;

public sealed class ServerAnswerTests
{
    private readonly List<string> told = [];

    public ServerAnswerTests()
    {
        Street.Load();
        Device.Quit = () => told.Add("quit");
    }

    [Theory]
    [InlineData(200, "{}", false, true)]
    [InlineData(200, "null", false, false)]
    [InlineData(200, "{}", true, false)]
    [InlineData(500, "{}", false, false)]
    public void An_answer_is_good_only_with_its_data_and_without_an_error(int code, string data, bool hasError, bool isGood)
    {
        var answer = new ServerCommonRsp { code = code, data = JsonNode.Parse(data), hasError = hasError };
        Assert.Equal((isGood, isGood), (ServerUtil.isRspOK(answer), ServerUtil.isRspOK((code == 200, answer))));
    }

    [Theory]
    [InlineData(603, "", "error_603", false)]
    [InlineData(601, """{ "gamerId": "_cat" }""", "_cat", true)]
    [InlineData(601, "{}", "USER", true)]
    [InlineData(9997, "", "error_600_9997", true)]
    [InlineData(9998, "", "error_9998", true)]
    [InlineData(555, "", null, false)]
    public void The_player_is_told_what_an_answer_means(int code, string data, string? said, bool leaves)
    {
        var answer = new ServerCommonRsp { code = code, data = data == "" ? null : JsonNode.Parse(data) };
        Assert.True(NetworkManager.ShowErrorMsg(answer).IsCompleted);
        Assert.Equal(said is not null, Popups.IsUp("Ok"));
        if (said is null) return;
        Assert.Contains(TextUtil.GetLocalizingText(said), Screens.FindByName("description")!.Says);
        Finger.Press("Ok/okBtn");
        TestGame.Run(1, 0.1);
        Assert.Equal(leaves, told.Contains("quit"));
    }

    [Fact]
    public void A_final_answer_holds_whoever_asked()
    {
        var told = NetworkManager.ShowErrorMsg(new ServerCommonRsp { code = 999, exitGame = true });
        TestGame.Run(5);
        Assert.False(told.IsCompleted);
    }

    [Fact]
    public void Items_that_an_answer_names_twice_are_added_up()
    {
        var answer = new ServerCommonRsp
        {
            data = JsonNode.Parse("""{ "changedItem": [{ "IDX": 5, "COUNT": 2 }, { "IDX": 5, "COUNT": 3 }, { "IDX": 7, "COUNT": 1 }] }"""),
        };
        Assert.Equal(new Dictionary<int, int> { [5] = 5, [7] = 1 }, ServerUtil.GetChangedItem(answer));
    }

    [Theory]
    [InlineData("[]", true)]
    [InlineData("{}", true)]
    [InlineData("\"\"", true)]
    [InlineData("null", true)]
    [InlineData("\"0\"", false)]
    [InlineData("0", false)]
    [InlineData("false", false)]
    public void Nothing_comes_in_many_forms(string json, bool nothing) =>
        Assert.Equal(nothing, ServerUtil.IsNullOrEmpty(JsonNode.Parse(json)));
}
