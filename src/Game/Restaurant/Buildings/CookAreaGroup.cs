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

    public bool IsCooking => _cookAreas.Exists(static area => area.isRealCooking);

    public List<CookArea> GetEmptyAreas() => _cookAreas.FindAll(area => !area.isBusy);

    public void PutDown(CatFood? dish)
    {
        if (dish is not null && foodPoint is { } place) pile.Add(dish.Object, place);
    }

    protected override void Start() => SoundPlayCheck().Forget();

    protected override void OnEnabled() => SoundController.OnSoundSettingChanged += RefreshSound;

    protected override void OnDisabled() => SoundController.OnSoundSettingChanged -= RefreshSound;

    protected override void LateUpdate() => pile.CloseGaps();

    /// <summary>It sizzles while somebody cooks where the player can see it, and wants to hear it.</summary>
    public async Task SoundPlayCheck()
    {
        while (!GameController.Initialize) await Wait.Unscaled(1, Alive);
        playSoundName = CookingUtil.GetCookingData(id)?.CookingSfx ?? "";
        while (playSoundName != "")
        {
            RefreshSound();
            await Wait.Unscaled(1, Alive);
        }
    }

    /// <summary>A cook who begins doesn't wait for the next check; between two dishes the station needn't fall silent.</summary>
    public void RefreshSound()
    {
        if (playSoundName == "") return;
        SetSizzling(
            SoundController.AreEffectsOn && IsCookingInView() && UIUtil.GetUIFilterType() == MainCanvasController.eUIFilterType.All);
    }

    private bool IsCookingInView()
    {
        foreach (var area in _cookAreas)
            if (area.isRealCooking && area.IsInView) return true;
        return false;
    }

    private void SetSizzling(bool on)
    {
        if (on == isPlayingSounds && (!on || Sounds.IsPlaying(playSoundName))) return;
        isPlayingSounds = on;
        if (on) SoundController.PlaySfx(playSoundName, true);
        else if (!IsHeardElsewhere()) Sounds.FadeOut(playSoundName, FadeTime);
    }

    /// <summary>Stations that sound alike share one sound.</summary>
    private bool IsHeardElsewhere() => GameController.Instance?.cookGroupArea
        .Exists(other => other.isPlayingSounds && other.playSoundName == playSoundName) == true;
}
