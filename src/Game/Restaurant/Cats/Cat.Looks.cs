namespace LadleLane.Game;

/// <summary>Body, coat, hat and accessory.</summary>
public sealed partial class Cat
{
    private const string BaseModel = "Cat_Master";
    private const string Bone = "Bip002 ";

    public SceneObject? skinTemplate;
    public string? skinTemplateName;

    /// <summary>The body that coats are put on.</summary>
    public ModelView? Skin;
    public SceneObject? shadow;
    public SceneObject? headTransform;
    public SceneObject? headSceneObject;
    public SceneObject? accessoryTemplate;
    public string? accessoryTemplateName;
    public SceneObject? rHandsTransform;
    public SceneObject? lHandsTransform;
    public SceneObject? eHandsTransform;

    private List<SceneObject> _allBones = [];

    /// <summary>Binds this scene object to one of the player's cat records.</summary>
    public async Task SetCat(int idx)
    {
        ComponentSetting();
        catIdx = idx;
        var record = UserData.Cat.GetCatInfo(idx) ?? throw new InvalidOperationException($"The player has no cat {idx}");
        await DressOrStandIn(idx);
        isOwner = record.owner;
        Object.Name = $"CAT [IDX : {idx}] (CatType : {record.catType})";
        if (Enum.TryParse<CatCategory>(record.catType, ignoreCase: true, out var role)) catType = role;
        RefreshMoveSpeed();
    }

    public async Task SetSkin(int idx)
    {
        var record = UserData.Cat.GetCatInfo(idx)!;
        var body = ShapeOf(record.shape_id);
        if ((CatSkinPartsType)body.PartsType is not (CatSkinPartsType.Skin or CatSkinPartsType.Template))
            throw new InvalidOperationException($"Cat shape {body.Id} is no body");
        await ChangeEquip(body.Id);
        if (record.hat != 0) ChangeHead(ShapeOf(record.hat));
        else UnEquipHead();
        if (record.accessory != 0) ChangeAccessory(ShapeOf(record.accessory)).Forget();
        else UnEquipAccessory();
    }

    public Task ChangeEquip(int catShapeId)
    {
        var shape = ShapeOf(catShapeId);
        switch ((CatSkinPartsType)shape.PartsType)
        {
            case CatSkinPartsType.Skin:
                ChangeModelSkin(BaseModel);
                ChangeSkin(shape);
                return Task.CompletedTask;
            case CatSkinPartsType.Template:
                return ChangeModelSkin(shape.AssetName);
            case CatSkinPartsType.Head:
                ChangeHead(shape);
                return Task.CompletedTask;
            case CatSkinPartsType.Accessory:
                ChangeAccessory(shape).Forget();
                return Task.CompletedTask;
            default:
                throw new ArgumentOutOfRangeException(nameof(catShapeId), catShapeId, "This cat shape has no place on a cat");
        }
    }

    public Task UnEquip(CatSkinPartsType parsType)
    {
        switch (parsType)
        {
            case CatSkinPartsType.Accessory:
                UnEquipAccessory();
                return Task.CompletedTask;
            case CatSkinPartsType.Head:
                UnEquipHead();
                return Task.CompletedTask;
            case CatSkinPartsType.Skin:
                return ChangeModelSkin(BaseModel);
            default:
                throw new ArgumentOutOfRangeException(nameof(parsType), parsType, null);
        }
    }

    public void ChangeSkin(CatShapeInfo shape)
    {
        if (Skin is not null && Assets.Load<Material>(shape.AssetName) is { } coat) Skin.Material = coat;
    }

    /// <summary>A save may name a shape that the game no longer has: that must not cost the player the cat.</summary>
    private async Task DressOrStandIn(int idx)
    {
        try
        {
            await SetSkin(idx);
        }
        catch (InvalidOperationException failed)
        {
            Log.Once(LogLevel.Error, $"Cat {idx} comes in plain looks: {failed.Message}");
            UnEquipHead();
            UnEquipAccessory();
            await ChangeModelSkin(BaseModel);
        }
    }

    private static CatShapeInfo ShapeOf(int id) =>
        CatSkinUtil.GetShapeData(id) ?? throw new InvalidOperationException($"There is no cat shape {id}");
}
