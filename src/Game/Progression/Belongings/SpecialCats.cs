namespace LadleLane.Game;

/// <summary>A figure in the street that wears what the owner cat wears.</summary>
public abstract class SpecialCat : CatFigure
{
    private const int OwnerIdx = 0, HandOverFrames = 3;
    private const float RetryAfter = 5;

    private CancellationTokenSource? _cts;

    protected virtual bool KeepsItsOutfit => false;

    public void UpdateSkin() => SetSkin(OwnerIdx).Forget();

    /// <summary>The newest call wins.</summary>
    public async Task SetSkin(int idx)
    {
        while (!GameController.Initialize) await Wait.Unscaled(1, Alive);
        if (KeepsItsOutfit) return;
        var earlier = _cts;
        _cts = CancellationTokenSource.CreateLinkedTokenSource(Alive);
        if (earlier is not null)
        {
            earlier.Cancel();
            earlier.Dispose();
            await Wait.Frames(HandOverFrames, _cts.Token);
        }
        Dress(UserData.Cat.GetCatInfo(idx)!);
    }

    protected override void OnEnabled()
    {
        UpdateSkin();
        UserData.Cat.OnChangedOwnerCat += UpdateSkin;
    }

    protected override void OnDisabled() => UserData.Cat.OnChangedOwnerCat -= UpdateSkin;

    protected override void OnAccessoryLeftOff() => RetryLater(_cts?.Token ?? Alive).Forget();

    /// <summary>A whole body is not for a figure: it has a pose and a tool of its own.</summary>
    private void Dress(UCatData record)
    {
        if (CatSkinUtil.GetShapeData(record.shape_id) is not { } body) return;
        if (body.PartsType == (int)CatSkinPartsType.Skin) ChangeSkin(body);
        else if (body.PartsType != (int)CatSkinPartsType.Template) throw new InvalidOperationException($"Cat shape {body.Id} is no body");
        WearItems(record.hat, record.accessory);
    }

    private async Task RetryLater(CancellationToken token)
    {
        await Wait.Unscaled(RetryAfter, token);
        UpdateSkin();
    }
}

/// <summary>Once the fishing goes on by itself, it has no time to change.</summary>
public sealed class Cat_Angler : SpecialCat
{
    protected override bool KeepsItsOutfit => UserData.Inventory.GetItemCount("auto_fishing") >= 1;
}

public sealed class Cat_SharpShooter : SpecialCat;
