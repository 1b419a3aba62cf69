namespace LadleLane.Game;

/// <summary>
/// Names at the start what the dishes' rows ask for and the game's files lack, instead of an hour later when a cat first reaches for it.
/// The restaurant serves without it.
/// </summary>
public static class StockCheck
{
    private static readonly string[] catClips =
    [
        "Idle1", "Idle2", "Idle3", "Idle4", "Walk_Standard", "Run_Standard", "Walk_With_Food", "Run_With_Food",
        "Sit", "Sit_Idle", "Eat_Sit_Common", "Standup", "Eat_BoongUr_Making",
    ];

    public static void Run()
    {
        Check(catClips, Expect<Clip>);
        foreach (var row in TableDataManager.dicCookingInfo.Values)
        {
            Check([row.FoodResourceName, row.Prop1, row.Prop2, row.Prop3], ExpectThing);
            Check([row.CharAnimation, row.CookAnimation, row.IdleAnimation, row.ConstructAnimation], Expect<Clip>);
            Check([row.FoodIconImage, row.FoodOrderIconImage], ExpectPicture);
            Check([row.CookingSfx], ExpectSound);
        }
    }

    private static void Check(string?[] names, Action<string> expect)
    {
        foreach (var name in names)
            if (!string.IsNullOrWhiteSpace(name)) expect(name);
    }

    /// <summary>Loading a missing asset is what logs its name, and only once.</summary>
    private static void Expect<T>(string address) where T : class
    {
        if (!Assets.Has<T>(address)) Assets.Load<T>(address);
    }

    private static void ExpectThing(string address)
    {
        if (!Assets.Has<ObjectTemplate>(address)) Expect<Model>(address);
    }

    /// <summary>A photo is taken when it is needed; until then its thing is enough.</summary>
    private static void ExpectPicture(string address)
    {
        var thing = ThingPhotos.ThingOf(address);
        if (thing == address || !Assets.Has<ObjectTemplate>(thing)) Expect<Sprite>(address);
    }

    private static void ExpectSound(string name)
    {
        if (!Sounds.GroupNames.Contains(name)) Sounds.Play(name);
    }
}
