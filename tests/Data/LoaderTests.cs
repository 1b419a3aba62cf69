namespace LadleLane.Tests;

public sealed class LoaderTests : IDisposable
{
    private readonly TableFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void A_folder_of_files_is_one_table_in_the_order_of_their_names()
    {
        folder.Write("AllItemInfo/b.json", """{ "2": { "item_id": "2" } }""");
        folder.Write("AllItemInfo/a.json", """{ "10": { "item_id": "10" }, "9": {} }""");
        folder.Load();
        Assert.Equal(["10", "9", "2"], TableDataManager.dicAllItemInfo.Keys);
    }

    [Theory]
    [InlineData("AllItemInfo/b.json", """{ "gold": {} }""", "AllItemInfo/b.json", "gold")]
    [InlineData("TableInfo.json", """{ "1": {}, "1": {} }""", "TableInfo.json", "\"1\" stands twice")]
    [InlineData("TableInfo.json", """{ "1": { "build_cost": "much" } }""", "TableInfo.json", "build_cost")]
    [InlineData("CookingInfo.json", """{ "7": { "cooking_time": null } }""", "CookingInfo.json", "cooking_time")]
    [InlineData("CookingInfo.json", """{ "7": 3 }""", "CookingInfo.json", "\"7\"")]
    [InlineData("CookingInfo.json", """{ "7": {}""", "CookingInfo.json", "")]
    [InlineData("RamenCombo.json", null, "RamenCombo.json", "is missing")]
    [InlineData("../../out/baked/tables.txt", "AllItemInfo/a.json\nAllItemInfo/b.json", "AllItemInfo/b.json", "is missing")]
    [InlineData("FriendsInfo.json", """{ "cat": { "id": "cat" } }""", "FriendsInfo.json", "\"cat\"")]
    [InlineData("SeasonEventAttendanceData.json", """{ "1": { "id": "one" } }""", "SeasonEventAttendanceData", "one")]
    public void A_table_that_cannot_be_used_is_named(string file, string? text, string named, string detail)
    {
        folder.Write("AllItemInfo/a.json", """{ "gold": {} }""");
        folder.Write("Localize.json", """{ "sorry": { "en": "Sorry" } }""");
        folder.Write(file, text);
        var fault = Assert.Throws<TableException>(folder.Load);
        Assert.Contains(named, fault.Message);
        Assert.Contains(detail, fault.Message);
        Assert.Equal("Sorry", TableDataManager.dicLocalizeInfo["sorry"].En);
    }

    [Fact]
    public void Columns_may_be_left_out_and_keep_their_texts_as_they_are()
    {
        folder.Write("CookingInfo.json",
            """{ "7": { "cooking_id": 7, "next_open_id": null, "colour": "red", "food_id": "2024-03-05T10:00:00Z" } }""");
        folder.Load();
        var dish = TableDataManager.dicCookingInfo["7"];
        Assert.Equal((7, null, 0, "2024-03-05T10:00:00Z"), (dish.CookingId, dish.NextOpenId, dish.CookingTime, dish.FoodId));
    }

    [Fact]
    public void Rows_of_another_folder_are_laid_over_the_games_own()
    {
        folder.Write("TableInfo.json", """{ "1": { "table_id": 1, "build_cost": 5 }, "2": { "table_id": 2 } }""");
        using var over = new TableFolder(empty: true);
        over.Write("TableInfo.json", """{ "3": { "table_id": 3 }, "1": { "build_cost": 70 } }""");
        folder.Load(over.Tables);
        Assert.Equal(
            [(1, 70), (2, 0), (3, 0)], TableDataManager.dicTableInfo.Values.Select(table => (table.TableId, (int)table.BuildCost)));
        over.Write("TableInfo.json", """{ "2": {}, "1": {} }""");
        folder.Load(over.Tables);
        Assert.Equal(["2", "1"], TableDataManager.dicTableInfo.Keys);
    }

    [Fact]
    public void Decorations_are_found_by_index_item_and_ability()
    {
        folder.Write("DecoInfo.json", """
            { "a": { "index": 5, "item_id": "lamp", "ability_id": "tips" }, "b": { "index": 5, "item_id": "tree", "ability_id": "tips" } }
            """);
        folder.Load();
        Assert.Same(TableDataManager.dicDecoInfo["a"], TableDataManager.dicDecoInfoByIndex[5]);
        Assert.Same(TableDataManager.dicDecoInfo["b"], TableDataManager.dicDecoInfoByItemId["tree"]);
        Assert.Equal(TableDataManager.dicDecoInfo.Values, TableDataManager.dicDecoInfoByAbilityId["tips"]);
    }

    [Fact]
    public void Days_of_an_event_are_found_by_track_category_and_number()
    {
        folder.Write("SeasonEventAttendanceData.json", """
            { "7": { "id": "7", "group_id": 2, "category": 1 }, "07": { "id": "07", "group_id": 2, "category": 1 },
              "8": { "id": "8", "group_id": 2, "category": 3 } }
            """);
        folder.Load();
        var track = TableDataManager.dicSeasonEventAttendanceDataByGroupCategoryId[2];
        Assert.Same(TableDataManager.dicSeasonEventAttendanceData["7"], Assert.Single(track[1]).Value);
        Assert.Equal([8], track[3].Keys);
    }

    [Fact]
    public void What_editors_leave_in_a_file_does_no_harm()
    {
        folder.Write("TableInfo.json", "\uFEFF" + """{ "1": { "build_cost": 5, }, /* "2": {} */ }""");
        folder.Load();
        Assert.Equal(5, Assert.Single(TableDataManager.dicTableInfo).Value.BuildCost);
    }
}
