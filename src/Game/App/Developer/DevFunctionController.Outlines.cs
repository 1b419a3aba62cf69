namespace LadleLane.Game;

/// <summary>For trying out the line around things. All values run from 0 to 1.</summary>
public sealed partial class DevFunctionController
{
    public static void ChangeAllMaterialOutLine(float value)
    {
        foreach (var view in Scenes.All<ModelView>()) view.OutlineWidth = value;
    }

    /// <summary>Of the cats alone.</summary>
    public static void ChangeAllObjectMaterialOutLine(float value)
    {
        foreach (var view in Scenes.All<Cat>().SelectMany(cat => cat.Object.GetAll<ModelView>())) view.OutlineWidth = value;
    }

    public static void ChangeAllMaterialNoise(float value)
    {
        foreach (var view in Scenes.All<ModelView>()) view.NoisyOutlineIntensity = value;
    }
}
