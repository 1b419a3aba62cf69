namespace LadleLane.Tests;

public class TuningTests
{
    public TuningTests()
    {
        TestGame.Start();
        UserData.Init();
        TableDataManager.dicDefaultInfo = new()
        {
            ["whole"] = new() { Data = [" 12 ", "7"] },
            ["decimal"] = new() { Data = ["1.5"] },
            ["by level"] = new() { Data = ["1_100", "2_200", "3_many", "-1_50"] },
            ["no others"] = new() { Data = ["1_100"] },
            ["no level"] = new() { Data = ["x_100"] },
        };
    }

    [Theory]
    [InlineData("whole", 0, 12, 12)]
    [InlineData("whole", 1, 7, 7)]
    [InlineData("decimal", 0, 0, 1.5)]
    [InlineData("none", 0, 0, 0)]
    public void Tuning_reads_as_number_and_what_is_missing_as_zero(string key, int index, int whole, float value) =>
        Assert.Equal((whole, value), (DefaultUtil.GetDefaultIntValue(key, index), DefaultUtil.GetDefaultFloatValue(key, index)));

    [Fact]
    public void Some_values_follow_the_street()
    {
        UserData.Info.AreaLevel = 2;
        Assert.Equal(200, DefaultUtil.GetDefaultIntVaueByMapOpenLevel("by level"));
        UserData.Info.AreaLevel = 7;
        Assert.Equal(50, DefaultUtil.GetDefaultIntVaueByMapOpenLevel("by level"));
    }

    [Theory]
    [InlineData("none", "DafaultUtil.GetDefaultIntValueByMapOpenLevel : <color=lime>none</color> 없음")]
    [InlineData("by level", "DafaultUtil.GetDefaultIntValueByMapOpenLevel : <color=lime>by level</color>의 3에 해당하는 값이 int형이 아님 (many)")]
    [InlineData("no others", "-1에 해당하는 키가 없음")]
    [InlineData("no level", "키중 일부가 int형이 아님")]
    public void A_faulty_one_says_what_is_wrong(string key, string message)
    {
        UserData.Info.AreaLevel = 3;
        var fault = Assert.Throws<InvalidDataException>(() => DefaultUtil.GetDefaultIntVaueByMapOpenLevel(key));
        Assert.Contains(message, fault.Message);
        Assert.Contains(key, fault.Message);
    }

    [Fact]
    public void Notices_are_new_until_they_are_read()
    {
        CloudServicesController.notification_string =
            """[{ "version": 3, "title": null }, null, { "version": 7, "title": { "EN": "News", "zh_TW": "消息" } }, { "version": 5 }]""";
        NotificationUtil.Initialize();
        UserData.Info.notiReadIndex = 5;
        Assert.True(NotificationUtil.HasNewNoti());
        Assert.Equal([7, 5, 3], NotificationUtil.listData.Select(notice => notice.version));
        AccountUtil.Language = "zh-TW";
        Assert.Equal("消息", NotificationUtil.listData[0].GetTitle());
        AccountUtil.Language = "de";
        Assert.Equal("News", NotificationUtil.listData[0].GetTitle());
        NotificationUtil.ReadNoti();
        Assert.Equal((7, false), (UserData.Info.notiReadIndex, NotificationUtil.HasNewNoti()));
        CloudServicesController.notification_string = "not a list";
        NotificationUtil.Initialize();
        Assert.Equal((0, false), (NotificationUtil.MaxIndex, NotificationUtil.HasNewNoti()));
    }
}
