using System.Security.Cryptography;
using System.Text;

namespace LadleLane.Game;

/// <summary>What a guest is known by. It outlives the data folder, so that a lost restaurant can be fetched back.</summary>
public static class DeviceId
{
    private const string MachineId = "/etc/machine-id", Key = "device_id";

    public static string Value => ProjectConfig.Instance.deviceId is { Length: > 0 } set ? set : OfThisMachine() ?? MadeUp();

    /// <summary>Mixed with the game's name and the user's, so that the machine's own id is given to nobody.</summary>
    private static string? OfThisMachine()
    {
        if (!File.Exists(MachineId) || File.ReadAllText(MachineId).Trim() is not { Length: 32 } machine) return null;
        var purpose = Encoding.UTF8.GetBytes($"{GameInfo.Title}/{Environment.UserName}");
        var mixed = HMACSHA256.HashData(Encoding.UTF8.GetBytes(machine), purpose);
        return Convert.ToHexStringLower(mixed)[..32];
    }

    private static string MadeUp()
    {
        if (Crypto.GetString(Key) is { Length: > 0 } known) return known;
        Crypto.SetString(Key, RandomNumberGenerator.GetHexString(32, lowercase: true));
        Crypto.Save();
        return Crypto.GetString(Key);
    }
}
