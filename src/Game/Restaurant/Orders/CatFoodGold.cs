namespace LadleLane.Game;

/// <summary>The heap of coins that a happy guest leaves at its seat. One belongs to each seat and is used again and again.</summary>
public sealed class CatFoodGold : MapButton
{
    public const int TipTutorial = 25000;

    private const float Outwards = 0.38f;

    private static readonly List<CatFoodGold> lying = [];

    /// <summary>Every heap on the street that nobody has taken yet.</summary>
    public static IReadOnlyList<CatFoodGold> Lying => lying;

    [FreshStart]
    public static void Reset() => lying.Clear();

    public PriceTag? text;
    public double gold;
    public TableArea? ParentTableArea;

    private bool isWaitingForFreeView;

    public static bool IsTutorialPlaying =>
        TutorialProcessor.IsPlaying && TutorialProcessor.CurrSequenceInfo?.TutorialInfoId == TipTutorial;

    public TableArea? GetParentTableArea() => ParentTableArea;

    public void SetParentTableArea(TableArea parent) => ParentTableArea = parent;

    public void SetGold(double dropGold) => gold = dropGold;

    public void ShowGold()
    {
        if (text is not null) text.Text = TextUtil.ToCurrencyString(gold);
        Show(true);
    }

    public void Show(bool show)
    {
        if (show) Appear();
        else Settle();
    }

    /// <summary>Grants what lies there, once.</summary>
    public void Collect()
    {
        if (!Object.ActiveSelf) return;
        if (gold > 0) Grant();
        if (IsTutorialWaiting)
        {
            G.Msg.Publish(new OnCustomerSequenceComplete());
            FlyToCounter();
        }
        gold = 0;
        Object.SetActive(false);
        lying.Remove(this);
    }

    /// <summary>One at a time: the sleep screen can stand for a night of tips.</summary>
    public async Task CanPlayTutorialCheck()
    {
        if (isWaitingForFreeView) return;
        isWaitingForFreeView = true;
        await Wait.Until(() => !Popups.IsAnyVisible, Alive);
        isWaitingForFreeView = false;
        if (!TutorialUtil.CanPlayTutorial(TipTutorial, true).playable) return;
        if (Object.Get<TutorialObjectPath>() is null) Object.AddBehaviour(new TutorialObjectPath { path = "tip_coin" });
        TutorialProcessor.StartTutorials(TipTutorial).Forget();
    }

    /// <summary>Before the tutorial has told about tips, nobody can take them.</summary>
    protected override bool CanTap() => TutorialUtil.HasClearedTutorial(TipTutorial) || IsTutorialPlaying;

    protected override Task OnTap()
    {
        Collect();
        return Task.CompletedTask;
    }

    /// <summary>Only for its coins: the next sentence is to be read, and one more tip would end that too.</summary>
    private bool IsTutorialWaiting => TutorialProcessor.IsPlaying && Object.Get<TutorialObjectPath>() is { } mark
        && TutorialProcessor.CurrSequenceInfo?.ObjectPath == mark.path;

    private void Appear()
    {
        Object.SetParent(Scenes.Current);
        Object.TurnToViewer();
        MoveTagOutwards();
        Object.SetActive(true);
        if (!lying.Contains(this)) lying.Add(this);
        CanPlayTutorialCheck().Forget();
    }

    /// <summary>In the middle of the table the tags of neighbours would lie on each other.</summary>
    private void MoveTagOutwards()
    {
        if (text is null || ParentTableArea?.Object.Parent is not { } table) return;
        var aside = Object.ToLocal(table.Position).X < 0 ? Outwards : -Outwards;
        text.Object.LocalPosition = text.Object.LocalPosition with { X = aside };
        if (Object.Get<BoxCollider>() is { } reach) reach.Center = reach.Center with { X = aside };
    }

    /// <summary>The next guest's dish needs the place: what lies there is gone, unless somebody collects it for the player.</summary>
    private void Settle()
    {
        if (UserData.Inventory.GetItemCount("auto_tip") < 1) gold = 0;
        Collect();
    }

    private void Grant()
    {
        RewardTransactor.Transact(
            new RewardData(LogData.ItemId.gold, gold, 0),
            new LogData(LogData.Category.CUSTOMER, LogData.SubCategory.CUSTOMER_TIP));
        Deeds.Report(MissionType.ClaimTip);
        FlyToCounter();
        SoundController.PlaySfx(eSFX.SFX_TipGold, true);
    }

    private void FlyToCounter()
    {
        if (!Popups.IsAnyVisible)
            EffectController.ShowEffect(EffectItemType.GOLD, gold, Object, EffectCameraType.WORLD_TO_SCREENPOINT).Forget();
    }
}
