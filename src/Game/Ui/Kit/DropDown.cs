using SkiaSharp;

namespace LadleLane.Game;

/// <summary>Shows what is chosen; pressed, it opens a list of everything that could be.</summary>
public class DropDown : Button
{
    private const float RowHeight = 92;

    /// <summary>It ends in the middle of a row, which shows that there are more.</summary>
    private const float ListHeight = 8.5f * RowHeight + 24;

    private static readonly PanelLook thumbLook = new(Tone.Of("timber"), 7);

    private readonly Label label;
    private Canvas? list;
    private IReadOnlyList<string> options = [];
    private int index;

    public DropDown(string name = "") : base(name)
    {
        Size = new Vector2(480, 96);
        var panel = Add(new Panel("Ground", Looks.Light) { Anchor = Anchor.Fill, BlocksPresses = false });
        label = panel.Add(new Label("Text")
        {
            Anchor = Anchor.Fill,
            Size = new Vector2(-120, -16),
            Align = TextAlign.Left,
            Offset = new Vector2(-20, -4),
        });
        panel.Add(new Picture("Arrow", "arrow_down") { Anchor = Anchor.Right, Offset = new Vector2(-28, -4), Size = new Vector2(44) });
    }

    /// <summary>The player chose another one.</summary>
    public event Action<int>? Chosen;

    public IReadOnlyList<string> Options
    {
        get => options;
        set
        {
            options = value;
            Index = index;
        }
    }

    /// <summary>Only the player's choice raises an event, not code that sets it.</summary>
    public int Index
    {
        get => index;
        set
        {
            index = value;
            label.Text = value >= 0 && value < options.Count ? options[value] : "";
        }
    }

    public bool IsOpen => list is not null;

    public void Close()
    {
        list?.Destroy();
        list = null;
    }

    protected override void OnClick()
    {
        base.OnClick();
        if (list is null) Open();
        else Close();
    }

    protected override void OnActiveChanged()
    {
        base.OnActiveChanged();
        if (!IsActive) Close();
    }

    /// <summary>On a canvas of its own, so that nothing lies over it and a press beside it closes it.</summary>
    private void Open()
    {
        var size = new Vector2(ActualSize.X, Math.Min(ListHeight, options.Count * RowHeight + 24));
        list = new Canvas($"{Name} List", (Canvas?.Order ?? 0) + 1);
        var beside = list.Add(new Button("Beside") { Anchor = Anchor.Fill, Sinks = false });
        beside.Clicked += Close;
        var panel = list.Add(new Panel("Options", Looks.Card with { Radius = 40, Rim = 6, Shadow = 24 })
        {
            Anchor = Anchor.TopLeft,
            Size = size,
        });
        panel.AddBehaviour(new StayBeside(this));
        var scroll = panel.Add(new ScrollArea("Scroll") { Anchor = Anchor.Fill, Size = new Vector2(-24) });
        for (var i = 0; i < options.Count; i++) scroll.Content.Add(Option(i, size.X - 24));
        Scenes.Current.Add(list);
        scroll.Place = Math.Clamp((index - 3) * RowHeight, 0, scroll.End);
        if (scroll.End > 0) AddThumb(panel, scroll);
    }

    /// <summary>Says how much of the list is in view, and which part.</summary>
    private void AddThumb(Panel panel, ScrollArea scroll)
    {
        const float margin = 36;
        var track = panel.Size.Y - 2 * margin;
        var length = track * scroll.ActualSize.Y / (options.Count * RowHeight);
        var thumb = panel.Add(new Panel("Thumb", thumbLook) { Anchor = Anchor.TopRight, Size = new Vector2(14, length) });
        scroll.Scrolled += _ => Follow();
        Follow();

        void Follow() => thumb.Offset = new Vector2(-14, margin + (track - length) * scroll.Share);
    }

    /// <summary>Where the list has room, from the corner of the window.</summary>
    private Vector2 Beside(float height)
    {
        var (area, window) = (AreaAtRest(), Screens.Window);
        var top = area.Bottom + height < window.Bottom - 20 ? area.Bottom + 8 : area.Top - height - 8;
        return new Vector2(area.Left - window.Left, top - window.Top);
    }

    /// <summary>The button is still sunk towards its pivot when it is let go.</summary>
    private SKRect AreaAtRest()
    {
        var size = ActualSize;
        var corner = new Vector2(Position.X, Position.Y) - Anchor.Pivot * size;
        return SKRect.Create(corner.X, corner.Y, size.X, size.Y);
    }

    private Button Option(int number, float width)
    {
        var option = new Button(options[number]) { Size = new Vector2(width, RowHeight) };
        if (number == index)
            option.Add(new Panel("Mark", Looks.Field) { Anchor = Anchor.Fill, Size = new Vector2(0, -8), BlocksPresses = false });
        option.Add(new Label("Text", options[number]) { Anchor = Anchor.Fill, Size = new Vector2(-40, -10) });
        option.Clicked += () => Choose(number);
        return option;
    }

    private void Choose(int number)
    {
        var isNew = number != index;
        Index = number;
        Close();
        if (isNew) Chosen?.Invoke(number);
    }

    /// <summary>The window may change its size while the list is open.</summary>
    private sealed class StayBeside(DropDown button) : Behaviour
    {
        private SKRect window;

        protected override void OnEnabled() => LateUpdate();

        protected override void LateUpdate()
        {
            if (window == Screens.Window) return;
            window = Screens.Window;
            ((Widget)Object).Offset = button.Beside(((Widget)Object).Size.Y);
        }
    }
}
