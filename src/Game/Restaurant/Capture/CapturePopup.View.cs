namespace LadleLane.Game;

public sealed partial class CapturePopup
{
    private const float Border = 26, Foot = 110, FlashTime = 0.45f;

    /// <summary>What the print leaves free of the window, for its frame and the buttons.</summary>
    private static readonly Vector2 margins = new(220, 740);

    private static readonly PanelLook printLook = new(Tone.White, 18) { Shadow = 30 };

    private readonly Widget WaitPopup = new("WaitPopup") { Anchor = Anchor.Fill };
    private readonly Widget ResultPopup = new("ResultPopup") { Anchor = Anchor.Fill };

    private readonly Panel goldObject = new("goldObject", Looks.Pill)
    {
        Anchor = Anchor.Bottom,
        Size = new Vector2(320, 84),
        Offset = new Vector2(0, -330),
    };

    private readonly Label goldText = new("goldText")
    {
        Anchor = Anchor.Fill,
        Size = new Vector2(-30, -10),
        LetterSize = 46,
        Colour = Tone.White,
    };

    private readonly Panel print = new("print", printLook) { Offset = new Vector2(0, -70) };
    private readonly Photo Image = new("Image") { Anchor = Anchor.Top, Offset = new Vector2(0, Border) };

    private readonly TextButton shareButton = new("shareButton", "capture_save")
    {
        Anchor = Anchor.Bottom.WithPivot(0.5f, 0),
        Offset = new Vector2(0, 40),
    };

    private readonly Panel flash = new("flash", new PanelLook(Tone.White, 0)) { Anchor = Anchor.Fill, BlocksPresses = false, Alpha = 0 };

    protected override void Build()
    {
        Popup.Swells = false;
        BuildViewfinder();
        Popup.Container.Add(ResultPopup).Add(print).Add(Image);
        print.Add(new Label("caption", GameInfo.Title)
        {
            Anchor = Anchor.FillBottom,
            Size = new Vector2(0, Foot),
            LetterSize = 48,
            Colour = Tone.Of("bark"),
        });
        print.Add(shareButton).Clicked += OnShare;
        var close = new CloseButton("Close") { Anchor = Anchor.TopRight, Offset = new Vector2(-70, 150) };
        Popup.Container.Add(close).Mark("touch_capture_close").Clicked += OnClickClose;
        Popup.Container.Add(flash);
    }

    private void BuildViewfinder()
    {
        Popup.Container.Add(WaitPopup);
        foreach (var (quarter, corner) in new[] { Anchor.TopLeft, Anchor.TopRight, Anchor.BottomRight, Anchor.BottomLeft }.Index())
        {
            var place = WaitPopup.Add(new Widget("corner") { Anchor = corner, Size = new Vector2(200) });
            place.Add(new Picture("bracket", "viewfinder") { Size = new Vector2(150), LocalRotation = Turning.By(90 * quarter) });
        }
        var shutter = new RoundButton("captureButton", "hud_capture", Tone.Of("red"), 220)
        {
            Anchor = Anchor.Bottom,
            Offset = new Vector2(0, -90),
        };
        WaitPopup.Add(shutter).Mark("touch_capture_shutter").Clicked += OnCapture;
        WaitPopup.Add(goldObject).Add(goldText);
    }

    private void ShowResult(bool shown)
    {
        WaitPopup.SetActive(!shown);
        ResultPopup.SetActive(shown);
        Popup.Overlay.SetActive(shown);
        if (!shown) return;
        var fit = (DesignCanvas.Seen - margins) / DesignCanvas.Window;
        Image.Size = DesignCanvas.Window * Math.Min(fit.X, fit.Y);
        print.Size = Image.Size + new Vector2(2 * Border, Border + Foot);
        flash.Alpha = 0.9f;
        flash.Fade(0, FlashTime);
    }
}
