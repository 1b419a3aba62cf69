using System.Globalization;

namespace LadleLane.Game;

public sealed partial class GachaPopup
{
    private const float StageHeight = 1090;

    private readonly PopupCard card = new("gacha_title", 1000, 1460) { Offset = new Vector2(0, 20) };
    private readonly GachaMachine machine = new();
    private readonly Widget desk = new("desk") { Anchor = Anchor.FillBottom, Size = new Vector2(0, 350) };
    private readonly Widget bottomButtons = new("bottomButtons") { Anchor = Anchor.Fill };
    private readonly TextButton singleBtn = new("singleBtn", ""), tripleBtn = new("tripleBtn", "");
    private readonly AdsTicket ticket = new();
    private readonly InfoButton probabilityBtn = new("probabilityBtn", 96);
    private readonly Label resetText = new("resetText") { Anchor = Anchor.Bottom, Offset = new Vector2(0, -30), LetterSize = 32 };
    private readonly Label remainText = new("remainText") { LetterSize = 60, Colour = Tone.White, Edge = Tone.Ink };
    private readonly Label tapHint = new("tapHint") { Anchor = Anchor.Bottom, Offset = new Vector2(0, -30), LetterSize = 34 };
    private readonly HoppingPaws suspense = new("suspense");
    private readonly Column abilityPanel = new("abilityPanel")
    {
        Anchor = Anchor.FillTop,
        Size = new Vector2(-80, 260),
        Gap = 6,
        Stretch = true,
    };
    private readonly Label nameText = new("nameText") { LetterSize = 54, Wraps = false };
    private readonly Label levelText = new("levelText") { LetterSize = 34, Colour = Tone.Of("soil") };
    private readonly Label contentText = new("contentText") { LetterSize = 40, Colour = Tone.Of("seaweed") };

    /// <summary>Takes the taps that move the show on, so that the last one doesn't close the popup as well.</summary>
    private readonly Button tapCatcher = new("tap") { Anchor = Anchor.Fill, Sinks = false };

    private GachaItemClass[] balls = [];

    /// <summary>The prices, and the time until the films are back.</summary>
    public void Refresh()
    {
        ticket.SetActive(HasFilmsLeft && !GachaUtil.PlayingFirstTutorial);
        if (HasFilmsLeft || GachaUtil.PlayingFirstTutorial) ShowFilms();
        else ShowPrice(singleBtn, GachaUtil.Gacha1DiaPrice);
        ShowPrice(tripleBtn, GachaUtil.Gacha3DiaPrice);
        resetText.SetActive(GachaUtil.DailyAdsCount != 0);
        var left = TimeSpan.FromSeconds(UserData.Info.NextResetDailyContentDataTimestamp - TimeUtil.NowUnixSeconds);
        resetText.SetCatText(TextUtil.Format("gacha_reset_remain_time", ClockText.Hours(left)));
    }

    protected override void Build()
    {
        AddCard(card).CloseButton.Mark("gacha_close");
        tapHint.AddBehaviour(new TutorialPopupPath { path = "gacha_prize" });
        card.Ribbon.Width = 450;
        card.Add(new GemPurse());
        BuildStage(card.AddStage(StageHeight));
        card.Body.Add(desk).Add(bottomButtons).Add(resetText);
        AddOffer(singleBtn.Mark("gacha_single"), "gacha_one", -230).Clicked += OnAdsClaimClick;
        AddOffer(tripleBtn, "gacha_three", 230).Clicked += OnDiaClaimClick;
        singleBtn.Add(ticket);
        desk.Add(tapHint).Localise("gacha_tap").SetActive(false);
        desk.Add(suspense);
        desk.Add(abilityPanel);
        abilityPanel.AddAll(nameText, levelText, contentText);
        Popup.Container.Add(tapCatcher).SetActive(false);
    }

    private void BuildStage(Widget stage)
    {
        stage.Add(machine).SetActive(false);
        Popup.ShowEnded += machine.Arrive;
        Popup.HideEnded += () => machine.SetActive(false);
        balls = [.. GachaMachine.Slots.Select((slot, i) => stage.Add(new GachaItemClass(slot, machine.Ball(slot), i - 1)))];
        foreach (var corner in (Widget[])[probabilityBtn, remainText])
        {
            stage.Add(corner).Anchor = Anchor.BottomRight;
            corner.Offset = new Vector2(-20, -10);
        }
        probabilityBtn.Clicked += OnClickProbabilityPopupBtn;
    }

    private TextButton AddOffer(TextButton button, string caption, float x)
    {
        bottomButtons.Add(new Label("caption") { Size = new Vector2(430, 60), Offset = new Vector2(x, -118), LetterSize = 42 })
            .Localise(caption);
        button.Size = new Vector2(430, 150);
        button.Offset = new Vector2(x, 0);
        return bottomButtons.Add(button);
    }

    private void Rest()
    {
        abilityPanel.SetActive(false);
        suspense.SetActive(false);
        remainText.SetActive(false);
        foreach (var ball in balls) ball.Leave();
        if (machine.IsActive) machine.Greet();
        Refresh();
    }

    private void ShowControls(bool shown)
    {
        foreach (var control in (Widget[])[bottomButtons, probabilityBtn, card.CloseButton]) control.SetActive(shown);
        tapCatcher.SetActive(!shown);
    }

    private void ShowFilms()
    {
        var left = GachaUtil.GetAdsFreeGachaCount();
        var most = GachaUtil.MaxDailyAdsCount;
        singleBtn.Colour = GachaUtil.PlayingFirstTutorial ? ButtonColour.Green : ButtonColour.Orange;
        singleBtn.Text = GachaUtil.PlayingFirstTutorial ? "FREE"
            : AdsMediator.CanAdsSkip.canSkip ? $"<sprite name=icon_ads_ticket> ({left}/{most})"
            : "<sprite name=icon_ads> " + TextUtil.Format("Watch_Ads_Title2", left, most);
    }

    private static void ShowPrice(TextButton button, int gems)
    {
        button.Text = "<sprite name=icon_dia>" + TextUtil.ToCurrencyString(gems);
        button.Colour = UserData.Info.Gem < gems ? ButtonColour.Grey : ButtonColour.Green;
    }

    private void ShowRemaining(int left, int of)
    {
        remainText.SetActive(of != 1);
        remainText.SetCatText($"<sprite name=hud_gacha>{left}");
    }

    private void ShowAbility(string itemId)
    {
        var belonging = UserEquipment.RowOf(itemId)!;
        var level = UserData.Equipment.GetEquipmentById(itemId)?.upgradeLevel ?? 0;
        var value = (belonging.Value * Math.Max(1, level)).ToString(CultureInfo.InvariantCulture);
        nameText.Say(NItemUtil.GetItemInfo(itemId)?.ItemLocalName);
        levelText.Localise(level == 0 ? "Unacquired" : $"Lv. {level}");
        contentText.SetCatText(TextUtil.Format(belonging.ExplainText, value));
        suspense.SetActive(false);
        abilityPanel.SetActive(true);
    }
}
