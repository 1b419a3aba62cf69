namespace LadleLane.Tests;

public sealed class RestartTests : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory();

    public void Dispose() => folder.Delete(true);

    [Fact]
    public void A_killed_game_comes_back_as_it_was_last_saved()
    {
        Street.Load(folder.FullName);
        Street.Open();
        Street.Run(5);
        UserData.Info.Gold = 1000;
        TableUtil.Purchase(1);
        TableUtil.Upgrade(1);
        TableUtil.Upgrade(1);
        UserData.Skin.AddSkin(3002);
        UserData.Table.ChangeSkin(1, 3002);
        Street.Run(15);
        UserData.SaveAll().WaitFor();
        var gold = UserData.Info.Gold;
        UserData.Info.Gold = 5;

        Street.Load(folder.FullName);
        var street = Street.Open();
        Street.Run(1);

        var table = street.tableGroupArea.Single(group => group.id == 1);
        Assert.Equal((2, 3002, true, gold),
            (table.UserTableData!.level, table.UserTableData.skinType, table.UserTableData.showedEffect, UserData.Info.Gold));
        Assert.All(table._tableAreas, seat => Assert.True(seat.IsFree));
        Assert.False(PathGrid.IsWalkable(table._tableAreas[0].chairAni.Position));
    }
}
