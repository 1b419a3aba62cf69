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
    public static UserAttendance Attendance { get; private set; } = new();
    public static UserInventory Inventory { get; private set; } = new();
    public static UserEquipment Equipment { get; private set; } = new();
    public static UserDealer Dealer { get; private set; } = new();
    public static UserFishingResearch Research { get; private set; } = new();
    public static UserTutorial Tutorial { get; private set; } = new();
    public static UserCustomDeco CustomDeco { get; private set; } = new();
    public static UserAnimalFriend AnimalFriend { get; private set; } = new();
    public static UserPass Pass { get; private set; } = new();
    public static UserSeasonEvent SeasonEvent { get; private set; } = new();
    public static UserSeasonEventAttendance SeasonEventAttendance { get; private set; } = new();
    public static UserSkin Skin { get; private set; } = new();
    public static UserPlayPoint PlayPoint { get; private set; } = new();
    public static UserShop Shop { get; private set; } = new();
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
        Attendance = new();
        Inventory = new();
        Equipment = new();
        Dealer = new();
        Research = new();
        Tutorial = new();
        CustomDeco = new();
        AnimalFriend = new();
        Pass = new();
        SeasonEvent = new();
        SeasonEventAttendance = new();
        Skin = new();
        PlayPoint = new();
        Shop = new();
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
        (nameof(Attendance), Attendance),
        (nameof(Inventory), Inventory),
        (nameof(Equipment), Equipment),
        (nameof(Dealer), Dealer),
        (nameof(Research), Research),
        (nameof(Tutorial), Tutorial),
        (nameof(CustomDeco), CustomDeco),
        (nameof(AnimalFriend), AnimalFriend),
        (nameof(Pass), Pass),
        (nameof(SeasonEvent), SeasonEvent),
        (nameof(SeasonEventAttendance), SeasonEventAttendance),
        (nameof(Skin), Skin),
        (nameof(PlayPoint), PlayPoint),
        (nameof(Shop), Shop),
        (nameof(FriendInvite), FriendInvite),
        (nameof(Log), Log),
    ];
}
