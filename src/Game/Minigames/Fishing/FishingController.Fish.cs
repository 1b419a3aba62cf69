namespace LadleLane.Game;

/// <summary>The fish in the water and on the line.</summary>
public sealed partial class FishingController
{
    private const int Bands = 15, FishInABand = 8;
    private const float FirstBand = 20, BandHeight = 5, PrizeTime = 0.7f;

    public float FishRange = 7;
    public SceneObject FishZone = null!;
    public List<SceneObject> fishPoint = [];
    public Particles fxCatch = null!;

    private int limit, dearest;

    public event Action<Fish>? Caught;

    /// <summary>What this play has caught, in the order of the fish book.</summary>
    public List<Fish> catchFishes { get; private set; } = [];

    public List<Fish> SpawnedFishes { get; } = [];

    public static int MaxCatchFishCount => FishingUtil.GetMaxCatchFishingCount();

    private bool IsFull => catchFishes.Count >= limit;

    /// <summary>One of the dearest that this water has: worth waiting for.</summary>
    public bool IsPrize(Fish fish) => fish.FishInfo.Score * 2 > dearest;

    public void SpawnFishes()
    {
        DespawnFishes();
        limit = MaxCatchFishCount;
        foreach (var (i, row) in FishingUtil.GetPickUpFishingWithUserFishingData(Bands * FishInABand).Index())
        {
            var fish = Pool.Spawn(Props.Template(row.ResourceName), FishZone).Get<Fish>()!;
            var band = i / FishInABand;
            fish.SetPos(band + 1, FirstBand + band * BandHeight, row, FishRange);
            SpawnedFishes.Add(fish);
        }
        dearest = SpawnedFishes.Select(fish => fish.FishInfo.Score).DefaultIfEmpty().Max();
        foreach (var fish in SpawnedFishes) fish.ShowWorth(IsPrize(fish));
    }

    public void DespawnFishes()
    {
        foreach (var fish in SpawnedFishes) Pool.Despawn(fish.Object);
        SpawnedFishes.Clear();
        catchFishes = [];
    }

    public void Catch(Fish fish)
    {
        if (IsFull) return;
        fish.Catch = true;
        fish.worth.Object.SetActive(false);
        fish.DoKillAndResetPosition();
        catchFishes = [.. catchFishes.Append(fish).OrderBy(one => one.FishInfo.Order)];
        foreach (var (one, point) in catchFishes.Zip(fishPoint)) one.Object.PutInto(point);
        fxCatch.Play();
        if (IsPrize(fish)) fish.Object.PunchScale(new Vector3(0.6f), PrizeTime);
        SoundController.PlaySfx("SFX_Fishing_Catch", true);
        Caught?.Invoke(fish);
    }
}
