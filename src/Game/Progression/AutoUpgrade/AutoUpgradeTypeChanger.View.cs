namespace LadleLane.Game;

public sealed partial class AutoUpgradeTypeChanger
{
    private static readonly Vector2 frontSlot = new(-6, -6), backSlot = new(-42, -70);

    private readonly Picture goTip = new("goTip", "pointer") { Anchor = Anchor.BottomRight, Size = new Vector2(110), Offset = new Vector2(0, 62) };
    private AutoUpgradeHelperButton _tableAutoUpgradeHelperButton = null!, _cookAutoUpgradeHelperButton = null!;

    private AutoUpgradeHelperButton ButtonOf(AutoUpgradeType type) => type == AutoUpgradeType.TABLE ? _tableAutoUpgradeHelperButton : _cookAutoUpgradeHelperButton;

    private void Build()
    {
        _tableAutoUpgradeHelperButton = Add("_tableAutoUpgradeHelperButton", AutoUpgradeType.TABLE, backSlot);
        _cookAutoUpgradeHelperButton = Add("_cookAutoUpgradeHelperButton", AutoUpgradeType.COOK, frontSlot);
        var goChangeBtn = Object.Add(new RoundButton("goChangeBtn", "refresh", Tone.Of("FFF6E6"), 84) { Anchor = Anchor.BottomLeft, Offset = new Vector2(0, -10) });
        goChangeBtn.Clicked += OnChange;
        Object.Add(goTip).AddBehaviour(new Tapping());
        goTip.SetActive(false);
    }

    private AutoUpgradeHelperButton Add(string name, AutoUpgradeType type, Vector2 slot)
    {
        var button = Object.Add(new AutoUpgradeHelperButton(name, type, () => _autoUpgradeType) { Anchor = Anchor.BottomRight, Offset = slot });
        button.OnUpgrade += CancelShow;
        return button;
    }

    /// <summary>Both step aside, the chosen one comes before the other, and each takes its new place.</summary>
    private async Task PartAndMeet()
    {
        Move(Back, Back.Offset + new Vector2(45, -35));
        Move(Front, Front.Offset + new Vector2(-45, 30));
        await Wait.Unscaled(changeSec);
        await Wait.Frames();
        Front.SetSiblingIndex(1);
        Move(Front, frontSlot);
        Move(Back, backSlot);
    }

    private void Move(Widget button, Vector2 to) => button.TweenOffset(to, changeSec).Ease(Ease.Linear).Unscaled();

    private sealed class Tapping : Behaviour
    {
        protected override void Update() => Object.LocalScale = new Vector3(1 - 0.14f * MathF.Abs(MathF.Sin((float)(Clocks.Real * 4 % Math.Tau))));
    }
}
