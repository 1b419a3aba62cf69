namespace LadleLane.Game;

public sealed class UTableData
{
    public int id;
    public int level;

    /// <summary>The table has been seen coming into being.</summary>
    public bool showedEffect;

    public int skinType;
}

/// <summary>The tables that the player has built. What may be built, and for how much, is not asked here.</summary>
public sealed class UserTable : UserList<UTableData>
{
    public event IntDelegate? OnNewTableDelegate;
    public event VoidDelegate? OnChangedDelegate;
    public event IntDelegate? OnChangedSpecificTableLevelDelegate;
    public event IntDelegate? OnChangedSpecificTableSkinDelegate;
    public event VoidDelegate? OnNewSkinDelegate;

    public override string keyName => "UTableData";

    public UTableData Create(int id, int skinType)
    {
        if (skinType == 0) skinType = TableDataManager.dicTableInfo[id.ToString()].ShapeList[0];
        var table = new UTableData { id = id, skinType = skinType };
        Records.Add(table);
        CloudServicesController.LogEvent("CRAFTING_TABLE", "table_id", id.ToString());
        Deeds.Report(MissionType.CraftingTable, 1, id);
        OnNewTableDelegate.Raise(id);
        OnChangedDelegate.Raise();
        return table;
    }

    public UTableData? Upgrade(int id)
    {
        if (GetTableObjectData(id) is not { } table) return null;
        table.level++;
        Deeds.Report(MissionType.UpgradeTable, 1, id);
        OnChangedDelegate.Raise();
        OnChangedSpecificTableLevelDelegate.Raise(id);
        return table;
    }

    /// <summary>The table keeps what it wears.</summary>
    public UTableData? PurchaseNewSkin(int id, int shapeId)
    {
        if (GetTableObjectData(id) is not { } table) return null;
        UserData.Skin.AddSkin(shapeId);
        Deeds.Report(MissionType.PurchaseTableSkin, 1, id);
        OnNewSkinDelegate.Raise();
        return table;
    }

    public UTableData? ChangeSkin(int id, int skinType)
    {
        if (GetTableObjectData(id) is not { } table) return null;
        table.skinType = skinType;
        OnChangedSpecificTableSkinDelegate.Raise(id);
        return table;
    }

    public UTableData? UpdateShowEffectStatus(int id)
    {
        if (GetTableObjectData(id) is not { } table) return null;
        table.showedEffect = true;
        return table;
    }

    public UTableData? GetTableObjectData(int id)
    {
        foreach (var table in Records)
            if (table.id == id) return table;
        return null;
    }

    public bool HasUnlocked(int id) => GetTableObjectData(id) is not null;

    /// <summary>A look that is owned counts for every table.</summary>
    public bool HasSkinUnlock(int id, int shapeID) => HasUnlocked(id) && UserData.Skin.HasSkin(shapeID);

    public (bool found, UTableData? record) FindTableData(int id) => (HasUnlocked(id), GetTableObjectData(id));

    /// <summary>Tables are built in the order of their ids, so this is the newest.</summary>
    public int GetLatestTableSeq() => Records.Count == 0 ? 0 : Records.Max(static table => table.id);

    public List<UTableData> GetAllTable() => Records;
}
