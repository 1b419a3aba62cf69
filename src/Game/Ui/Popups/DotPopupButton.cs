namespace LadleLane.Game;

/// <summary>Opens a popup, once the tutorials have come that far, and shows a dot while something can be done there.</summary>
public abstract class DotPopupButton : PopupOpenButton
{
    private TutorialLockMainContents contents = null!;
    private RedDot redDot = null!;

    protected abstract bool HasSomething { get; }

    public void RefreshRedDot() => redDot.SetActive(contents.IsUnlockedContents && HasSomething);

    protected override void Awake()
    {
        contents = Object.AddOrGetComponent<TutorialLockMainContents>();
        redDot = Object.Children.OfType<RedDot>().First();
        base.Awake();
    }

    protected override void OnEnabled()
    {
        contents.OnChangedEvent += RefreshRedDot;
        UserData.Info.OnChangedGold += RefreshRedDot;
        UserData.Cat.OnChangedCat += RefreshRedDot;
        RefreshRedDot();
    }

    protected override void OnDisabled()
    {
        contents.OnChangedEvent -= RefreshRedDot;
        UserData.Info.OnChangedGold -= RefreshRedDot;
        UserData.Cat.OnChangedCat -= RefreshRedDot;
    }
}
