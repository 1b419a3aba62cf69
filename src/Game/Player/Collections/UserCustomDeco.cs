namespace LadleLane.Game;

/// <summary>One decoration on one spot of the map.</summary>
public sealed class UCustomDeco
{
    /// <summary>The spot.</summary>
    public int id { get; set; }

    public int decoId { get; set; }
}

/// <summary>Which decoration stands where. How many the player owns, the inventory knows.</summary>
public sealed class UserCustomDeco : UserList<UCustomDeco>
{
    public event IntDelegate? OnNewDecoEquipDelegate;
    public event IntDelegate? OnRemoveDecoDelegate;
    public event IntDelegate? OnChangedDecoDelegate;
    public event IntIntDelegate? OnMovedDecoDelegate;
    public event IntDelegate? OnNewDecoPurchaseDelegate;

    public override string keyName => "UCustomDeco";

    public List<UCustomDeco> GetAll() => Records;

    public UCustomDeco? GetCustomDecoObject(int fieldDecoId) => Records.Find(deco => deco.id == fieldDecoId);

    public bool HasUnlocked(int decoId) => GetEquipDecoCount(decoId) > 0;

    public int GetEquipDecoCount(int decoId) => Records.Count(deco => deco.decoId == decoId);

    /// <summary>What already stands on the spot stays there.</summary>
    public bool Equip(int fieldDecoId, int decoId)
    {
        Place(fieldDecoId, decoId);
        OnNewDecoEquipDelegate.Raise(fieldDecoId);
        return true;
    }

    /// <summary>Moved onto a taken spot, the decoration goes back to those that stand nowhere.</summary>
    public bool Move(int beforeFieldDecoId, int newFieldDecoId, int decoId)
    {
        if (GetCustomDecoObject(beforeFieldDecoId) is not { } before) return false;
        if (beforeFieldDecoId == newFieldDecoId)
        {
            OnChangedDecoDelegate.Raise(beforeFieldDecoId);
            return true;
        }
        Place(newFieldDecoId, decoId);
        Records.Remove(before);
        OnMovedDecoDelegate.Raise(beforeFieldDecoId, newFieldDecoId);
        OnNewDecoEquipDelegate.Raise(newFieldDecoId);
        return true;
    }

    public void Remove(int fieldDecoId)
    {
        if (GetCustomDecoObject(fieldDecoId) is not { } deco) return;
        Records.Remove(deco);
        OnRemoveDecoDelegate.Raise(fieldDecoId);
    }

    public void NotifyPurchaseDeco(int decoId) => OnNewDecoPurchaseDelegate.Raise(decoId);

    private void Place(int fieldDecoId, int decoId)
    {
        if (GetCustomDecoObject(fieldDecoId) is null)
            Records.Add(new UCustomDeco { id = fieldDecoId, decoId = decoId });
    }
}
