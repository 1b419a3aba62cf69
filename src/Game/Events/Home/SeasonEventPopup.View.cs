namespace LadleLane.Game;

public abstract partial class SeasonEventPopup
{
    private readonly MenuButton shopBtn = new("shopBtn", "hud_shop", "hud_shop", 170, 150);
    private readonly MenuButton attendanceBtn = new("attendanceBtn", "hud_attendance", "hud_attendance", 170, 150);
    private readonly Row goFoodSellingObject = new("goFoodSellingObject") { Anchor = Anchor.Fill, Gap = 14, Padding = 14 };
    private readonly Label lastWeek = new("lastWeek")
    {
        Anchor = Anchor.Fill,
        Size = new Vector2(-60, 0),
        LetterSize = 34,
        Colour = Tone.Of("soil"),
    };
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
    private FestivalStage stage = null!;
    private SeasonEvent_LevelView levelView = null!;
    private SeasonEvent_PassView passView = null!;

    protected override void Build()
    {
        var home = AddPage(Festival.Info?.TitleKey ?? "", 1640, FestivalBanner.ScenerySize.Y);
        Card.WideSize = new Vector2(1960, 1060);
        Banner.Grow = 1;
        stage = new FestivalStage(Festival, Banner);
        AddDoors();
        home.Add(FoodSection());
        levelView = home.Add(new SeasonEvent_LevelView(Festival));
        home.Size = new Vector2(0, home.Children.Cast<Widget>().Sum(part => part.Size.Y));
        passView = new SeasonEvent_PassView(Festival);
        Card.Body.Add(new StagedPage(home, passView));
    }

    private void AddDoors()
    {
        var doors = Banner.Stage.Add(new Column("doors") { Anchor = Anchor.BottomRight, Offset = new Vector2(-20, -16), Fit = true, Gap = 14 });
        doors.Add(shopBtn).Clicked += OnClickShop;
        doors.Add(attendanceBtn).Clicked += OnClickAttendance;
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
