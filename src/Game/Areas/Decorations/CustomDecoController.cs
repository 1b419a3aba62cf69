using R3;

namespace LadleLane.Game;

/// <summary>The player wants to set a decoration down.</summary>
public sealed record OnStartDecoMode(int customDecoId);

/// <summary>The places show whether this decoration can go there.</summary>
public sealed record OnDecoLineRefresh(int customDecoId);

/// <summary>Knows the places for decorations, and carries a new or a moved one from place to place until the player decides.</summary>
public sealed class CustomDecoController : SceneSingletonCanDestroy<CustomDecoController>
{
    private const float GlideTime = 0.2f;

    private List<CustomDeco> slots = [];
    private bool isPreviewing;

    /// <summary>Where the decoration that is being moved belongs.</summary>
    private CustomDeco? home;

    public event VoidDelegate? OnEndCustomDecoMode;

    public static bool IsPrevMode => Instance?.isPreviewing == true;

    public static bool IsModifyMode => Instance?.home is not null;

    public static bool IsPlacing => IsPrevMode || IsModifyMode;

    public int CurrentDecoId { get; private set; }

    /// <summary>Where the preview stands now.</summary>
    public int CurrentSlot { get; set; }

    public SceneObject? Preview { get; private set; }

    public CustomDeco? GetCustomDecoObject(int slot) => slots.Find(one => one.uniqFieldId == slot);

    public List<CustomDeco> GetCustomDecoListByType(CustomDecoAreaType type) => slots.FindAll(slot => slot.customDecoAreaType == type);

    public List<CustomDeco> GetCustomDecoSpecialType() => slots.FindAll(slot =>
        slot.customDecoAreaType is not (CustomDecoAreaType.type1x1 or CustomDecoAreaType.type2x2 or CustomDecoAreaType.type3x3));

    public (bool found, CustomDeco? slot) CanSpawnCheck(int id)
    {
        var sizes = DecoUtil.GetDecoData(id)?.AreaType ?? [];
        var free = slots.Find(slot => slot.Object.IsActive && slot.IsEmptyDeco && slot.IsCollectAroundType(sizes));
        return (free is not null, free);
    }

    public async Task SetDecoMode(int id, bool on)
    {
        EndMode();
        if (!on) OnEndCustomDecoMode?.Invoke();
        else if (CanSpawnCheck(id).slot is { } slot) await TryOut(id, slot);
        else OkPopup.Show("noty_no_empty_space", "OK");
    }

    public void SetModifyMode(int slot)
    {
        if (GetCustomDecoObject(slot) is not { UserCustomDecoData: { } record } taken) return;
        home = taken;
        Preview = taken.Model;
        CurrentSlot = slot;
        CurrentDecoId = record.decoId;
        G.Msg.Publish(new OnDecoLineRefresh(CurrentDecoId));
    }

    /// <summary>A place whose record changed has replaced the preview by now. One that is still there was not wanted.</summary>
    public void EndMode()
    {
        if (home is null) CustomDeco.Release(Preview);
        else if (Preview is { IsDestroyed: false }) home.TakeBack(Preview);
        home = null;
        Preview = null;
        isPreviewing = false;
        G.Msg.Publish(new OnDecoLineRefresh(CurrentDecoId));
    }

    protected override void Start()
    {
        slots = [.. Scenes.All<CustomDeco>()];
        G.Msg.Receive<OnStartDecoMode>().Subscribe(message => SetDecoMode(message.customDecoId, true).Forget()).RegisterTo(Alive);
    }

    private async Task TryOut(int id, CustomDeco slot)
    {
        isPreviewing = true;
        CurrentDecoId = id;
        var preview = Preview = Props.Make(DecoUtil.ShapeOf(DecoUtil.GetDecoData(id)!).AtypeShapeResourceName, slot.holder);
        slot.ShowPrevTemplate(preview);
        if (MainCameraController.Instance is { } camera) await camera.CameraMoveInversePosition(slot.Object, GlideTime);
        if (preview != Preview || preview.IsDestroyed) return;
        CustomDecoSettingPopup.Show(CurrentSlot, id, DecoSettingType.New).Forget();
        G.Msg.Publish(new OnDecoLineRefresh(id));
    }
}
