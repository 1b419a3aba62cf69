namespace LadleLane.Game;

// Widgets that a screen builds together and fills later.

public sealed record FieldWithText(Label text);

public sealed record ProgressOwner(Picture fill, Label text);

/// <summary>Its fill keeps its round ends however short it is.</summary>
public sealed record ProgressOwnerWithSliced(Gauge fill, Label text);

public sealed record CommonScrollOwner(Func<Widget> cellTemplate, float cellSize, ScrollList scroller);

public sealed record NestedScrollOwner(Func<Widget> cellTemplate, float cellSize);

/// <summary>Where a list within a list was, since its cell is used for other rows meanwhile.</summary>
public sealed class NestedScrollCellData
{
    public float ScrollNormalizedPosition { get; set; }
}

public interface INestedScrollCellView
{
    void SetNestedScrollData(NestedScrollCellData data);
}
