namespace LadleLane.Tests;

/// <summary>For tests of a small game in the real street, with a save that outlasts a kill.</summary>
public abstract class StageTests : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory();

    protected static UserInfo Player => UserData.Info;

    public void Dispose()
    {
        folder.Delete(true);
        GC.SuppressFinalize(this);
    }

    /// <summary>A start of the game. A second one finds only what was on the disk, as after a kill.</summary>
    protected void StartGame()
    {
        Street.Load(folder.FullName);
        TimeUtil.Initialize().Forget();
        Scenes.Persistent.Add(new SceneObject("Keys")).AddBehaviour<UIBackButton>();
        Street.Enter();
    }

    protected static T Visit<T>(string popupName) where T : StagePopup
    {
        ScreenList.Show(popupName).WaitFor();
        Street.Run(1.5);
        return Popups.Get(popupName)!.Get<T>()!;
    }

    protected static bool IsSeen(string name) => Screens.Describe().Any(widget => widget.Name == name);

    protected static bool IsSaid(string text) => Screens.Describe().Any(widget => widget.Text == text);

    protected static bool IsToasted(string textId) => IsSaid(TextUtil.GetLocalizingText(textId));

    /// <summary>As soon as it can be pressed.</summary>
    protected static void Press(string path)
    {
        Street.RunUntil(() => Screens.FindPressable(path) is not null, 15);
        Finger.Press(path);
        Street.Run(Street.Frame);
    }

    protected static void Tap(MapButton thing)
    {
        thing.OnPointerDown();
        thing.OnPointerUp();
        Street.Run(1.5);
    }
}
