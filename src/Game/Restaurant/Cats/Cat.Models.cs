namespace LadleLane.Game;

/// <summary>Puts models and what hangs on them onto the cat, and takes them off.</summary>
public sealed partial class Cat
{
    /// <summary>Whatever the old body held or wore moves over to the new one.</summary>
    public Task ChangeModelSkin(string address)
    {
        if (skinTemplateName == address) return Task.CompletedTask;
        var old = skinTemplate;
        var held = HeldThings().ToList();
        skinTemplate = Props.Make(address, Object);
        skinTemplateName = address;
        FindBones();
        foreach (var (thing, hand) in held) thing.PutInto(hand() ?? Object);
        old?.Destroy();
        DressAgain();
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
        if (string.IsNullOrWhiteSpace(shape.Position)) throw new InvalidOperationException("악세사리 파츠인데 포지션이 비어있습니다.");
        var bone = Bone + shape.Position;
        var place = _allBones.FindLast(node => node.Name == bone)
            ?? throw new InvalidOperationException($"해당 고양이에는 {bone} 본 (Bone) 이 없습니다.");
        UnEquipAccessory();
        accessoryTemplate = Props.Make(shape.AssetName, place);
        (accessoryTemplateName, wornAccessory) = (shape.AssetName, shape);
        return Task.CompletedTask;
    }

    public void UnEquipAccessory()
    {
        accessoryTemplate?.Destroy();
        (accessoryTemplate, accessoryTemplateName, wornAccessory) = (null, "", null);
    }

    private CatShapeInfo? wornHead;
    private CatShapeInfo? wornAccessory;

    private void FindBones()
    {
        _allBones = [.. skinTemplate!.Below()];
        headTransform = BoneNamed("Head");
        rHandsTransform = BoneNamed("Prop1");
        lHandsTransform = BoneNamed("Prop2");
        eHandsTransform = BoneNamed("Prop3");
        Skin = skinTemplate.Find("Cat_Edit")?.Get<ModelView>();
        shadow = skinTemplate.Find("Shadow");
        anim = skinTemplate.Get<Animator>();
        shownState = CatState.EMPTY;
    }

    private SceneObject? BoneNamed(string name) => _allBones.FindLast(node => node.Name == Bone + name);

    /// <summary>Hat and accessory hung on the old body's bones.</summary>
    private void DressAgain()
    {
        if (wornHead is { } hat) ChangeHead(hat);
        if (wornAccessory is not { } accessory) return;
        UnEquipAccessory();
        ChangeAccessory(accessory).Forget();
    }

    private IEnumerable<(SceneObject Thing, Func<SceneObject?> Hand)> HeldThings() =>
        [.. ThingsIn(rHandsTransform, () => rHandsTransform), .. ThingsIn(lHandsTransform, () => lHandsTransform),
            .. ThingsIn(eHandsTransform, () => eHandsTransform)];

    private static IEnumerable<(SceneObject, Func<SceneObject?>)> ThingsIn(SceneObject? paw, Func<SceneObject?> hand) =>
        paw is null ? [] : paw.Children.Select(thing => (thing, hand)).ToArray();
}
