namespace LadleLane.Game;

public abstract partial class CookingPlace
{
    private CancellationTokenSource? construction;

    protected abstract bool HasPlayedConstruction { get; }

    public void DestroyPrevObject()
    {
        foreach (var placeholder in craftObjectParentTrans.Children.ToArray()) placeholder.Destroy();
    }

    protected abstract string ModelOf(ShapeInfo shape);

    /// <summary>Nobody cooks or eats here until it stands.</summary>
    protected abstract Task Construct(CancellationToken token);

    protected abstract void ShowReady();

    /// <summary>Finds what it needs in a new model, while the old one is still there.</summary>
    protected abstract void TakeOver(SceneObject model);

    /// <summary>Plays a state and says how long it takes; one without a name, or that the model lacks, takes no time.</summary>
    protected float PlayState(string? state)
    {
        if (string.IsNullOrWhiteSpace(state) || animator.IsNull()) return 0;
        animator.Play(state);
        return AnimationUtil.GetAnimationLength(animator, state);
    }

    /// <summary>The newest look wins: one that is put on during the building of another begins the building anew.</summary>
    private async Task PutUp(string address)
    {
        construction?.Cancel();
        ChangeModel(address);
        if (HasPlayedConstruction) ShowReady();
        else await Construct((construction = CancellationTokenSource.CreateLinkedTokenSource(Alive)).Token);
    }

    private void ChangeModel(string address)
    {
        var old = CookObject;
        CookObject = Props.Make(address, craftObjectParentTrans);
        CookObject.SetLayerRecursively("Obj");
        animator = CookObject.GetBelow<Animator>();
        effectPosition = CookObject.Find("EFFECT");
        _lvUpPosition = effectPosition?.Find("LvUP_Position");
        if (_lvUpPosition is null) Log.Once(LogLevel.Error, $"{address} has no 'EFFECT/LvUP_Position'");
        TakeOver(CookObject);
        old?.Destroy();
    }
}
