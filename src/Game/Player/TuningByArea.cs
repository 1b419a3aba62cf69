using System.Globalization;

namespace LadleLane.Game;

/// <summary>Tuning that grows with the street: "3_150" holds for area level 3, "-1_50" for every level that is not listed.</summary>
public static class TuningByArea
{
    private const int Others = -1;
    private const string OthersMeaning = "-1은 정해진 기준들 이외들의 값.";

    private static readonly Dictionary<string, Dictionary<int, string>> dicDatabyStandard = [];

    extension(DefaultUtil)
    {
        /// <summary>Says what is wrong with a faulty entry, for whoever writes the table.</summary>
        public static int GetDefaultIntVaueByMapOpenLevel(string key)
        {
            if (!dicDatabyStandard.TryGetValue(key, out var values)) dicDatabyStandard[key] = values = ByLevel(key);
            int level = UserData.Info.AreaLevel;
            if (!values.ContainsKey(level)) level = Others;
            if (!values.TryGetValue(level, out var text)) throw Fault(key, $"의 -1에 해당하는 키가 없음. \n {OthersMeaning}");
            return int.TryParse(text, CultureInfo.InvariantCulture, out var value) ? value
                : throw Fault(key, $"의 {level}에 해당하는 값이 int형이 아님 ({text})" + (level == Others ? $" \n {OthersMeaning}" : ""));
        }
    }

    [FreshStart]
    public static void Reset() => dicDatabyStandard.Clear();

    private static Dictionary<int, string> ByLevel(string key)
    {
        if (!TableDataManager.dicDefaultInfo.TryGetValue(key, out var row)) throw Fault(key, " 없음");
        var values = new Dictionary<int, string>();
        foreach (var entry in row.Data)
        {
            var parts = entry.Split('_');
            if (!int.TryParse(parts[0], CultureInfo.InvariantCulture, out var level)) throw Fault(key, "의 키중 일부가 int형이 아님");
            values.Add(level, parts[1]);
        }
        return values;
    }

    private static Exception Fault(string key, string what) => new InvalidDataException(
        $"DafaultUtil.GetDefaultIntValueByMapOpenLevel : <color=lime>{key}</color>{what}");
}
