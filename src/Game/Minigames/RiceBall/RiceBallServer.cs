namespace LadleLane.Game;

/// <summary>
/// The cat on the shelf: it runs along with the hanging ball, holds it in long chopsticks, is glad about big merges, and frets
/// while a ball lies on the line.
/// </summary>
public sealed class RiceBallServer : Behaviour
{
    private const int WorthCheering = 7;
    private const float Quickness = 30, Grip = 25, Open = 30, CheerTime = 1.2f;

    public Animator cat = null!;
    public SceneObject leftStick = null!, rightStick = null!, aim = null!;
    public Material alarm = null!;
    public RiceBallMinigame_EndLine endLine = null!;

    private RiceBallMinigame_Onigiri? held;
    private double cheersUntil;
    private float spread = Open;

    public void Hold(RiceBallMinigame_Onigiri? ball) => held = ball;

    public void LetGo()
    {
        if (held is not null) Object.LocalPosition = Object.LocalPosition with { X = held.Object.LocalPosition.X };
        Hold(null);
        SoundController.PlaySfx("SFX_RiceBallGame_Drop", true);
    }

    public void Cheer(int level)
    {
        if (level >= WorthCheering) cheersUntil = Clocks.Unscaled + CheerTime;
    }

    protected override void LateUpdate()
    {
        var share = 1 - MathF.Exp(-Quickness * Clocks.UnscaledDelta);
        var x = held?.Object.LocalPosition.X ?? Object.LocalPosition.X;
        Object.LocalPosition = Object.LocalPosition with { X = float.Lerp(Object.LocalPosition.X, x, share) };
        aim.LocalPosition = aim.LocalPosition with { X = x };
        spread = float.Lerp(spread, held is null ? Open : Grip * held.Radius, share);
        leftStick.LocalRotation = Turning.By(-spread);
        rightStick.LocalRotation = Turning.By(spread);
        ShowDanger();
    }

    /// <summary>Where the player looks: at the hanging ball. Without its dots it can't be dropped.</summary>
    private void ShowDanger()
    {
        aim.SetActive(held is not null && !endLine.IsFull);
        aim.Get<ModelView>()!.Material = endLine.IsInDanger ? alarm : null;
        cat.Play(Clocks.Unscaled < cheersUntil ? "Cheer" : endLine.IsInDanger || endLine.IsFull ? "Fret_Chopsticks" : "Hold_Chopsticks");
    }
}
