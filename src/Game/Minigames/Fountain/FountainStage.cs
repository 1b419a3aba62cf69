namespace LadleLane.Game;

/// <summary>What is seen of a throw: the cat with its sling, the dotted line of its aim, and the water that rises.</summary>
public sealed class FountainStage : Behaviour
{
    private const float FacingThePlayer = 12, FacingTheFountain = 180, TurnTime = 0.3f, RiseTime = 1.2f, TurnPerUnit = 9;

    /// <summary>The aim is over the water for exactly those values that hit.</summary>
    private const float WaterHalfWidth = 1.45f, BeyondTheWater = 2.7f, WaterDepth = 0.5f, DotsHeight = 0.6f;

    public OrthoCamera camera = null!;
    public FountainCoin coin = null!;
    public Animator cat = null!;
    public SceneObject aim = null!, dots = null!, onTarget = null!, fountain = null!, risingWater = null!, prizeSpot = null!;
    public Particles splash = null!, confetti = null!;

    private Vector3? middleOfTheWater;

    /// <summary>Whatever a throw has left behind is cleared away.</summary>
    public void Rest()
    {
        coin.Hide();
        aim.SetActive(false);
        Tween.Kill(risingWater);
        risingWater.SetActive(false);
        Load(true);
        Act("Greet", FacingThePlayer);
    }

    public void TakeAim()
    {
        aim.SetActive(true);
        Load(true);
        Act("Sling_Aim", FacingTheFountain);
        SoundController.PlaySfx("Fountain_Aim", true);
    }

    public void Aim(float xPos, float yPos)
    {
        if (!aim.ActiveSelf) return;
        middleOfTheWater ??= coin.target.LocalPosition;
        var point = middleOfTheWater.Value + new Vector3(Sideways(xPos), 0, (0.5f - yPos) * WaterDepth);
        coin.target.LocalPosition = point;
        onTarget.SetActive(FountainCoin.IsHit(xPos));
        cat.Object.LocalRotation = Turned(-point.X * TurnPerUnit);
        for (int i = 0, count = dots.Children.Count; i < count; i++)
            dots.Children[i].LocalPosition = FountainCoin.OnArc(coin.sling.LocalPosition, point, (float)i / count, DotsHeight);
    }

    public bool Shoot(float xPos, float yPos)
    {
        Aim(xPos, yPos);
        aim.SetActive(false);
        Load(false);
        cat.Play("Sling_Shoot", 0.05f);
        return coin.PlayJudgment(xPos, yPos);
    }

    public void Sulk() => Act("Sling_Miss", FacingThePlayer);

    public void Rise()
    {
        splash.Object.LocalPosition = coin.target.LocalPosition;
        splash.Play();
        SoundController.PlaySfx("Fountain_Plop", true);
        SoundController.PlaySfx("Fountain_Rise", true);
        fountain.PunchScale(new Vector3(0.06f, -0.09f, 0.06f), 0.7f).Unscaled();
        risingWater.LocalScale = new Vector3(0.2f);
        risingWater.SetActive(true);
        risingWater.TweenScale(Vector3.One, RiseTime).Ease(Ease.OutBack).Unscaled();
    }

    public void Celebrate()
    {
        confetti.Play();
        Act("Cheer", FacingThePlayer);
    }

    private static float Sideways(float xPos)
    {
        const float halfZone = (FountainCoin.HitTo - FountainCoin.HitFrom) / 2;
        var off = xPos - FountainCoin.HitFrom - halfZone;
        var beyond = MathF.Abs(off) - halfZone;
        return beyond <= 0 ? off / halfZone * WaterHalfWidth : MathF.Sign(off) * (WaterHalfWidth + BeyondTheWater * MathF.Sqrt(beyond));
    }

    private static Quaternion Turned(float degrees) => Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(degrees));

    /// <summary>The coin that lies in the sling until it flies.</summary>
    private void Load(bool isLoaded) => cat.Object.FindBelow("Loaded")?.SetActive(isLoaded);

    private void Act(string clip, float facing)
    {
        var spot = cat.Object.Parent!;
        cat.Play(clip);
        cat.Object.LocalRotation = Quaternion.Identity;
        Tween.Kill(spot);
        spot.TweenLocalRotation(Turned(facing), TurnTime).Unscaled();
    }
}
