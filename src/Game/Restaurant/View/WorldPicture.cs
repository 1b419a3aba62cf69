namespace LadleLane.Game;

/// <summary>Shows a dish or another thing, small and upright, where its object hangs.</summary>
public sealed class WorldPicture : Behaviour
{
    private SceneObject? shown;
    private int upright = -1;
    private string picture = "";

    /// <summary>The address of what it shows; empty shows nothing.</summary>
    public string Picture
    {
        get => picture;
        set
        {
            if (picture == value) return;
            picture = value;
            if (IsRunning) Show();
        }
    }

    protected override void OnEnabled() => Show();

    protected override void LateUpdate()
    {
        if (shown is null || shown.Moves == upright) return;
        shown.Rotation = Quaternion.Identity;
        upright = shown.Moves;
    }

    private void Show()
    {
        var address = ThingPhotos.ThingOf(picture);
        if (shown?.Name == address) return;
        shown?.Destroy();
        shown = address == "" ? null : Props.Make(address, Object);
        foreach (var part in shown?.GetAll<ModelView>() ?? []) part.CastsShadow = false;
    }
}
