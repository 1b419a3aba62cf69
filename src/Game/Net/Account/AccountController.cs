namespace LadleLane.Game;

/// <summary>Finds out who the player is, by each way of signing in.</summary>
public static class AccountController
{
    /// <summary>None or empty when that way leads nowhere.</summary>
    public static async Task<string?> GetPlatformUserId(AccountPlatformType loginType) => loginType switch
    {
        AccountPlatformType.GUEST => DeviceId.Value,
        AccountPlatformType.AOS => await GpgsLogin() ? GetTokens() : null,
        AccountPlatformType.iOS => "",
        _ => throw new ArgumentOutOfRangeException(nameof(loginType), loginType, null),
    };

    public static async Task<bool> GpgsLogin() => GetTokens() is not null || await PlatformServices.GameService.SignIn();

    public static string? GetTokens() => PlatformServices.GameService.PlayerId;
}
