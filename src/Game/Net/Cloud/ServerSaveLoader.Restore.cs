using System.Text.Json.Nodes;

namespace LadleLane.Game;

/// <summary>The cloud's copy takes the place of the restaurant here: whole and on the disk, or not at all.</summary>
public static partial class ServerSaveLoader
{
    /// <summary>Fetches the copy, and starts over at the title with it.</summary>
    public static async Task Restore()
    {
        var (ok, _, reason, parts) = await CloudDataLoad(AccountPlatformType.UNKNOWN, "");
        if (!ok) throw new InvalidDataException($"The cloud's copy is of no use: {reason}");
        using var stopped = Clocks.Stop();
        await Import(parts!);
        await StartOver();
    }

    private static async Task Import(JsonArray parts)
    {
        var local = UserData.UserDataConvertToDictionary();
        try
        {
            if (!parts.Any(part => (string?)part?["tableName"] == nameof(UserData.Info) && part["tableData"] is not null))
                throw new InvalidDataException("The cloud's copy is without its main part");
            UserData.LoadUserData(parts);
            if (UserData.Cat.GetOwnerCat() is null) throw new InvalidDataException("The cloud's copy has no owner cat");
            if (!IsPossible()) throw new InvalidDataException("The cloud's copy holds what no player can have");
            if (!await SaveThroughBlocks()) throw new IOException("The cloud's copy could not be saved");
        }
        catch
        {
            foreach (var (name, part) in UserData.AllUserBase)
                if (part.ToString() != local[name]) part.FromString(local[name]);
            throw;
        }
        TimeAway.Remember();
        latestSaveData = [];
    }

    /// <summary>Nothing is owed, and there is a price for the next level of all that can be raised.</summary>
    private static bool IsPossible() =>
        Currencies.All.All(currency => currency.Held >= 0)
        && UserData.Inventory.GetAllItem().TrueForAll(item => item.itemCount >= 0)
        && UserData.Cooking.cookingData.TrueForAll(dish => CanBe(dish.level, CookingUtil.GetNextLevelRequiredGold(dish.id)))
        && UserData.Table.GetAllTable().TrueForAll(table => CanBe(table.level, TableUtil.GetNextLevelRequiredGold(table.id)))
        && TableDataManager.dicExtendInfo.ContainsKey(UserData.Info.AreaLevel.ToString());

    private static bool CanBe(int level, double nextPrice) => level >= 0 && double.IsFinite(nextPrice);

    /// <summary>A lesson, an offer or an outage holds back saves of the restaurant that is being replaced, not this one.</summary>
    private static Task<bool> SaveThroughBlocks()
    {
        GameEtcController.savesAll = true;
        var saving = UserData.SaveAll();
        GameEtcController.savesAll = false;
        return saving;
    }

    /// <summary>The old street stands a moment longer, and must not write on the new restaurant. Its lesson goes with it.</summary>
    private static async Task StartOver()
    {
        UserData.StopSaving();
        Popups.HideAll();
        await Wait.Until(() => !Popups.IsAnyVisible && !Popups.IsAnyHiding);
        await SceneUtil.SwitchScene(Scene.title);
        TutorialProcessor.Stop();
        GameEtcController.Reset();
        EventSystemPersistent.ControlInputModelActive(true);
    }
}
