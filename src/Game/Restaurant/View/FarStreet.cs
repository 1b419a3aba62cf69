namespace LadleLane.Game;

/// <summary>
/// What goes on beyond the picture is heard from the nearest place, faint and dull: guests, kitchens and water. On a wide street the
/// music would often play to itself.
/// </summary>
public sealed class FarStreet : Behaviour
{
    /// <summary>Seconds from one sound to the next.</summary>
    public float pause = 1.5f;

    protected override void Start() => Listen().Forget();

    private async Task Listen()
    {
        for (var turn = 0; ; turn++)
        {
            await Wait.Unscaled(pause, Alive);
            if (!GameController.Initialize || UIUtil.GetUIFilterType() != MainCanvasController.eUIFilterType.All) continue;
            if (turn % 4 == 0) Hear("Far_Water", RunningWater.Places);
            else if (turn % 4 == 2) Hear("Far_Kitchen", GameController.Instance!.cookGroupArea);
            else Hear("Far_Voices", GameController.Instance!.AllSpawnCats);
        }
    }

    private static void Hear(string sound, IReadOnlyList<Behaviour> places)
    {
        if (OrthoCamera.Main is not { } camera) return;
        var nearest = places.Where(place => IsHeard(place, camera))
            .MinBy(place => Vector2.Distance(camera.WorldToScreen(place.Object.Position), DesignCanvas.Middle));
        if (nearest is not null) SoundController.PlayThere(sound, nearest.Object);
    }

    /// <summary>Guests and cooks in the picture have sounds of their own, and water has no other.</summary>
    private static bool IsHeard(Behaviour place, OrthoCamera camera) => place.IsRunning && place switch
    {
        RunningWater => true,
        CookAreaGroup station => station.IsCooking && !camera.Sees(place.Object.Position),
        _ => !camera.Sees(place.Object.Position),
    };
}
