namespace LadleLane.Game;

/// <summary>What passes between the lane and the seats.</summary>
public sealed partial class RamenMiniGameController
{
    public const int NoSeat = -1;

    public RamenMiniGameCatSpawnController spawner = null!;

    /// <summary>From left to right.</summary>
    public RamenMinigameGusetSlot[] _gusetSlotArray = [];

    public int GetEmptyGeustCatSlotIndex() => Array.FindIndex(_gusetSlotArray, seat => seat.LinkCatCharacter is null);

    /// <summary>The seat is the cat's from the moment it sets off.</summary>
    public void LinkGuestCatData(Cat cat, int index) => _gusetSlotArray[index].LinkCatCharacter = cat;

    public void AddGuestEvent(Cat cat, int index)
    {
        cat.SetState(CatState.WAIT);
        _gusetSlotArray[index].MakeOrder();
    }

    /// <summary>The seat is free first, so that whoever waits in the lane can have it.</summary>
    public void LeaveGuestEvent(Cat cat, int index)
    {
        _gusetSlotArray[index].Init();
        spawner.LeaveCat(cat, index);
    }

    public RamenMiniGameFoodType GetRandomMenuValue() => RamemMiniGameUtil.GetOrderTypeEnum(MenuList);

    /// <summary>A dish goes to the guest who will leave first. False when nobody wants it, and the station keeps it.</summary>
    public bool GeustMenuServing(RamenMiniGameFoodType type, Vector3 from)
    {
        var seat = _gusetSlotArray.Where(seat => seat.ExistGuestSlot && seat.ExistMenu(type) && seat.Timer >= 0).MinBy(seat => seat.Timer);
        seat?.ReceiveMenu(type, from);
        return seat is not null;
    }
}
