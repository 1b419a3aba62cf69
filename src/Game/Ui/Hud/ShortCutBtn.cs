namespace LadleLane.Game;

/// <summary>A map that unfolds: one button for each visitor and game on the street, and a press sends the camera there.</summary>
public sealed class ShortCutBtn : Widget
{
    private const float FoldTime = 0.1f, GlideTime = 0.5f, LookEvery = 0.25f;

    private static readonly PanelLook ground = new(Tone.Of("FFFAF0"), 44) { Rim = 6, RimColour = Tone.Of("D9A87C"), Shadow = 12 };

    private readonly SideButton goMapBtn = new("goMapBtn", "hud_map") { Anchor = Anchor.BottomLeft };
    private readonly Panel goBgMask = new("goBgMask", ground) { Anchor = Anchor.Bottom, Offset = new Vector2(0, -170), Masks = true, MaskRadius = 44 };
    private readonly Grid rtLayoutGroup = new("places") { Anchor = Anchor.Top, Offset = new Vector2(0, 18), Columns = 2, Cell = new Vector2(116), Gap = new Vector2(14), Fit = true };
    private readonly List<(RoundButton Button, ShortCut Place, RedDot Dot)> listBtnInfo = [];
    private CancellationTokenSource? _followCTS;
    private bool isOpen;
    private int shown;

    public ShortCutBtn() : base("ShortCutBtn")
    {
        Size = new Vector2(282, 156);
        goBgMask.Add(rtLayoutGroup);
        Add(goBgMask);
        Add(goMapBtn).Clicked += OnClick;
        HudButtons.Fill(rtLayoutGroup, HudButtons.ShortCuts, (name, sign) => new RoundButton(name, sign, Tone.Of("F6E4C8"), 116));
        foreach (var button in rtLayoutGroup.Children.Cast<RoundButton>()) Note(button, button.Get<ShortCut>()!);
        goBgMask.SetActive(false);
        goMapBtn.SetActive(false);
        AddBehaviour(new Watch(this));
    }

    public void OnClick()
    {
        isOpen = !isOpen;
        RefreshSize();
    }

    private void Note(RoundButton button, ShortCut place)
    {
        listBtnInfo.Add((button, place, button.Add(new RedDot())));
        button.Clicked += () => GoTo(place.Target);
    }

    private void GoTo(SceneObject? target)
    {
        if (target.IsNull() || MainCameraController.Instance is not { } camera) return;
        _followCTS?.Cancel();
        _followCTS = new CancellationTokenSource();
        camera.CameraMoveInversePosition(target, GlideTime, _followCTS.Token).Forget();
    }

    /// <summary>Once there was something to find, the map stays.</summary>
    private void LookAround()
    {
        var (count, dots) = (0, 0);
        foreach (var (button, place, dot) in listBtnInfo)
        {
            var isThere = GameController.Initialize && place.IsThere;
            button.SetActive(isThere);
            dot.SetActive(isThere && place.HasRedDot);
            count += isThere ? 1 : 0;
            dots += dot.ActiveSelf ? 1 : 0;
        }
        goMapBtn.Dot.SetActive(dots > 0);
        if (count > 0) goMapBtn.SetActive(true);
        if (count != shown) RefreshSize();
        shown = count;
    }

    private void RefreshSize()
    {
        if (isOpen) goBgMask.SetActive(true);
        Tween.Kill(goBgMask);
        var height = isOpen ? rtLayoutGroup.Room.Y + 36 : 0;
        goBgMask.TweenSize(new Vector2(282, height), FoldTime).Ease(Ease.Linear).Unscaled().Done(() => goBgMask.SetActive(isOpen));
    }

    private sealed class Watch(ShortCutBtn map) : Behaviour
    {
        private double next;

        protected override void Update()
        {
            if (Clocks.Unscaled < next) return;
            next = Clocks.Unscaled + LookEvery;
            map.LookAround();
        }
    }
}
