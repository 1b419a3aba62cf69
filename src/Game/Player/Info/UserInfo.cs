namespace LadleLane.Game;

/// <summary>The main part of the player's data: what is owned, how far the player has come, and when things come again.</summary>
public sealed partial class UserInfo : UserBase
{
    private UInfoData data = new();

    public override string keyName => "UInfoData";

    public override string ToString() => SaveJson.Write(data);

    public override Action Read(string text)
    {
        var read = SaveJson.Read<UInfoData>(text);
        read.unlockedSystemIds ??= [];
        read.dicCounter ??= [];
        return () =>
        {
            data = read;
            DropInfiniteGold();
        };
    }

    protected override void InitData()
    {
    }

    /// <summary>Saves from before gold had an upper end can hold it.</summary>
    private void DropInfiniteGold()
    {
        if (double.IsInfinity(Gold)) Gold = 0;
        if (double.IsInfinity(LuckyCatGold)) LuckyCatGold = 0;
    }
}
