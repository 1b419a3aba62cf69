namespace LadleLane.Game;

/// <summary>A set of colours for the street to try out: addresses of materials.</summary>
public sealed class DevTreeInfo
{
    public int id;
    public List<string> Materials = [];
    public string FloorMaterial = "";
}

/// <summary>Lets developers see the street in other colours. Without an id, chance chooses.</summary>
public sealed partial class MapAreaController
{
    public List<DevTreeInfo> devMaterialDatas = [];

    public void DevFloorChange(int? id = null)
    {
        if (ChooseColours(id) is { } colours) Paint("Paving", colours.FloorMaterial);
    }

    public void DevTreeChange(int? id = null)
    {
        if (ChooseColours(id)?.Materials.PickRandomEx() is { } material) Paint("Tree", material);
    }

    private DevTreeInfo? ChooseColours(int? id) =>
        PlatformUtil.IsDev ? devMaterialDatas.Where(colours => id is null || colours.id == id).PickRandomEx() : null;

    private void Paint(string name, string material)
    {
        var parts = levelAreas.SelectMany(level => level.Object.Below())
            .Where(part => part.Name.StartsWith(name, StringComparison.Ordinal));
        foreach (var view in parts.SelectMany(part => part.GetAll<ModelView>())) view.Material = Assets.Load<Material>(material);
    }
}
