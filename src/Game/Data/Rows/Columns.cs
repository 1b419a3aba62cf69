namespace LadleLane.Game;

/// <summary>Says what a column's value stands for, so that the data check can follow it.</summary>
[AttributeUsage(AttributeTargets.Property)]
public abstract class ColumnAttribute : Attribute;

/// <summary>Repeats the row's key.</summary>
public sealed class KeyAttribute : ColumnAttribute;

/// <summary>The key of a row of another table.</summary>
public sealed class RowOfAttribute(TableID table) : ColumnAttribute
{
    public TableID Table => table;
}

/// <summary>An item of AllItemInfo.</summary>
public sealed class ItemIdAttribute : ColumnAttribute;

/// <summary>A text of Localize.</summary>
public sealed class TextIdAttribute : ColumnAttribute;

/// <summary>A bonus that the game's rules know.</summary>
public sealed class AbilityIdAttribute : ColumnAttribute;

public sealed class PictureAttribute : ColumnAttribute;

/// <summary>An object that can be put into the world.</summary>
public sealed class TemplateAttribute : ColumnAttribute;

public sealed class ClipAttribute : ColumnAttribute;

public sealed class SoundAttribute : ColumnAttribute;

/// <summary>A font and the material to draw it with.</summary>
public sealed class FontsAttribute : ColumnAttribute;
