namespace LadleLane.Game;

public sealed partial class ScriptedPlayer
{
    /// <summary>Gives the store the troubles that a real one has.</summary>
    private static void SetStore(string rest)
    {
        var store = (LocalStore)StorePurchaser.Instance.Store;
        switch (rest.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            case ["unreachable"]:
                store.IsReachable = false;
                break;
            case ["fails"]:
                store.Fails = true;
                break;
            case ["late", var seconds]:
                store.Delay = Number(seconds);
                break;
            case ["works"]:
                store.IsReachable = true;
                store.Fails = false;
                store.Delay = 0;
                break;
            default:
                throw new ScriptException("it takes unreachable, fails, late SECONDS or works");
        }
    }
}
