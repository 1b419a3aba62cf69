using System.Text.Json.Nodes;

namespace LadleLane.Tests;

public sealed class CloudSaveTests : Online
{
    [Fact]
    public void A_restaurant_goes_to_the_cloud_and_comes_back_into_an_empty_folder()
    {
        Enter();
        Assert.Equal(("gamer_1", 30), (AccountUtil.AccountId, TimeUtil.Now.Minute));
        OpenOptions("accountTab");
        Press("goSaveBtn");
        Assert.Equal((23, Text("Succeed_Save_Data")), (Uploaded().Count, Toast));
        UserData.Table.Create(1, 0);
        UserData.Info.Gem = 4321;
        Press("goSaveBtn");
        Assert.Equal(["Info", "Table", "DailyMission", "Achieve"], Uploaded());
        Server.Next("save", """{"code":200,"hasError":true}""");
        Press("goSaveBtn");
        Assert.Equal(Text("Failed_Save_Data"), Toast);
        Assert.DoesNotContain(Log.Recent(), line => line.Contains(GameServer.Token) || line.Contains("dev-1"));
        Patiently(() => Server.Joined.Count == 1);

        NewFolder();
        StartAtTitle(taught: false);
        SignInAsGuest();
        Until(() => GameEtcController.blockSave_Tutorial);
        Patiently(() => Server.Joined.Count == 2);
        Server.Register("FORCE_LOAD_CLOUD");
        Server.Emit("SERVER_COMMAND_CHANGED");
        Patiently(() => Server.Count("load") == 1);
        Until(() => Server.Count("loginAccountByToken") == 1 && GameController.Initialize);
        Street.Run(5);
        Assert.Equal((4321, true), (UserData.Info.Gem, UserData.Table.HasUnlocked(1)));
        Assert.Equal((1f, false), (Clocks.Scale, GameEtcController.blockSave));
        Assert.True(Log.Errors == 0, string.Join('\n', Log.Recent()));
        Assert.Same(GameController.Instance!.areaController, MapAreaController.Instance);
        OpenOptions("accountTab");
    }

    [Fact]
    public void A_copy_that_the_disk_refuses_replaces_nothing()
    {
        Load();
        UserData.Info.Gem = 9;
        Done(ServerSaveLoader.CloudSave());
        UserData.Info.Gem = 5;
        File.WriteAllText(ServerEncryptController.Folder, "a file where the folder should be");
        Assert.Throws<IOException>(() => ServerSaveLoader.Restore().WaitFor());
        Assert.Equal((5, 1f), (UserData.Info.Gem, Clocks.Scale));
    }

    [Theory]
    [InlineData("""{"tableName":"Cat","tableData":"torn","lastSaveTime":"2024-03-05T10:00:00Z"}""")]
    [InlineData("""{"tableName":"Cat","tableData":[],"lastSaveTime":"2024-03-05T10:00:00Z"}""")]
    [InlineData("""{"tableName":"Table","tableData":[],"lastSaveTime":"2024-03-05T09:57:00Z"}""")]
    [InlineData("""{"tableName":"Table","tableData":[]}""")]
    public void A_bad_copy_replaces_nothing(string secondPart)
    {
        Load();
        var before = UserData.UserDataConvertToJson();
        Server.Next("load", $$"""
            {"code":200,"data":[{"tableName":"Info","tableData":{"gem":9},"lastSaveTime":"2024-03-05T10:00:00Z"},{{secondPart}}]}
            """);
        Assert.ThrowsAny<Exception>(() => ServerSaveLoader.Restore().WaitFor());
        Assert.Equal((before, 1f), (UserData.UserDataConvertToJson(), Clocks.Scale));
    }

    [Fact]
    public void The_street_is_not_late_while_the_cloud_question_waits()
    {
        StartAtTitle(withServer: false);
        Press("Ok/okBtn");
        Until(() => UserData._isLoaded);
        UserData.Info.LatestCloudSaveTime = "2024-03-05 11:00:00";
        Street.Run(30);
        Assert.Contains("11:00", Screens.FindByName("question")!.Says);
        Press("YesorNo/noBtn");
        Until(() => GameController.Initialize);
        Assert.Equal(0, Log.Errors);
    }

    private List<string> Uploaded() => [.. JsonNode.Parse((string)Server.Last("save")["data"]!)!.AsObject().Select(part => part.Key)];
}
