namespace LadleLane.Game;

/// <summary>Stand in until buildings have screens.</summary>
public static class TableInfoPopup
{
    public static Task Show(int id) => Task.CompletedTask;
}

public static class TableCraftingPopup
{
    public static Task Show(SceneObject target, int id) => Task.CompletedTask;
}

public static class CookingInfoPopup
{
    public static Task Show(int id, TabType tab) => Task.CompletedTask;
}

public static class CookingCraftingPopup
{
    public static Task Show(SceneObject target, int id) => Task.CompletedTask;
}

public static class NewCustomerPopup
{
    public static Task Show() => Task.CompletedTask;
}

public enum TabType { None, Level, Deco }
