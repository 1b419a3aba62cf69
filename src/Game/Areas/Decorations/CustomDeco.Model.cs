namespace LadleLane.Game;

/// <summary>What stands in the place. Models are made at once, so an older choice can never arrive after a newer one.</summary>
public sealed partial class CustomDeco
{
    private const float BounceTime = 0.35f;

    public SceneObject? Model => holder.Children is [var model, ..] ? model : null;

    /// <summary>Guests that were enjoying it go home, and no others are sent to it.</summary>
    public static void Release(SceneObject? model)
    {
        if (model is null or { IsDestroyed: true }) return;
        model.Get<CustomDecoObjectBase>()?.SetBaseActive(false);
        model.Destroy();
    }

    public void Refresh()
    {
        outline.SetActive(false);
        corners.SetActive(IsEmptyDeco);
        DestroyPrevObject();
        if (footprint.Enabled) OpenGround();
        Equip();
    }

    /// <summary>Tries a decoration out here; the record changes only when the player confirms.</summary>
    public void ShowPrevTemplate(SceneObject preview)
    {
        CustomDecoController.Instance?.CurrentSlot = uniqFieldId;
        preview.Get<CustomDecoObjectBase>()?.SetBaseActive(false);
        preview.PutInto(holder);
        Bounce();
    }

    /// <summary>Its own model comes back from being tried out elsewhere.</summary>
    public void TakeBack(SceneObject model)
    {
        model.PutInto(holder);
        model.Get<CustomDecoObjectBase>()?.SetBaseActive(true);
    }

    public void DestroyPrevObject()
    {
        foreach (var model in holder.Children.Reverse().ToArray()) Release(model);
    }

    /// <summary>A record of a decoration that the game no longer has is dropped, or the place would be taken for good.</summary>
    private void Equip()
    {
        if (UserCustomDecoData is not { } record) return;
        if (DecoUtil.GetDecoData(record.decoId) is not { } row)
        {
            UserData.CustomDeco.Remove(uniqFieldId);
            return;
        }
        var model = Props.Make(DecoUtil.ShapeOf(row).AtypeShapeResourceName, holder);
        model.Get<CustomDecoObjectBase>()?.SetBaseActive(true);
        if (model.GetBelow<BoxCollider>() is { } box) CloseGround(box);
    }

    private void CloseGround(BoxCollider box)
    {
        footprint.Size = new Vector2(box.Size.X, box.Size.Z);
        footprint.Enabled = true;
        G.Msg.Publish(new GlobalMsg.OnBoundsRescan(new Bounds(Object.Position, box.Size / 2)));
    }

    private void OpenGround()
    {
        footprint.Enabled = false;
        MapAreaController.Instance?.Scan().Forget();
    }

    private void Bounce()
    {
        Tween.Kill(holder);
        Tween.Value(holder, 0.7f, 1, BounceTime, size => holder.LocalScale = new Vector3(size)).Ease(Ease.OutBack).Unscaled();
    }
}
