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
        Server.Next("save", """{"code":200,"hasError":true}""");
        Press("goSaveBtn");
        Assert.Equal(Text("Failed_Save_Data"), Toast);
        Press("goSaveBtn");
        Assert.Equal(["Info", "Table", "DailyMission", "Achieve"], Uploaded());
        Assert.DoesNotContain(Log.Recent(), line => line.Contains(GameServer.Token) || line.Contains("dev-1"));
        Patiently(() => Server.Joined.Count == 1);

        NewFolder();
        StartAtTitle(taught: false);
        SignInAsGuest();
        Until(() => GameEtcController.blockSave_Tutorial.IsTaken);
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
    public void After_a_restore_the_camera_reaches_the_areas_of_the_copy_and_those_opened_later()
    {
        Enter(withServer: true);
        UserData.Info.AreaLevel = 2;
        Done(ServerSaveLoader.CloudSave());
        UserData.Info.AreaLevel = 1;
        var before = UserData.Info;
        ServerSaveLoader.Restore().Forget();
        Patiently(() => UserData.Info != before && GameController.Initialize);
        AssertCameraReaches(2);
        UserData.Info.AreaLevel = 4;
        AssertCameraReaches(4);

        static void AssertCameraReaches(int area)
        {
            var view = MainCameraController.Instance!;
            // The land reaches furthest a little below the middle.
            view.Object.LocalPosition = view.Object.LocalPosition with { X = 1000, Y = -10 };
            Street.Run(0.1);
            Assert.Equal(view.CalcMaxArea(AreaUtil.GetCameraMaxArea(area)![1]), view.Object.LocalPosition.X, 0.01);
        }
    }

    [Fact]
    public void A_copy_that_the_disk_refuses_replaces_nothing()
    {
        Load();
        UserData.Info.Gem = 9;
        Done(ServerSaveLoader.CloudSave());
        UserData.Info.Gem = 5;
        File.WriteAllText(GameStart.SaveFolder, "a file where the folder should be");
        Assert.Throws<IOException>(() => ServerSaveLoader.Restore().WaitFor());
        Assert.Equal((5, 1f), (UserData.Info.Gem, Clocks.Scale));
    }

    [Theory]
    [InlineData("""{"tableName":"Cat","tableData":"torn","lastSaveTime":"2024-03-05T10:00:00Z"}""")]
    [InlineData("""{"tableName":"Cat","tableData":[],"lastSaveTime":"2024-03-05T10:00:00Z"}""")]
    [InlineData("""{"tableName":"Table","tableData":[],"lastSaveTime":"2024-03-05T09:57:00Z"}""")]
    [InlineData("""{"tableName":"Table","tableData":[]}""")]
    [InlineData("""{"tableName":"Info","tableData":{"gem":-500,"area_level":1},"lastSaveTime":"2024-03-05T10:00:00Z"}""")]
    [InlineData("""{"tableName":"Info","tableData":{"area_level":200},"lastSaveTime":"2024-03-05T10:00:00Z"}""")]
    [InlineData("""{"tableName":"Info","tableData":{"catPoint":-1,"area_level":1},"lastSaveTime":"2024-03-05T10:00:00Z"}""")]
    [InlineData("""{"tableName":"Info","tableData":{"catLeaf":-1,"area_level":1},"lastSaveTime":"2024-03-05T10:00:00Z"}""")]
    [InlineData("""{"tableName":"Info","tableData":null,"lastSaveTime":"2024-03-05T10:00:00Z"}""", "Other")]
    [InlineData("""{"tableName":"Inventory","tableData":[{"itemId":"ads_ticket","itemCount":-2}],"lastSaveTime":"2024-03-05T10:00:00Z"}""")]
    [InlineData("""{"tableName":"Cooking","tableData":[{"id":1,"level":99999}],"lastSaveTime":"2024-03-05T10:00:00Z"}""")]
    [InlineData("""{"tableName":"Table","tableData":[{"id":1,"level":99999}],"lastSaveTime":"2024-03-05T10:00:00Z"}""")]
    public void A_bad_copy_replaces_nothing(string secondPart, string firstPart = "Info")
    {
        Load();
        var before = UserData.UserDataConvertToJson();
        Server.Next("load", $$"""
            {"code":200,"data":[{"tableName":"{{firstPart}}","tableData":{"gem":9,"area_level":1},"lastSaveTime":"2024-03-05T10:00:00Z"},{{secondPart}}]}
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
