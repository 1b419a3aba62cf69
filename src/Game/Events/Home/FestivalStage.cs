namespace LadleLane.Game;

/// <summary>Before a festival's scenery its host dances beside the last present of the pass.</summary>
public sealed class FestivalStage
{
    /// <summary>Two jumps. After them the clip rests.</summary>
    private const float CheerSeconds = 1.6f;

    private readonly Festival festival;
    private readonly Animator host;
    private readonly Picture crown = new("crown") { Anchor = Anchor.Bottom, Size = new Vector2(300), Offset = new Vector2(130, -10) };
    private readonly Panel crownSign;
    private readonly Label crownLevel = new("crownLevel") { LetterSize = 30, Colour = Tone.White };
    private CancellationTokenSource? cheering;

    public FestivalStage(Festival festival, FestivalBanner banner)
    {
        this.festival = festival;
        crownSign = banner.Stage.Add(crown).Add(new Panel("sign", new PanelLook(festival.Theme.Accent, 24)));
        (crownSign.Anchor, crownSign.Offset, crownSign.Size, crownSign.Fit) = (Anchor.Bottom, new Vector2(0, 8), new Vector2(28, 4), true);
        var line = crownSign.Add(new Row("line") { Fit = true, Gap = 8 });
        line.Add(new Picture("gift", "gift") { Size = new Vector2(40) });
        line.Add(crownLevel);
        host = Props.Make(festival.Theme.Host, banner.Set).Get<Animator>()!;
        host.Object.LocalPosition = new Vector3(-0.78f, 0, 0);
        host.Unscaled = true;
        host.State = "Dance";
    }

    /// <summary>Without its sign the present, which is a coat on a cat, looks like one more guest.</summary>
    public void RefreshCrown()
    {
        if (festival.PassSteps is not [.., var last]) return;
        crown.Address = last.listDisplayReward[0].icon;
        crownLevel.SetCatText($"Lv.{last.Info!.CompleteValue}");
        crownSign.SetActive(!last.rewarded);
    }

    /// <summary>The host is glad of a new level, and dances on.</summary>
    public void Cheer() => CheerAndDance(Newest.Renew(ref cheering)).Forget();

    private async Task CheerAndDance(CancellationToken token)
    {
        host.Play("Cheer");
        await Wait.Unscaled(CheerSeconds, token);
        host.Play("Dance");
    }
}
