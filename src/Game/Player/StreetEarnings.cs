namespace LadleLane.Game;

/// <summary>
/// A lesson that is broken off begins anew, so nothing that is done in it is saved before it ends. But the street earns on,
/// perhaps for a whole night: that is added to the parts as they were saved last.
/// </summary>
public static class StreetEarnings
{
    /// <summary>For what the part itself has already. While everything is saved there is nothing to do.</summary>
    public static void Keep<TPart>(this TPart part, Action<TPart> earning) where TPart : UserBase, new()
    {
        if (!GameEtcController.blockSave) return;
        part.SavedLast ??= ReadSaved(part);
        if (part.SavedLast is TPart saved) earning(saved);
    }

    private static TPart? ReadSaved<TPart>(TPart part) where TPart : UserBase, new()
    {
        var saved = new TPart();
        if (ServerEncryptController.Saves.Load(part.keyName, part.fileName, saved.Read) is not { } putInPlace) return null;
        putInPlace();
        return saved;
    }
}
