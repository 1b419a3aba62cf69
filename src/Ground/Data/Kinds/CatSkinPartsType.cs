namespace LadleLane.Game;

/// <summary>Which part of a cat's looks a shape changes.</summary>
public enum CatSkinPartsType
{
    None = -1,

    /// <summary>A coat on the base model.</summary>
    Skin = 0,
    Head = 1,
    Accessory = 2,

    /// <summary>A whole model that replaces the base model.</summary>
    Template = 3,
}
