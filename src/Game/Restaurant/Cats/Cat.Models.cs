namespace LadleLane.Game;

/// <summary>Puts models and what hangs on them onto the cat, and takes them off.</summary>
public sealed partial class Cat
{
    private CatShapeInfo? wornHead;
    private CatShapeInfo? wornAccessory;

    /// <summary>Whatever the old body held, wore or was doing moves over to the new one.</summary>
    public Task ChangeModelSkin(string address)
    {
        if (skinTemplateName == address) return Task.CompletedTask;
        var (old, doing) = (skinTemplate, anim?.State);
        var (right, left, extra) = (rHandsTransform, lHandsTransform, eHandsTransform);
        skinTemplate = Props.Make(address, Object);
        skinTemplateName = address;
        FindBones();
        ChangePaws(right, rHandsTransform);
        ChangePaws(left, lHandsTransform);
        ChangePaws(extra, eHandsTransform);
        old?.Destroy();
        DressAgain();
        if (!string.IsNullOrEmpty(doing)) anim?.Play(doing, 0);
        if (CatSkinUtil.GetShapeInfoWithAssetName(address) is { } shape && loadingPivot is not null)
            loadingPivot.LocalPosition = loadingPivot.LocalPosition with { Y = shape.UiPivotPos };
        return Task.CompletedTask;
    }

    public void ChangeHead(CatShapeInfo shape)
    {
        UnEquipHead();
        headSceneObject = Props.Make(shape.AssetName, headTransform ?? Object);
        wornHead = shape;
    }

    public void UnEquipHead()
    {
        headSceneObject?.Destroy();
        (headSceneObject, wornHead) = (null, null);
    }

    public Task ChangeAccessory(CatShapeInfo shape)
    {
        if (accessoryTemplateName == shape.AssetName) return Task.CompletedTask;
        if (string.IsNullOrWhiteSpace(shape.Position)) return Refuse("악세사리 파츠인데 포지션이 비어있습니다.");
        var bone = Bone + shape.Position;
        if (_allBones.FindLast(node => node.Name == bone) is not { } place) return Refuse($"해당 고양이에는 {bone} 본 (Bone) 이 없습니다.");
        UnEquipAccessory();
        accessoryTemplate = Props.Make(shape.AssetName, place);
        accessoryTemplateName = shape.AssetName;
        wornAccessory = shape;
        return Task.CompletedTask;
    }

    public void UnEquipAccessory()
    {
        accessoryTemplate?.Destroy();
        accessoryTemplate = null;
        accessoryTemplateName = "";
        wornAccessory = null;
    }

    /// <summary>A failure reaches only the caller that awaits the change; the other looks are put on all the same.</summary>
    private static Task Refuse(string why) => Task.FromException(new InvalidOperationException(why));

    private void FindBones()
    {
        _allBones = [.. skinTemplate!.Below()];
        headTransform = BoneNamed("Head");
        rHandsTransform = BoneNamed("Prop1");
        lHandsTransform = BoneNamed("Prop2");
        eHandsTransform = BoneNamed("Prop3");
        Skin = Expect("Cat_Edit", skinTemplate.Find("Cat_Edit")?.Get<ModelView>());
        shadow = Expect("Shadow", skinTemplate.Find("Shadow"));
        anim = Expect("Animator", skinTemplate.Get<Animator>());
    }

    private SceneObject? BoneNamed(string name) => Expect(Bone + name, _allBones.FindLast(node => node.Name == Bone + name));

    private T? Expect<T>(string name, T? part) where T : class
    {
        if (part is null) Log.Once(LogLevel.Error, $"{skinTemplateName} has no '{name}'");
        return part;
    }

    /// <summary>Hat and accessory hung on the old body's bones.</summary>
    private void DressAgain()
    {
        if (wornHead is { } hat) ChangeHead(hat);
        if (wornAccessory is not { } accessory) return;
        UnEquipAccessory();
        ChangeAccessory(accessory).Forget();
    }

    private void ChangePaws(SceneObject? from, SceneObject? to)
    {
        foreach (var thing in from?.Children.ToArray() ?? [])
            if (thing.Get<CatFood>() is not null) thing.PutInto(to ?? Object);
    }
}
