namespace LadleLane.Game;

/// <summary>Sends the player's own guests along the lane to the free seats, and home again.</summary>
public sealed class RamenMiniGameCatSpawnController : RamenPiece
{
    private const float LegTime = 3;

    /// <summary>Who leaves turns here, seen from where the next guest turns in: the two would meet head on.</summary>
    private static readonly Vector3 giveWay = new(-0.6f, 0, -0.7f);

    /// <summary>No cat is here twice at once.</summary>
    private readonly HashSet<int> spawnCatCustomerIdx = [];
    private CancellationToken playing;

    /// <summary>With a pool of its own, because its cats are drawn finer than those of the street.</summary>
    public ObjectTemplate guest = null!;

    /// <summary>Holds the guests and gives them their size.</summary>
    public SceneObject crowd = null!;
    public SceneObject entrance = null!, EndPosition = null!;

    public override void Init()
    {
        foreach (var cat in crowd.GetAll<Cat>()) SendHome(cat);
        spawnCatCustomerIdx.Clear();
    }

    /// <param name="token">Ends every walk too.</param>
    public void BeginSpwan(CancellationToken token) => SendGuests(playing = token).Forget();

    public void LeaveCat(Cat cat, RamenMinigameGusetSlot seat) => WalkOut(cat, seat, playing).Forget();

    private async Task SendGuests(CancellationToken token)
    {
        while (true)
        {
            SendGuest(token).Forget();
            for (var left = RamemMiniGameUtil.GetGuestRespawnWaitingTime(); left > 0; left -= Play.DeltaTime) await Wait.Frames(1, token);
        }
    }

    private async Task SendGuest(CancellationToken token)
    {
        var seat = Array.Find(Play._gusetSlotArray, seat => seat.LinkCatCharacter is null);
        var record = UserData.Cat.GetCatWithType(CatCategory.Customer).Find(cat => !spawnCatCustomerIdx.Contains(cat.idx));
        if (seat is null) CDebug.Log("Cat Spwan EmptySlotNoting");
        if (seat is null || record is null) return;
        spawnCatCustomerIdx.Add(record.idx);
        var cat = seat.LinkCatCharacter = Pool.Spawn(guest, crowd).Get<Cat>()!;
        await Dress(cat, record.idx);

        // A play that has ended meanwhile has put the cat back into the pool.
        if (!token.IsCancellationRequested) await WalkIn(cat, seat, token);
    }

    /// <summary>As a customer it would tell the street when it leaves, where the same cat may be sitting at a table.</summary>
    private static async Task Dress(Cat cat, int idx)
    {
        cat.ai!.Enabled = false;
        await cat.SetCat(idx);
        cat.catType = CatCategory.None;
        foreach (var view in cat.Object.GetAll<ModelView>()) view.Model = view.Model?.Large ?? view.Model;
        StagePopup.WithoutShadows(cat.Object);
    }

    private async Task WalkIn(Cat cat, RamenMinigameGusetSlot seat, CancellationToken token)
    {
        cat.Object.Position = entrance.Position;
        cat.SpringUp();
        await Walk(cat, seat.RootPosition.Position, token);
        await Walk(cat, seat.CounterPosition.Position, token);
        cat.SetState(CatState.WAIT);
        seat.MakeOrder();
    }

    private async Task WalkOut(Cat cat, RamenMinigameGusetSlot seat, CancellationToken token)
    {
        await Walk(cat, seat.RootPosition.ToWorld(giveWay), token);
        await Walk(cat, EndPosition.Position, token);
        SendHome(cat);
    }

    private async Task Walk(Cat cat, Vector3 to, CancellationToken token)
    {
        var from = cat.Object.Position;
        var heading = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.Atan2(to.X - from.X, to.Z - from.Z));
        cat.SetState(CatState.GOWING_TABLE);
        for (var time = 0f; time < LegTime; time += Play.DeltaTime)
        {
            cat.Object.Position = Vector3.Lerp(from, to, time / LegTime);
            cat.Object.Rotation = Quaternion.Slerp(cat.Object.Rotation, heading, Math.Min(1, Play.DeltaTime * 12));
            await Wait.Frames(1, token);
        }
    }

    private void SendHome(Cat cat)
    {
        spawnCatCustomerIdx.Remove(cat.catIdx);
        cat.SetState(CatState.EMPTY);
        Pool.Despawn(cat.Object);
    }
}
