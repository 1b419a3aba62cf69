namespace LadleLane.Game;

/// <summary>A cooking station: one dish, and one to three places to cook it.</summary>
public sealed class CookAreaGroup : Behaviour
{
    private const float FadeTime = 1;

    private readonly DishPile pile = new();
    private bool isPlayingSounds;
    private string playSoundName = "";

    public int id;
    public List<CookArea> _cookAreas = [];
    public SceneObject? basePivot;

    /// <summary>Where finished dishes wait.</summary>
    public SceneObject? foodPoint => _cookAreas[0].foodPoint;

    public SceneObject? serverPoint => _cookAreas[0].serverPoint;

    public List<CookArea> GetEmptyAreas() => _cookAreas.FindAll(area => !area.isBusy);

    public void PutDown(CatFood? dish)
    {
        if (dish is not null && foodPoint is { } place) pile.Add(dish.Object, place);
    }

    protected override void Start() => SoundPlayCheck().Forget();

    protected override void LateUpdate() => pile.CloseGaps();

    /// <summary>It sizzles while somebody cooks where the player can see it.</summary>
    public async Task SoundPlayCheck()
    {
        while (!GameController.Initialize) await Wait.Unscaled(1, Alive);
        playSoundName = CookingUtil.GetCookingData(id)?.CookingSfx ?? "";
        while (playSoundName != "")
        {
            SetSizzling(IsCookingInView() && UIUtil.GetUIFilterType() == MainCanvasController.eUIFilterType.All);
            await Wait.Unscaled(1, Alive);
        }
    }

    private bool IsCookingInView()
    {
        foreach (var area in _cookAreas)
            if (area.isRealCooking && area.IsInView) return true;
        return false;
    }

    private void SetSizzling(bool on)
    {
        if (on == isPlayingSounds) return;
        isPlayingSounds = on;
        if (on) SoundController.PlaySfx(playSoundName, true);
        else Sounds.FadeOut(playSoundName, FadeTime);
    }
}
