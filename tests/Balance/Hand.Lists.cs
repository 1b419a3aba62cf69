namespace LadleLane.Tests;

/// <summary>Buttons that must first be scrolled to.</summary>
internal sealed partial class Hand
{
    /// <summary>One after the other, each as soon as it is there. False from the first that never comes.</summary>
    public bool PressInTurn(params string[] paths) =>
        paths.All(path => PressWhenThere(path, Moment) || ScrollTo(path) || Browse(path) || PressWhenThere(path));

    /// <summary>All the buttons of that name that the screen offers, also those that come by pressing. False when there was none.</summary>
    public bool PressEach(string path, int atMost = 30)
    {
        var presses = 0;
        while (presses < atMost && (PressWhenThere(path, Moment) || ScrollTo(path))) presses++;
        return presses > 0;
    }

    /// <summary>For a button that only its place in a list tells from the others.</summary>
    public bool Press(Button? button)
    {
        for (var turns = 0; button is { IsActive: true, IsUsable: true } && turns < WheelTurns && !TutorialProcessor.IsPlaying; turns++)
        {
            var spot = Middle(button);
            if (Screens.Window.Contains(spot.X, spot.Y) && new TutorialTarget(button).IsHit(spot, Screens.TopAt(spot))) return Tap(spot);
            if (Above(button).OfType<ScrollArea>().FirstOrDefault() is not { } list) break;
            Wheel(list, Math.Clamp((list.Sideways ? Middle(list).X - spot.X : Middle(list).Y - spot.Y) / 200, -3, 3));
        }
        return false;
    }

    /// <summary>The button of that name in a list's row, counted from 0.</summary>
    public static Button? Row(string path, int row) => Buttons(path).ElementAtOrDefault(row);

    /// <summary>The buttons of that path on the uppermost screen, in sight or not.</summary>
    private static List<Button> Buttons(string path)
    {
        var steps = path.Split('/');
        return [.. Popups.Up.TakeLast(1).SelectMany(popup => popup.Below()).OfType<Button>().Where(button =>
            button.IsActive && button.Name == steps[^1]
            && steps[..^1].All(step => Above(button).Any(above => above.Name == step)))];
    }

    private bool ScrollTo(string path) => Press(Buttons(path).Find(button => button.IsUsable));

    /// <summary>A long list makes its rows only as they come into sight: down it goes, and then up.</summary>
    private bool Browse(string path)
    {
        if (Popups.Up.LastOrDefault()?.Below().OfType<ScrollList>().FirstOrDefault(list => list.IsActive) is not { } list) return false;
        foreach (var way in (int[])[-3, 3])
            for (var turns = 0; turns < WheelTurns && Buttons(path).Count == 0 && GoesOn(way); turns++) Wheel(list, way);
        return ScrollTo(path);

        bool GoesOn(int way) => way < 0 ? list.Place < list.End - 1 : list.Place > 1;
    }

    private void Wheel(ScrollArea list, float clicks)
    {
        Input.PointerMove(Middle(list));
        Input.Wheel(clicks);
        game.Run(BetweenPresses);
    }

    private static Vector2 Middle(Widget widget) => new(widget.RectInCanvas.MidX, widget.RectInCanvas.MidY);
}
