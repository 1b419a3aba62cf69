using System.Text.Json.Nodes;

namespace LadleLane.Game;

public static partial class UserData
{
    /// <summary>Each part's text by its name, as the cloud keeps them.</summary>
    public static OrderedDictionary<string, string> UserDataConvertToDictionary()
    {
        var texts = new OrderedDictionary<string, string>();
        foreach (var (name, part) in AllUserBase) texts.Add(name, part.ToString());
        return texts;
    }

    public static string UserDataConvertToJson() => SaveJson.Write(UserDataConvertToDictionary());

    /// <summary>
    /// Puts parts from the cloud in the place of those here; the caller saves them. All of them are read before the
    /// first is replaced: when one can't be read, none changes.
    /// </summary>
    public static void LoadUserData(JsonArray array)
    {
        var replacements = new List<Action>();
        foreach (var element in array)
        {
            var name = (string?)element?["tableName"];
            if (element?["tableData"] is not { } records) continue;
            foreach (var (known, part) in AllUserBase)
                if (known == name) replacements.Add(part.Read(records.ToJsonString()));
        }
        foreach (var replace in replacements) replace();
    }
}
