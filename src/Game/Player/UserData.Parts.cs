namespace LadleLane.Game;

public static partial class UserData
{
    public static UserInfo Info { get; private set; } = new();
    public static UserCooking Cooking { get; private set; } = new();
    public static UserTable Table { get; private set; } = new();
    public static UserDailyMission DailyMission { get; private set; } = new();
    public static UserAchieve Achieve { get; private set; } = new();
    public static UserCat Cat { get; private set; } = new();
    public static UserMail Mail { get; private set; } = new();
    public static UserInventory Inventory { get; private set; } = new();
    public static UserEquipment Equipment { get; private set; } = new();
    public static UserDealer Dealer { get; private set; } = new();
    public static UserTutorial Tutorial { get; private set; } = new();
    public static UserCustomDeco CustomDeco { get; private set; } = new();
    public static UserAnimalFriend AnimalFriend { get; private set; } = new();
    public static UserPass Pass { get; private set; } = new();
    public static UserSkin Skin { get; private set; } = new();
    public static UserPlayPoint PlayPoint { get; private set; } = new();
    public static UserFriendInvite FriendInvite { get; private set; } = new();
    public static UserLog Log { get; private set; } = new();

    private static void CreateParts()
    {
        Info = new();
        Cooking = new();
        Table = new();
        DailyMission = new();
        Achieve = new();
        Cat = new();
        Mail = new();
        Inventory = new();
        Equipment = new();
        Dealer = new();
        Tutorial = new();
        CustomDeco = new();
        AnimalFriend = new();
        Pass = new();
        Skin = new();
        PlayPoint = new();
        FriendInvite = new();
        Log = new();
    }

    private static (string, UserBase)[] NameParts() =>
    [
        (nameof(Info), Info),
        (nameof(Cooking), Cooking),
        (nameof(Table), Table),
        (nameof(DailyMission), DailyMission),
        (nameof(Achieve), Achieve),
        (nameof(Cat), Cat),
        (nameof(Mail), Mail),
        (nameof(Inventory), Inventory),
        (nameof(Equipment), Equipment),
        (nameof(Dealer), Dealer),
        (nameof(Tutorial), Tutorial),
        (nameof(CustomDeco), CustomDeco),
        (nameof(AnimalFriend), AnimalFriend),
        (nameof(Pass), Pass),
        (nameof(Skin), Skin),
        (nameof(PlayPoint), PlayPoint),
        (nameof(FriendInvite), FriendInvite),
        (nameof(Log), Log),
    ];
}
