namespace LadleLane.Game;

public static partial class UserData
{
    public static UserInfo Info { get; private set; } = new();

    private static void CreateParts()
    {
        Info = new();
    }

    private static (string, UserBase)[] NameParts() =>
    [
        (nameof(Info), Info),
    ];
}
