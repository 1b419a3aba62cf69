namespace LadleLane.Game;

/// <summary>What the files call a column whose name is not simply the field's in small letters.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ColumnAttribute(string name) : Attribute
{
    public string Name => name;
}

/// <summary>A number that may be written as null and is 0 then.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class OptionalAttribute : Attribute;

/// <summary>Says what a column's value stands for, so that the data check can follow it.</summary>
[AttributeUsage(AttributeTargets.Field)]
public abstract class MeaningAttribute : Attribute;

/// <summary>Repeats the row's key.</summary>
public sealed class KeyAttribute : MeaningAttribute;

/// <summary>The key of a row of another table.</summary>
public sealed class RowOfAttribute(TableID table) : MeaningAttribute
{
    public TableID Table => table;
}

/// <summary>An item of AllItemInfo.</summary>
public sealed class ItemIdAttribute : MeaningAttribute;

/// <summary>A text of Localize.</summary>
public sealed class TextIdAttribute : MeaningAttribute;

/// <summary>A bonus that the game's rules know.</summary>
public sealed class AbilityIdAttribute : MeaningAttribute;

public sealed class PictureAttribute : MeaningAttribute;

/// <summary>An object that can be put into the world.</summary>
public sealed class TemplateAttribute : MeaningAttribute;

public sealed class ClipAttribute : MeaningAttribute;

public sealed class SoundAttribute : MeaningAttribute;

/// <summary>A font and the material to draw it with.</summary>
public sealed class FontsAttribute : MeaningAttribute;
