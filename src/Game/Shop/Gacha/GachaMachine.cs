namespace LadleLane.Game;

/// <summary>The lucky drum on its stage. One cat turns it by running on top; the other one is in charge of the cheering.</summary>
internal sealed class GachaMachine : Widget
{
    public static readonly string[] Slots = ["LEFT", "MIDDLE", "RIGHT"];

    private const float SpringSeconds = 0.35f;

    private readonly SceneObject set;
    private readonly Animator drum, runner, barker;

    public GachaMachine() : base("machine")
    {
        Anchor = Anchor.Fill;
        var window = Add(new Showcase("window") { Anchor = Anchor.Fill, ViewHeight = 6.2f, Focus = new Vector3(0, 2.15f, 0) });
        set = Props.Make("Gacha_Machine", window.Set);
        drum = set.Get<Animator>()!;
        runner = set.FindBelow("Runner")!.Get<Animator>()!;
        barker = set.FindBelow("Barker")!.Get<Animator>()!;
    }

    public GachaBall Ball(string slot) => new(set.Find(slot)!, set.Find("Spout")!);

    public void Greet()
    {
        Play("Gacha_Idle", "Wave", "Greet");
        Spring(from: 0.92f);
    }

    /// <summary>It springs up on a card that has already arrived: a card on its way would need a costly photo of it.</summary>
    public void Arrive()
    {
        if (ActiveSelf) return;
        SetActive(true);
        Greet();
        Spring(from: 0.3f);
    }

    /// <summary>The runner walks, runs, is thrown off as the drum stops short, and lands on it again. The clip moves its spot.</summary>
    public async Task Spin(CancellationToken token)
    {
        SoundController.PlaySfx(eSFX.SFX_Gacha_Start, true);
        Play("Gacha_Spin", "Walk_Standard", "Look_Up");
        await Wait.Unscaled(1.1, token);
        runner.Play("Run_Standard");
        barker.Play("Dance");
        set.FindBelow("Dust")!.Get<Particles>()!.Play();
        await Wait.Unscaled(2.2, token);
        runner.Play("Cheer");
        barker.Play("Look_Up");
        await Wait.Unscaled(1.2, token);
        runner.Play("Dance");
    }

    public void Cheer()
    {
        runner.Play("Cheer");
        barker.Play("Cheer");
    }

    private void Spring(float from)
    {
        Tween.Kill(set);
        set.LocalScale = new Vector3(from);
        set.TweenScale(Vector3.One, SpringSeconds).Ease(Ease.OutBack).Unscaled();
    }

    private void Play(string ofDrum, string ofRunner, string ofBarker)
    {
        drum.Play(ofDrum);
        runner.Play(ofRunner);
        barker.Play(ofBarker);
    }
}
