namespace LadleLane.Game;

/// <summary>A cat that was just bought is shown to the player.</summary>
public sealed partial class GameController
{
    /// <summary>The place in the line that the camera looks at when a new guest is announced.</summary>
    private const int ShownSpot = 3;

    /// <summary>By then the new guest has come through the gate.</summary>
    private const double WelcomeTime = 4;

    public Task OnNewSpawnCat(CatCategory catType, int catIdx) => catType switch
    {
        CatCategory.Customer => AnnounceGuest(),
        CatCategory.Chef => BringIn(chefs, catIdx),
        CatCategory.Server => BringIn(servers, catIdx),
        _ => Task.CompletedTask,
    };

    /// <summary>The camera finds the new cat, which arrives in a cloud.</summary>
    public async Task CatSpawnedCamWithCamera(Cat cat, bool showSpawnEffect)
    {
        cat.Object.SetActive(false);
        try
        {
            if (MainCameraController.Instance is { } camera) await camera.CameraMoveInversePosition(cat.Object, newCatCamTime);
            if (showSpawnEffect && EffectController.GetChefAndWaiterSpawnEffect is { } effect) await PlayArrival(cat, effect);
        }
        finally
        {
            cat.Object.SetActive(true);
        }
    }

    /// <summary>The guest itself comes up the line, since its record is there now.</summary>
    private async Task AnnounceGuest()
    {
        if (MainCameraController.Instance is { } camera && _waittingTrans.Count > ShownSpot)
        {
            await camera.GlanceAt(_waittingTrans[ShownSpot].Object, newCatCamTime);
            camera.LookBack(WelcomeTime, newCatCamTime).Forget();
        }
        G.Msg.Publish(new OnWelcomeGuest());
    }

    /// <summary>The last guest in the line, far from there, is the first to see a new part of the street.</summary>
    public async Task LetGuestDiscover(Vector3 entrance, Vector3 place)
    {
        var spot = _waittingTrans.FindLast(spot => spot.waitCat is { catState: CatState.WAIT_FOR_LINE, IsRunning: true });
        if (spot?.waitCat is not { } guest) return;
        spot.waitCat = null;
        await guest.Discover(entrance, place);
    }

    private async Task BringIn(Staff staff, int catIdx)
    {
        if (staff.Indexes.Contains(catIdx)) return;
        using var taken = staff.Claim(catIdx);
        var cat = await LoadCommonCat(catIdx, null);
        if (idleTransformsController?.GetRandomTransform(cat) is { } spot) cat.Object.Position = spot.Object.Position;
        await Guarded(() => CatSpawnedCamWithCamera(cat, true), Alive);
        cat.RegisterCatCategory();
        cat.gotoWaitArea = null;
        cat.Hurry();
        taken.Keep();
    }

    private static async Task PlayArrival(Cat cat, ObjectTemplate template)
    {
        using var arrival = Props.Borrow(template, Scenes.Current);
        arrival.Thing!.Position = cat.Object.Position;
        arrival.Thing.TurnToViewer();
        if (arrival.Thing.GetBelow<Timeline>() is not { } timeline) return;
        using var onStage = new Taken();
        onStage.GiveBack(() => cat.Object.SetParent(Scenes.Current));
        cat.Object.PutInto(timeline.Object.FindBelow("CatPosition") ?? timeline.Object);
        cat.Object.SetActive(true);
        if (cat.anim is { } animator) timeline.Bind("Cat_Ani", animator);
        timeline.Play();
        await Wait.Unscaled(timeline.Duration, cat.Alive);
    }
}
