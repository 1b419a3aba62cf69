namespace LadleLane.Game;

/// <summary>How many decorations the player has, and how much room there is for more. The painter and the board both tell it.</summary>
public static class DecoCounts
{
    /// <param name="stress">Writes the player's own two figures.</param>
    public static string Describe(Func<int, object> stress)
    {
        var places = CustomDecoController.Instance;
        return string.Join('\n',
            TextUtil.Format("cdeco_guide_have", stress(Owned())),
            TextUtil.Format("cdeco_guide_install", stress(UserData.CustomDeco.GetAll().Count)),
            Free("cdeco_guide_empty_small", places?.GetCustomDecoListByType(CustomDecoAreaType.type1x1)),
            Free("cdeco_guide_empty_medium", places?.GetCustomDecoListByType(CustomDecoAreaType.type2x2)),
            Free("cdeco_guide_empty_large", places?.GetCustomDecoListByType(CustomDecoAreaType.type3x3)),
            Free("cdeco_guide_empty_special", places?.GetCustomDecoSpecialType()));
    }

    private static int Owned() => DecoUtil.GetHaveDecos().Sum(have => have.Item.itemCount);

    private static string Free(string textId, List<CustomDeco>? slots) =>
        TextUtil.Format(textId, slots?.Count(slot => slot.IsEmptyDeco && slot.IsRunning) ?? 0);
}
