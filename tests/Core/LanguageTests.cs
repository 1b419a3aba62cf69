/*
 * Checks that labels bound to a text key follow the chosen language in both text and font, and
 * that the choice is still there after a restart. The single test runs in a fixed order: one label
 * is bound before the tables are loaded and one after, then the language changes, a label is
 * destroyed, and the settings are saved and read by a new start on the same temporary folder.
 */
namespace LadleLane.Tests;

public sealed class LanguageTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("ladle-lane-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void Every_label_changes_with_the_language_and_the_choice_stays()
    {
        TestGame.Start(dataFolder: folder);
        TestGame.OpenAssets();
        AccountUtil.Language = "en";
        var early = Scenes.Open(new Canvas("Title")).Add(new Label("Terms"));
        TextUtil.SetAutoLocalizing(early, "options_language");
        TableDataManager.LoadAllAsync().WaitFor();
        TestGame.Run(1);
        Assert.Equal("Language", early.Text);
        TableDataManager.dicLocalizeInfo["hello"] = new() { En = "Hello", Ja = "こんにちは", Hi = "नमस्ते" };
        FontUtil.Initialize();
        var label = Scenes.Open(new Canvas("Screen")).Add(new Label("Greeting") { Edge = Tone.Ink });
        TextUtil.SetAutoLocalizing(label, "hello");
        TestGame.Run(1);
        Assert.Equal(("Hello", "ChironGoRound"), (label.Text, label.Font));
        AccountUtil.Language = "ja";
        Assert.Equal(("こんにちは", "MPlusRounded"), (label.Text, label.Font));
        AccountUtil.Language = "hi";
        Assert.Equal(("नमस्ते", "Baloo2", Tone.Ink), (label.Text, label.Font, label.Edge));
        // A destroyed label must stop following the language, so it keeps the Hindi text below.
        label.Destroy();
        AccountUtil.Language = "ja";
        Assert.Equal("नमस्ते", label.Text);
        Crypto.Save();
        TestGame.Start(dataFolder: folder);
        Assert.Equal("ja", AccountUtil.Language);
    }
}
