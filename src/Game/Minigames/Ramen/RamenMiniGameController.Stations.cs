namespace LadleLane.Game;

/// <summary>A tap goes to the first station that can take it. Those that return false have found none.</summary>
public sealed partial class RamenMiniGameController
{
    public RamenCookArea[] _ramenCookAreas = [];
    public IceTeaSlot[] _iceTeaAreas = [];
    public GreenTeaSlot[] _greenTeaAreas = [];
    public GreenTeaPot _greenTeaPot = null!;
    public ToppingModule _CharCiuBtnModule = null!, _EggBtnModule = null!, _ShrimpBtnModule = null!;

    private TrashCanCheckComp _transhCanCheck = null!;
    private RamanGarbageMovingComp _garbageMoveComp = null!;

    private IEnumerable<RamenCookArea> OpenAreas => _ramenCookAreas.Where(area => !area.LockFlag);

    public TrashCanCheckComp GetTrashCanCheckComp() => _transhCanCheck;

    public RamanGarbageMovingComp GetGarbageMoveComp() => _garbageMoveComp;

    public bool OnClickNoodle(Vector3 from)
    {
        var free = OpenAreas.FirstOrDefault(area => area.pot.State == RamenCookSlot.RamenState.EMPTY);
        free?.pot.CookingInit(from);
        return free is not null;
    }

    public bool MoveRamenCookedSlot(Vector3 from)
    {
        var free = OpenAreas.FirstOrDefault(area => !area.plate.RamenMenu.IsRamen);
        free?.plate.MakeRamenFood(from);
        return free is not null;
    }

    public void OnClickCharCiu() => BowlWithout(RamenTopping.CharCiu)?.AddCharCiu(_CharCiuBtnModule.Object.Position);

    public void OnClickEgg() => BowlWithout(RamenTopping.Egg)?.AddEgg(_EggBtnModule.Object.Position);

    public void OnClickShrimpFried() => BowlWithout(RamenTopping.ShrimpFried)?.AddShrimpFried(_ShrimpBtnModule.Object.Position);

    public bool OnClickGreenTeaPack()
    {
        var pours = _greenTeaPot.CanPour && _greenTeaAreas.Any(cup => cup.WantsTea);
        if (pours) PourGreenTea(running.Token).Forget();
        return pours;
    }

    private CookedRamenSlot? BowlWithout(RamenTopping topping) =>
        OpenAreas.Select(area => area.plate).FirstOrDefault(plate => plate.RamenMenu.Lacks(topping));

    /// <summary>Once along the row: a cup that is emptied behind the pot waits for the next round.</summary>
    private async Task PourGreenTea(CancellationToken token)
    {
        CDebug.Log("Green Tea Charge Flow Begin");
        _greenTeaPot.UseFlag = true;
        for (var index = NextEmptyCup(after: -1); index >= 0; index = NextEmptyCup(index))
            await _greenTeaAreas[index].BeginCharge(token);
        _greenTeaPot.UseFlag = false;
        _greenTeaPot.ChargePot();
    }

    private int NextEmptyCup(int after)
    {
        var index = Array.FindIndex(_greenTeaAreas, after + 1, cup => cup.WantsTea);
        CDebug.Log($"Green Tea Charge Flag :  {index >= 0} OutIndex : {index}");
        return index;
    }
}
