namespace LadleLane.Game;

/// <summary>A cat that neither walks nor works, and only wears things: in a wardrobe's mirror, or as a figure in the street.</summary>
public abstract class CatFigure : Behaviour
{
    protected const string Bone = "Bip002 ";

    public SceneObject? skinModel, headItem, accessoryItem;
    public SceneObject? headTransform, rHandsTransform, lHandsTransform, eHandsTransform;
    public string skinModelName = "", accessoryItemName = "";

    /// <summary>The body that coats are put on.</summary>
    public ModelView? Skin;

    private List<SceneObject> allBones = [];

    public void ChangeSkin(CatShapeInfo shape)
    {
        Skin ??= Object.FindBelow("Cat_Edit")?.Get<ModelView>();
        if (Assets.Load<Material>(shape.AssetName) is { } coat) Skin?.Material = coat;
    }

    public void ChangeHead(CatShapeInfo shape)
    {
        UnEquipHead();
        headTransform ??= BoneNamed("Head");
        headItem = Props.Make(shape.AssetName, headTransform ?? Object);
    }

    public void ChangeAccessory(CatShapeInfo shape)
    {
        if (accessoryItemName == shape.AssetName) return;
        if (string.IsNullOrWhiteSpace(shape.Position)) throw new InvalidOperationException("악세사리 파츠인데 포지션이 비어있습니다.");
        var bone = BoneNamed(shape.Position);
        if (bone is null && shape.Position != "Accessory")
            throw new InvalidOperationException($"해당 고양이에는 {Bone}{shape.Position} 본 (Bone) 이 없습니다.");
        UnEquipAccessory();
        accessoryItemName = shape.AssetName;
        if (bone is null) OnAccessoryLeftOff();
        else accessoryItem = Props.Make(shape.AssetName, bone);
    }

    public void UnEquipHead()
    {
        headItem?.Destroy();
        headItem = null;
    }

    public void UnEquipAccessory()
    {
        accessoryItem?.Destroy();
        accessoryItem = null;
        accessoryItemName = "";
    }

    public void UnEquip(CatSkinPartsType part)
    {
        if (part == CatSkinPartsType.Head) UnEquipHead();
        else if (part == CatSkinPartsType.Accessory) UnEquipAccessory();
        else if (part != CatSkinPartsType.Skin) throw new ArgumentOutOfRangeException(nameof(part), part, null);
    }

    /// <summary>What the old body wore goes with it.</summary>
    public void ChangeModelSkin(string address)
    {
        if (address == skinModelName) return;
        UnEquipHead();
        UnEquipAccessory();
        skinModel?.Destroy();
        skinModel = Props.Make(address, Object);
        skinModelName = address;
        allBones = [.. skinModel.Below()];
        headTransform = BoneNamed("Head");
        rHandsTransform = BoneNamed("Prop1");
        lHandsTransform = BoneNamed("Prop2");
        eHandsTransform = BoneNamed("Prop3");
        Skin = skinModel.Find("Cat_Edit")?.Get<ModelView>();
    }

    protected void WearItems(int hat, int accessory)
    {
        if (CatSkinUtil.GetShapeData(hat) is { } head) ChangeHead(head);
        else UnEquipHead();
        if (CatSkinUtil.GetShapeData(accessory) is { } thing) ChangeAccessory(thing);
        else UnEquipAccessory();
    }

    /// <summary>The accessory is of the kind that may lack its bone, and does.</summary>
    protected virtual void OnAccessoryLeftOff() { }

    private SceneObject? BoneNamed(string name)
    {
        if (allBones.Count == 0) allBones = [.. Object.Below()];
        return allBones.FindLast(node => node.Name == Bone + name);
    }
}
