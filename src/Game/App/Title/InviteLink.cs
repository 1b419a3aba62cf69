namespace LadleLane.Game;

/// <summary>A link that a friend has sent: it remembers who that was.</summary>
public static class InviteLink
{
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
}
