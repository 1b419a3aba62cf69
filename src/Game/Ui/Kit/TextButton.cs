using SkiaSharp;

namespace LadleLane.Game;

/// <summary>
/// The large button that does something: a word and, if it costs, the price behind it.
/// Green can be done, grey can't yet (but may still be pressed to hear why), orange shows a video, sand leaves things as they are.
/// </summary>
public class TextButton : Button
{
    /// <summary>Seconds in which even a slow tapper sees that there is another button now.</summary>
    private const float RestTime = 2;

    private readonly Picture ground;
    private readonly Row row;
    private readonly Label text, price;
    private ButtonColour colour;
    private bool wasGrey;

    public TextButton(string name, string text, ButtonColour colour = ButtonColour.Green) : base(name)
    {
        Size = new Vector2(560, 150);
        ground = Add(new Picture("Ground") { Anchor = Anchor.Fill });
        row = Add(new Row("Words")
        {
            Anchor = Anchor.Fill,
            Size = new Vector2(-50, -30),
            Offset = new Vector2(0, -7),
            Gap = 28,
            Stretch = true,
        });
        this.text = row.Add(Words("Text"));
        price = row.Add(Words("Price"));
        price.Wraps = false;
        price.SetActive(false);
        Text = text;
        Colour = colour;
        IsWeighty = true;
    }

    /// <summary>The id of a text, or a ready one.</summary>
    public string Text { get => text.Text; set => Say(text, value); }

    /// <summary>Amount with its icon, such as "&lt;sprite name=icon_gold&gt; 18.6k".</summary>
    public string Price { get => price.Text; set => Say(price, value); }

    /// <summary>For screens that know the ground and the price by names of their own. A script may press the ground by its name.</summary>
    public (string Ground, string Price) PartNames
    {
        init =>
        (ground.Name, price.Name, ground.BlocksPresses) = (value.Ground, value.Price, true);
    }

    /// <summary>One button may say something else and do it, and an OK follows another.</summary>
    public override string Purpose => Text == "" ? Name : Text;

    public float LetterSize { set => text.LetterSize = price.LetterSize = value; }

    public ButtonColour Colour
    {
        get => colour;
        set
        {
            colour = value;
            var (address, edge) = Paint(value);
            ground.Address = address;
            text.Edge = price.Edge = edge;
            text.Colour = price.Colour = edge is null ? Tone.Of("night") : Tone.White;
        }
    }

    /// <summary>Some buy as the finger comes down, and are grey only afterwards.</summary>
    public override void PressDown(Vector2 point)
    {
        wasGrey = colour == ButtonColour.Grey || Grey;
        base.PressDown(point);
    }

    public override void PressUp(Vector2 point, bool dragged)
    {
        if (IsHeld && wasGrey) Refuse();
        base.PressUp(point, dragged);
    }

    /// <summary>For one that takes the place of another and has a price: whoever taps on there still means the other.</summary>
    public async Task Rest()
    {
        Enabled = false;
        await Wait.Unscaled(RestTime, Alive);
        Enabled = true;
    }

    /// <summary>The words shake their head.</summary>
    private void Refuse()
    {
        ScreenSound.Refusal();
        Tween.Kill(row);
        Tween.Run(row, 0.35f, share => row.Offset = row.Offset with { X = 14 * (1 - share) * MathF.Sin(share * 3 * MathF.Tau) })
            .Ease(Ease.Linear);
    }

    /// <summary>Quiet grounds carry dark letters; on clear ones they are white, with an edge dark enough to stand out by itself.</summary>
    private static (string Address, SKColor? Edge) Paint(ButtonColour colour) => colour switch
    {
        ButtonColour.Grey => ("btn_gray", null),
        ButtonColour.Sand => ("btn_sand", null),
        ButtonColour.Orange => ("btn_orange", Tone.Of("umber").Shade(-0.5f)),
        ButtonColour.Blue => ("btn_blue", Tone.Of("deep-sea").Shade(-0.5f)),
        ButtonColour.Red => ("btn_red", Tone.Of("pitch")),
        ButtonColour.Brown => ("btn_darkbrown", Tone.Of("night")),
        _ => ("btn_green", Tone.Of("fern").Shade(-0.5f)),
    };

    private static Label Words(string name) => new(name) { LetterSize = 50, LineHeight = 1.05f };

    private static void Say(Label label, string text)
    {
        label.Localise(text);
        label.SetActive(text != "");
    }
}

public enum ButtonColour { Green, Grey, Orange, Red, Sand, Blue, Brown }
