using SkiaSharp;

namespace LadleLane.Engine;

/// <summary>Puts a typed character into the text and moves the caret, or refuses it by answering with the null character.</summary>
public delegate char TextValidator(ref string text, ref int caret, char typed);

/// <summary>A line of text that the player writes.</summary>
public class TextInput : Panel, ITextLabel, IPressTaker, IKeyTaker
{
    private static readonly PanelLook field = new(NamedColours.OnScreen("field"), 36);

    private readonly Label label, hint;
    private readonly Blink caret;
    private int at;

    public TextInput(string name = "") : base(name, field)
    {
        Size = new Vector2(600, 100);
        label = Add(new Label("Text") { Anchor = Anchor.Fill, Size = new Vector2(-60, -10), Align = TextAlign.Left, Wraps = false });
        hint = Add(new Label("Hint")
        {
            Anchor = Anchor.Fill,
            Size = new Vector2(-60, -10),
            Align = TextAlign.Left,
            Colour = NamedColours.OnScreen("soil"),
        });
        caret = Add(new Blink(this) { Anchor = Anchor.Left, Size = new Vector2(5, 56) });
    }

    /// <summary>The player pressed return.</summary>
    public event Action<string>? Submitted;

    public int MaxLength { get; set; } = 100;

    /// <summary>Decides what may be typed; without one, anything may.</summary>
    public TextValidator? Validator { get; set; }

    /// <summary>Shown while nothing is written.</summary>
    public string Hint { get => hint.Text; set => hint.Text = value; }

    public string Text
    {
        get => label.Text;
        set
        {
            label.Text = value;
            at = value.Length;
            Show();
        }
    }

    public string Font { get => label.Font; set => label.Font = value; }

    public string Material { get => label.Material; set => label.Material = value; }

    public override string Says => Text;

    public bool HasFocus => Input.Focus == this;

    public void PressDown(Vector2 point) { }

    public void PressMoved(Vector2 point, bool dragged) { }

    public void PressUp(Vector2 point, bool dragged)
    {
        if (IsUsable) Input.Focus = this;
    }

    public void PressLost() { }

    bool IKeyTaker.Key(string key)
    {
        switch (key)
        {
            case "backspace" when at > 0: Replace(at - 1, 1, ""); break;
            case "delete" when at < Text.Length: Replace(at, 1, ""); break;
            case "left": at = Math.Max(0, at - 1); break;
            case "right": at = Math.Min(Text.Length, at + 1); break;
            case "home": at = 0; break;
            case "end": at = Text.Length; break;
            case "return": Submitted?.Invoke(Text); break;
            case "escape": Input.Focus = null; return false;
        }
        Show();
        return true;
    }

    void IKeyTaker.Text(string text)
    {
        var room = MaxLength - Text.Length;
        if (room <= 0) return;
        var typed = text.Length > room ? text[..room] : text;
        if (Validator is { } validate) Validate(typed, validate);
        else Replace(at, 0, typed);
    }

    /// <summary>Nobody can write into a field that is put away.</summary>
    protected override void OnActiveChanged()
    {
        base.OnActiveChanged();
        if (!IsActive && HasFocus) Input.Focus = null;
    }

    private void Validate(string typed, TextValidator validate)
    {
        var text = Text;
        foreach (var character in typed) validate(ref text, ref at, character);
        label.Text = text;
        Show();
    }

    private void Replace(int from, int count, string by)
    {
        label.Text = Text.Remove(from, count).Insert(from, by);
        at = from + by.Length;
        Show();
    }

    private void Show()
    {
        hint.SetActive(Text == "");
        caret.Offset = new Vector2(30 + label.PlaceOf(at), 0);
    }

    /// <summary>Half a second there, half a second gone, while the field is written in.</summary>
    private sealed class Blink(TextInput owner) : Widget("Caret")
    {
        private bool lit;

        protected internal override void Refresh() => Set(ref lit, owner.HasFocus && Clocks.Unscaled % 1 < 0.5);

        protected internal override SKRect PaintArea => Rect;

        protected internal override void Paint(SKCanvas canvas, float opacity)
        {
            if (lit) canvas.DrawRect(Rect, Paints.Fill(NamedColours.OnScreen("ink"), opacity));
        }
    }
}
