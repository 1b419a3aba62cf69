namespace LadleLane.Desktop;

/// <summary>Prints what was measured beside what we want to reach.</summary>
internal static class Figures
{
    public static void AtMost(string what, double figure, double most, string unit) =>
        Tell(what, figure, unit, $"at most {most}{Verdict(figure <= most)}");

    public static void AtLeast(string what, double figure, double least, string unit) =>
        Tell(what, figure, unit, $"at least {least}{Verdict(figure >= least)}");

    public static void Tell(string what, double figure, string unit, string aim = "") =>
        Console.WriteLine($"{what,-52}{figure,9:0.##} {unit,-7}{aim}".TrimEnd());

    public static string Verdict(bool reached) => reached ? "" : "   MISSED";
}
