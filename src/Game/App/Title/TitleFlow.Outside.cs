namespace LadleLane.Game;

/// <summary>What the start has to do with the world outside the game: who plays, and who has sent them.</summary>
public sealed partial class TitleFlow
{
    private bool _initializedSet3rdSDK;

    /// <summary>Before the clock is set, after it, and once there is an account.</summary>
    public enum InitStep { First, Middle, Last }

    /// <summary>For hosts that can be opened by a link: one that a friend has sent says who that was.</summary>
    public static void OnDynamicLink(string link)
    {
        if (DecodeQueryParameters(new Uri(link)).TryGetValue("invitedby", out var friend)) GameEtcController.inviteUserId = friend;
    }

    /// <summary>As they stand in the address, escapes included. What is named more than once is joined with commas.</summary>
    public static Dictionary<string, string> DecodeQueryParameters(Uri uri)
    {
        ArgumentNullException.ThrowIfNull(uri);
        return uri.Query.TrimStart('?').Split(['&', ';'], StringSplitOptions.RemoveEmptyEntries)
            .Select(piece => piece.Split('=', StringSplitOptions.RemoveEmptyEntries))
            .Where(parts => parts.Length > 0)
            .GroupBy(parts => parts[0], parts => string.Join('=', parts.Skip(1)))
            .ToDictionary(group => group.Key, group => string.Join(',', group));
    }

    private async Task _initOther(InitStep step)
    {
        try
        {
            await NetworkManager.CheckNetwork();
            if (step != InitStep.Middle) Set3rdSDKUserID(step);
        }
        catch (Exception failed)
        {
            throw new InvalidOperationException($"TitleFlow._initOther : Fail to InitStep {step}", failed);
        }
    }

    /// <summary>So that a crash report says whose game it was, as early as that is known.</summary>
    private void Set3rdSDKUserID(InitStep step)
    {
        var id = step == InitStep.Last ? AccountUtil.AccountId : Crypto.GetString("LAST_LOGIN_GAMER_ID");
        if (_initializedSet3rdSDK || string.IsNullOrWhiteSpace(id)) return;
        (CrashReport.Player, _initializedSet3rdSDK) = (id, true);
    }
}
