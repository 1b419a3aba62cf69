namespace LadleLane.Game;

/// <summary>A tap goes to the first station that can take it, and a dish to the guest who will leave first.</summary>
public sealed partial class RamenMiniGameController
{
    public RamenCookArea[] _ramenCookAreas = [];
    public IceTeaSlot[] _iceTeaAreas = [];
    public GreenTeaSlot[] _greenTeaAreas = [];
    public GreenTeaPot _greenTeaPot = null!;
    public ToppingModule _CharCiuBtnModule = null!, _EggBtnModule = null!, _ShrimpBtnModule = null!;
    public TrashCanCheckComp _transhCanCheck = null!;
    public RamanGarbageMovingComp _garbageMoveComp = null!;

    private IEnumerable<RamenCookArea> OpenAreas => _ramenCookAreas.Where(area => !area.LockFlag);

    public void OnClickNoodle(Vector3 from) =>
        OpenAreas.FirstOrDefault(area => area.pot.State == RamenCookSlot.RamenState.EMPTY)?.pot.CookingInit(from);

    /// <summary>False when every bowl is taken.</summary>
    public bool MoveRamenCookedSlot(Vector3 from)
    {
        var free = OpenAreas.FirstOrDefault(area => !area.plate.RamenMenu.IsRamen);
        free?.plate.MakeRamenFood(from);
        return free is not null;
    }

    public void OnClickTopping(RamenTopping topping, Vector3 from) =>
        OpenAreas.FirstOrDefault(area => area.plate.RamenMenu.Lacks(topping))?.plate.Add(topping, from);

    public void OnClickGreenTeaPack()
    {
        if (_greenTeaPot.CanPour && _greenTeaAreas.Any(cup => cup.WantsTea)) PourGreenTea(running.Token).Forget();
    }

    /// <summary>False when nobody wants it, and the station keeps it.</summary>
    public bool GeustMenuServing(RamenMiniGameFoodType type, Vector3 from)
    {
        var seat = _gusetSlotArray.Where(seat => seat.ExistMenu(type) && seat.Timer >= 0).MinBy(seat => seat.Timer);
        seat?.ReceiveMenu(type, from);
        return seat is not null;
    }

    /// <summary>Once along the row: a cup that is emptied behind the pot waits for the next round.</summary>
    private async Task PourGreenTea(CancellationToken token)
    {
        CDebug.Log("Green Tea Charge Flow Begin");
        _greenTeaPot.UseFlag = true;
        foreach (var cup in _greenTeaAreas.Where(cup => cup.WantsTea))
        {
            cup.BeginCharge();
            await Wait.Until(() => cup.State != TeaSlot.CupState.CHARGING, token);
        }
        _greenTeaPot.UseFlag = false;
        _greenTeaPot.ChargePot();
    }
}
