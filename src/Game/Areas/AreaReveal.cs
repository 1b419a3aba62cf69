namespace LadleLane.Game;

/// <summary>A part of the street opens before the player's eyes: the fence falls, and the square grows from its entrance.</summary>
internal sealed class AreaReveal(LevelArea area)
{
    private const float GlideTime = 0.6f, FallTime = 0.55f, ClearTime = 0.3f, PavingTime = 0.7f, SpringTime = 0.35f;

    /// <summary>Seconds in which the things of a square follow each other.</summary>
    private const float Growth = 1.6f;

    private const float GuestPatience = 3.5f;

    private const float Tiny = 0.001f;

    private readonly SceneObject? fence = area.isOff?.FindBelow("Barrier");

    /// <summary>Where the street leads in.</summary>
    private Vector3 Entrance => fence?.Position ?? area.Object.Position;

    /// <summary>What kept people out falls, and the builders' things go.</summary>
    public async Task Clear()
    {
        Look();
        SoundController.PlaySfx("Area_Fence", true);
        fence?.TweenRotation(fence.Rotation * Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI / 2), FallTime)
            .Ease(Ease.OutBounce).Unscaled();
        await Wait.Unscaled(FallTime);
        foreach (var thing in area.isOff?.Find("Lot")?.Children ?? [])
            thing.TweenScale(new Vector3(Tiny), ClearTime).Ease(Ease.InBack).Unscaled().Delay(Chance.Range(0, ClearTime));
    }

    /// <summary>Begins in the very frame in which the part opens, so that nothing is seen before its turn.</summary>
    public async Task Grow()
    {
        Look();
        SoundController.PlaySfx("Area_Grows", true);
        var square = area.isOn?.Find("Square")?.Children ?? [];
        foreach (var paving in square.Where(IsGround)) RunOut(paving);
        var things = InTurn(square.Concat(area.isOn?.Children ?? []));
        for (var i = 0; i < things.Length; i++) SpringUp(things[i], PavingTime / 2 + Growth * i / things.Length);
        await Wait.Unscaled(PavingTime / 2 + Growth);
        await BringFirstGuest();
    }

    private static bool IsGround(SceneObject thing) => thing.Get<Ground>() is not null;

    /// <summary>From the entrance on; the landmark, which moves, comes last.</summary>
    private SceneObject[] InTurn(IEnumerable<SceneObject> things) =>
        [.. things.Where(thing => thing.Name != "Square" && !IsGround(thing) && thing.GetBelow<ModelView>() is not null)
            .OrderBy(thing => thing.Get<Animator>() is not null).ThenBy(thing => Vector3.Distance(thing.Position, Entrance))];

    private void Look() => MainCameraController.Instance?.GlideTo(area.Object, GlideTime).Forget();

    private void RunOut(SceneObject paving)
    {
        var home = paving.Position;
        var size = paving.LocalScale;
        var start = Entrance with { Y = home.Y };
        Tween.Run(paving, PavingTime, share =>
        {
            paving.LocalScale = size * Math.Max(Tiny, share);
            paving.Position = Vector3.Lerp(start, home, share);
        }).Ease(Ease.OutCubic).Unscaled();
    }

    private static void SpringUp(SceneObject thing, float delay)
    {
        var size = thing.LocalScale;
        thing.LocalScale = size * Tiny;
        thing.TweenScale(size, SpringTime).Ease(Ease.OutBack).Unscaled().Delay(delay);
    }

    /// <summary>One that gets lost on the way holds up nothing.</summary>
    private async Task BringFirstGuest()
    {
        var middle = area.isOn?.GetAll<IdleGateWaittingArea>().MinBy(spot => Vector3.Distance(spot.Object.Position, area.Object.Position));
        if (middle is null || GameController.Instance is not { } street) return;
        var visit = street.LetGuestDiscover(Entrance, middle.Object.Position);
        visit.Forget();
        var late = Clocks.Unscaled + GuestPatience;
        await Wait.Until(() => visit.IsCompleted || Clocks.Unscaled > late);
    }
}
