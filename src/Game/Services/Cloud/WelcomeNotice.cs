using System.Text.Json.Nodes;

namespace LadleLane.Game;

/// <summary>What hangs on the notice board as long as nobody has put up anything else.</summary>
public static class WelcomeNotice
{
    public static JsonArray AsList() =>
    [
        new JsonObject
        {
            ["version"] = 1,
            ["Title"] = InAllLanguages("welcome_notice_title"),
            ["Description"] = InAllLanguages("welcome_notice_text"),
        },
    ];

    private static JsonObject InAllLanguages(string textId)
    {
        var row = TableDataManager.dicLocalizeInfo?.GetValueOrDefault(textId);
        return new JsonObject(Languages.All.Select(code => KeyValuePair.Create(code.Replace('-', '_'), (JsonNode?)row?.In(code))));
    }
}
