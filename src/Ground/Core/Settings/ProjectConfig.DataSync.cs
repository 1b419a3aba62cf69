using System.ComponentModel;
using System.Diagnostics;

namespace LadleLane.Game;

public sealed partial class ProjectConfig
{
    /// <summary>
    /// Runs the developer's own script beside the game's files, if there is one. True when it was started, which only a developer build
    /// does.
    /// </summary>
    public static bool DataSync() => PlatformUtil.IsDev && StartSyncScript() is not null;

    /// <summary>None when there is no script, or it can't be run.</summary>
    internal static Process? StartSyncScript()
    {
        var script = Path.Combine(Path.GetDirectoryName(Path.GetFullPath(Assets.Root)) ?? "", "Shell", "datasync.sh");
        if (!File.Exists(script)) return null;
        try
        {
            return Process.Start(new ProcessStartInfo(script)
            {
                UseShellExecute = false,
                RedirectStandardOutput = true,
                CreateNoWindow = true,
            });
        }
        catch (Exception failed) when (failed is Win32Exception or IOException)
        {
            CDebug.LogException(failed);
            return null;
        }
    }
}
