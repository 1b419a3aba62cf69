using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace LadleLane.Tests;

/// <summary>Follows every column to what it stands for, as the row classes say.</summary>
internal static class ColumnCheck
{
    public static void Run(Faults faults)
    {
        foreach (var row in faults.Rows) Check(row, faults);
    }

    private static void Check(WrittenRow row, Faults faults)
    {
        var type = typeof(TableDataManager).Assembly.GetType("LadleLane.Game." + row.Table)!;
        var columns = Converter.Settings.GetTypeInfo(type).Properties;
        foreach (var written in row.Json.EnumerateObject())
            if (columns.All(column => column.Name != written.Name)) Say(written.Name, "there is no such column");
        foreach (var column in columns) Check(row, column, Say);

        void Say(string column, string fault) => faults.Add(row.Table.ToString(), row.Key, column, fault);
    }

    private static void Check(WrittenRow row, JsonPropertyInfo column, Action<string, string> say)
    {
        var property = (PropertyInfo)column.AttributeProvider!;
        if (!row.Json.TryGetProperty(column.Name, out var value) || value.ValueKind == JsonValueKind.Null)
        {
            if (IsNeeded(property)) say(column.Name, "is missing");
            return;
        }
        foreach (var text in value.ValueKind == JsonValueKind.Array ? value.EnumerateArray().Select(Text) : [Text(value)])
            foreach (var meaning in property.GetCustomAttributes<ColumnAttribute>())
                if (Meanings.Fault(meaning, text, row) is { } fault) say(column.Name, fault);
    }

    /// <summary>Numbers may be left out, they are 0 then; a text that code relies on may not.</summary>
    private static bool IsNeeded(PropertyInfo property) =>
        !property.PropertyType.IsValueType && new NullabilityInfoContext().Create(property).WriteState != NullabilityState.Nullable;

    private static string Text(JsonElement value) => value.ValueKind == JsonValueKind.String ? value.GetString()! : value.GetRawText();
}
