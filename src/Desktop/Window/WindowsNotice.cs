using System.Diagnostics;
using System.Runtime.InteropServices;

namespace LadleLane.Desktop;

/// <summary>A reminder beside Windows' clock. It hangs on an icon there, which is taken away again.</summary>
internal static class WindowsNotice
{
    private const uint Add = 0, Delete = 2, HasIcon = 0x02, HasTip = 0x04, HasInfo = 0x10;

    /// <summary>The number that the compiler gives a program's icon.</summary>
    private const nint ProgramIcon = 32512;

    private static readonly TimeSpan timeToRead = TimeSpan.FromSeconds(15);

    public static async Task Show(string title, string text)
    {
        var notice = new Notice
        {
            Size = Marshal.SizeOf<Notice>(),
            Window = Process.GetCurrentProcess().MainWindowHandle,
            Flags = HasIcon | HasTip | HasInfo,
            Icon = LoadIconW(GetModuleHandleW(0), ProgramIcon),
            Tip = GameInfo.Title,
            Title = title,
            Text = text,
        };
        Tell(Delete, notice);
        if (!Tell(Add, notice)) throw new InvalidOperationException("Windows has no place for it");
        await Task.Delay(timeToRead);
        Tell(Delete, notice);
    }

    private static bool Tell(uint what, Notice notice) => Shell_NotifyIconW(what, ref notice);

    [DllImport("shell32")]
    private static extern bool Shell_NotifyIconW(uint what, ref Notice notice);

    [DllImport("user32")]
    private static extern nint LoadIconW(nint program, nint name);

    [DllImport("kernel32")]
    private static extern nint GetModuleHandleW(nint name);

    /// <summary>Laid out as Windows wants it.</summary>
    [StructLayout(LayoutKind.Sequential, CharSet = CharSet.Unicode)]
    private struct Notice
    {
        public int Size;
        public nint Window;
        public uint Id, Flags, Message;
        public nint Icon;
        [MarshalAs(UnmanagedType.ByValTStr, SizeConst = 128)] public string Tip;
        public uint State, StateMask;
        [MarshalAs(UnmanagedType.ByValTStr, SizeConst = 256)] public string Text;
        public uint Version;
        [MarshalAs(UnmanagedType.ByValTStr, SizeConst = 64)] public string Title;
        public uint Look;
        public Guid Item;
        public nint LargeIcon;
    }
}
