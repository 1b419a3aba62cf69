namespace LadleLane.Game;

public static partial class UserData
{
    public static UserInfo Info { get; private set; } = new();
    public static UserCooking Cooking { get; private set; } = new();
    public static UserTable Table { get; private set; } = new();
    public static UserCat Cat { get; private set; } = new();
    public static UserMail Mail { get; private set; } = new();
    public static UserInventory Inventory { get; private set; } = new();
    public static UserTutorial Tutorial { get; private set; } = new();
    public static UserSkin Skin { get; private set; } = new();
    public static UserLog Log { get; private set; } = new();

    private static void CreateParts()
    {
        Info = new();
        Cooking = new();
        Table = new();
        Cat = new();
        Mail = new();
        Inventory = new();
        Tutorial = new();
        Skin = new();
        Log = new();
    }

    private static (string, UserBase)[] NameParts() =>
    [
        (nameof(Info), Info),
        (nameof(Cooking), Cooking),
        (nameof(Table), Table),
        (nameof(Cat), Cat),
        (nameof(Mail), Mail),
        (nameof(Inventory), Inventory),
        (nameof(Tutorial), Tutorial),
        (nameof(Skin), Skin),
        (nameof(Log), Log),
    ];
}
