namespace LadleLane.Game;

public abstract partial class SeasonEventPopup
{
    private readonly MenuButton shopBtn = new("shopBtn", "hud_shop", "hud_shop", 170, 150);
    private readonly MenuButton attendanceBtn = new("attendanceBtn", "hud_attendance", "hud_attendance", 170, 150);
    private readonly Row goFoodSellingObject = new("goFoodSellingObject") { Anchor = Anchor.Fill, Gap = 14, Padding = 14 };
    private readonly Label lastWeek = new("lastWeek") { Anchor = Anchor.Fill, Size = new Vector2(-60, 0), LetterSize = 34, Colour = Tone.Of("soil") };
    private readonly CountBar sliderFoodSellingProgress = new("sliderFoodSellingProgress", "txtFoodSellingProgress")
    {
        Size = new Vector2(370, 44),
    };
    private readonly Label foodCandy = new("foodCandy") { Size = new Vector2(110, 60), LetterSize = 40, Wraps = false };
    private readonly Burst candyJoy = new("candyJoy", "icon_candy", 6, 90, 40) { HasRing = false };
    private readonly Label txtFoodSellingRemainTime = new("txtFoodSellingRemainTime")
    {
        Size = new Vector2(160, 60),
        LetterSize = 30,
        Colour = Tone.Of("soil"),
        Wraps = false,
        Align = TextAlign.Left,
    };
    private readonly Picture crown = new("crown") { Anchor = Anchor.Bottom, Size = new Vector2(300), Offset = new Vector2(130, -10) };
    private readonly Label crownLevel = new("crownLevel") { LetterSize = 30, Colour = Tone.White };
    private Panel crownSign = null!;
    private SeasonEvent_LevelView levelView = null!;
    private SeasonEvent_PassView passView = null!;

    protected override void Build()
    {
        var home = AddPage(Festival.Info?.TitleKey ?? "", 1640, FestivalBanner.ScenerySize.Y);
        Card.WideSize = new Vector2(1960, 1060);
        Banner.Grow = 1;
        DressStage(Banner.Stage);
        home.Add(FoodSection());
        levelView = home.Add(new SeasonEvent_LevelView(Festival));
        home.Size = new Vector2(0, home.Children.Cast<Widget>().Sum(part => part.Size.Y));
        passView = new SeasonEvent_PassView(Festival);
        Card.Body.Add(new StagedPage(home, passView));
    }

    /// <summary>The host dances beside the last present of the pass.</summary>
    private void DressStage(Widget stage)
    {
        crownSign = stage.Add(crown).Add(CrownSign());
        var dancer = Props.Make(Festival.Theme.Host, Banner.Set).Get<Animator>()!;
        dancer.Object.LocalPosition = new Vector3(-0.78f, 0, 0);
        dancer.Unscaled = true;
        dancer.State = "Dance";
        var doors = stage.Add(new Column("doors") { Anchor = Anchor.BottomRight, Offset = new Vector2(-20, -16), Fit = true, Gap = 14 });
        doors.Add(shopBtn).Clicked += OnClickShop;
        doors.Add(attendanceBtn).Clicked += OnClickAttendance;
    }

    /// <summary>Without it the present, which is a coat on a cat, looks like one more guest.</summary>
    private Panel CrownSign()
    {
        var ground = new PanelLook(Festival.Theme.Accent, 24);
        var sign = new Panel("sign", ground) { Anchor = Anchor.Bottom, Offset = new Vector2(0, 8), Size = new Vector2(28, 4), Fit = true };
        var line = sign.Add(new Row("line") { Fit = true, Gap = 8 });
        line.Add(new Picture("gift", "gift") { Size = new Vector2(40) });
        line.Add(crownLevel);
        return sign;
    }

    private Widget FoodSection()
    {
        var section = new Widget("food") { Size = new Vector2(0, 104) };
        section.AddAll(goFoodSellingObject, lastWeek);
        lastWeek.Localise("festival_last_week");
        goFoodSellingObject.Add(new Picture("dish", MissionSigns.Of(MissionType.CellFood)) { Size = new Vector2(84) });
        goFoodSellingObject.Add(sliderFoodSellingProgress);
        goFoodSellingObject.Add(foodCandy).Add(candyJoy);
        goFoodSellingObject.Add(new Picture("clock", "clock") { Size = new Vector2(42) });
        goFoodSellingObject.Add(txtFoodSellingRemainTime);
        goFoodSellingObject.Add(new InfoButton("foodInfoBtn", 80)).Clicked += OnClickFoodSellingInfo;
        return section;
    }
}
