/*
 * Builds the sample's screen in Awake: one column with a button for each request, and one with the
 * answer's text and a way back, both on the same ground. ShowResult keeps one of the two columns
 * active and the other inactive. A button's click runs the Btn method that it was made from, and
 * those methods call ShowResult in turn.
 */
namespace LadleLane.Game;

public sealed partial class KorvaUtilSample
{
    private readonly Column objMain = new("objMain") { Anchor = Anchor.Fill, Gap = 30 };
    private readonly Column objResult = new("objResult") { Anchor = Anchor.Fill, Gap = 30 };
    private readonly Label txtResult = new("txtResult") { Anchor = Anchor.Fill, Size = new Vector2(-100), LetterSize = 40 };

    protected override void Awake()
    {
        CDebug.Log("The publisher's sample connects");
        var settings = ProjectConfig.Instance;
        KorvaHttpsObject.Instance.setCheckApply(true);
        KorvaHttpsObject.Instance.setKorvaService(settings.publisherUrl, settings.publisherService, settings.publisherPassphrase);
        var canvas = Object.Add(new Canvas("Publisher Sample"));
        var ground = canvas.Add(new Panel("ground", new PanelLook(Tone.Of("sand"), 0)) { Anchor = Anchor.Fill });
        foreach (var function in (Action[])[BtnCryptTest, BtnServerTime, BtnMailList, BtnSendMail, BtnMailConfirm, BtnCupon])
            objMain.Add(ButtonFor(function));
        objResult.Add(new Panel("result", Looks.Card) { Size = new Vector2(980, 1400) }).Add(txtResult);
        objResult.Add(ButtonFor(BtnBack));
        ground.Add(objMain);
        ground.Add(objResult);
        // Goes through the back button's own path, so that the screen begins with the requests
        // shown and the result hidden.
        BtnBack();
    }

    protected override void Start() => CDebug.Log("The publisher's sample is ready");

    private static TextButton ButtonFor(Action function)
    {
        // The label drops the first three letters of the method's name: BtnMailList reads
        // MailList. Pass a named method that begins with Btn, because the cut goes by length and
        // doesn't look at the letters.
        var button = new TextButton(function.Method.Name, function.Method.Name["Btn".Length..]);
        button.Clicked += function;
        return button;
    }

    private void ShowResult(bool shown)
    {
        objMain.SetActive(!shown);
        objResult.SetActive(shown);
    }
}
