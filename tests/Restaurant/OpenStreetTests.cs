using System.Globalization;

namespace LadleLane.Tests;

/// <summary>For tests that play on the open street, with a clock that ticks and a save that outlasts a restart.</summary>
public abstract class OpenStreetTests : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory();

    protected static string Toast => Popups.IsUp("Message") ? Says("Message", "Text") : "";

    public void Dispose()
    {
        TestGame.Start();
        folder.Delete(true);
        GC.SuppressFinalize(this);
    }

    /// <summary>Starts the game, but not yet the street, on whatever has reached the disk.</summary>
    protected void Load(int day = 5)
    {
        Street.Load(folder.FullName, day: day);
        Scenes.Persistent.Add(new SceneObject("Back Key")).AddBehaviour<UIBackButton>();
        TimeUtil.Initialize().WaitFor();
    }

    /// <param name="arrange">Changes the tables before the street opens.</param>
    protected void Start(Action? arrange = null, int day = 5)
    {
        Load(day);
        arrange?.Invoke();
        Street.Open();
        Assert.True(Street.RunUntil(() => GameController.Initialize || Popups.IsUp(OfflinePopup.popupName), 30));
    }

    protected void Restart(Action? arrange = null, int day = 5)
    {
        UserData.SaveAll().WaitFor();
        Start(arrange, day);
    }

    /// <summary>Presses, and waits for what moves.</summary>
    protected static void Press(string path)
    {
        Finger.Press(path);
        Street.Run(0.5);
    }

    protected static void Close(string popupName) => Press($"{popupName}/Close");

    protected static void SetClock(string time) =>
        TimeUtil.AddTime((int)Math.Round((DateTime.Parse(time, CultureInfo.InvariantCulture) - TimeUtil.Now).TotalSeconds));

    protected static void GoTo(string time)
    {
        SetClock(time);
        Street.Run(2.1);
    }

    /// <param name="names">The popup or another widget, and the way down from it.</param>
    protected static Widget Find(params string[] names)
    {
        var top = Popups.Has(names[0]) ? Popups.Get(names[0])! : Screens.FindByName(names[0])!;
        return (Widget)names.Skip(1).Aggregate<string, SceneObject>(top, (above, name) => above.FindBelow(name)!);
    }

    protected static string Says(params string[] names) => Find(names).Says!;

    protected static bool HasDot(string button) => Find(button).Below().OfType<RedDot>().First().ActiveSelf;

    protected static string Text(string id, params object[] figures) => TextUtil.Format(id, figures);

    protected static void PayAtTheStore(string answer = "buyBtn")
    {
        Street.Run(0.5);
        Press($"Store Sheet/{answer}");
        Street.Run(1);
    }
}
