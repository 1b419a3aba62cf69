namespace LadleLane.Game;

/// <summary>The event's level, the way to the next, and the button that spends candy on it.</summary>
public sealed class SeasonEvent_LevelView : Widget
{
    private readonly Festival festival;
    private readonly Row goProgressGroup = new("goProgressGroup") { Anchor = Anchor.Fill, Gap = 10 };
    private readonly Row goMaxGroup = new("goMaxGroup") { Anchor = Anchor.Fill, Gap = 24 };
    private readonly Label textCurrLevel = Level("textCurrLevel"), textNextLevel = Level("textNextLevel");
    private readonly Label textMaxLevel = new("textMaxLevel") { LetterSize = 60 };
    private readonly CountBar imgExpSlider = new("imgExpSlider", "textExp") { Size = new Vector2(236, 44), Colour = Tone.Of("coral") };
    private readonly TextButton btnLevelUp = new("btnLevelUp", "event_level_up") { Size = new Vector2(420, 116), LetterSize = 38 };
    private readonly Burst joy = new("joy", "star", 10, 240, 56) { HasRing = false, Offset = new Vector2(-160, 0) };

    public SeasonEvent_LevelView(Festival festival) : base("levelView")
    {
        this.festival = festival;
        Size = new Vector2(0, 164);
        var field = Add(new Panel("field", Looks.Field) { Anchor = Anchor.Fill, Size = new Vector2(-40, -20) });
        goProgressGroup.AddAll(textCurrLevel, imgExpSlider, textNextLevel, btnLevelUp);
        goMaxGroup.Add(new Picture("trophy", "trophy") { Size = new Vector2(100) });
        goMaxGroup.Add(textMaxLevel);
        field.AddAll(goProgressGroup, goMaxGroup, joy);
        btnLevelUp.Mark("touch_event_level").AddBehaviour(new AutoClick { GoesOn = () => Record.CanExpUp() }).onClick += OnClickExpUp;
    }

    private USeasonEvent Record => festival.Record;

    public void RefreshLevelView()
    {
        goMaxGroup.SetActive(Record.IsMaxLevel());
        goProgressGroup.SetActive(!Record.IsMaxLevel());
        textMaxLevel.SetCatText($"Lv.{Record.level}");
        textCurrLevel.SetCatText($"Lv.{Record.level}");
        textNextLevel.SetCatText($"Lv.{Record.level + 1}");
    }

    public void RefreshExpView()
    {
        if (Record.IsMaxLevel()) return;
        imgExpSlider.RunTo(Record.exp, SeasonEventUtil.GetLevelUpReqExp(festival.Uid, Record.level), seconds: 1);
        RefreshCandyAmount();
    }

    public void RefreshCandyAmount()
    {
        var price = SeasonEventUtil.GetExpUpCost(festival.Uid, Record.level).ItemCount;
        btnLevelUp.Price = TextSpriteUtil.ToSpriteText(TextSpriteId.icon_candy, $"{Festival.CandyOwned}/{price}", true);
        btnLevelUp.Colour = Record.CanExpUp() ? ButtonColour.Green : ButtonColour.Grey;
    }

    public void OnClickExpUp()
    {
        if (festival.BuyExp()) LevelTune.Play(isStar: false, eSFX.SFX_Upgrade_Education_Recipe);
        else MessagePopup.Show("insufficient_candy");
    }

    public void Celebrate()
    {
        joy.Play(0.7f);
        LevelTune.Play(isStar: true);
    }

    private static Label Level(string name) => new(name) { Size = new Vector2(110, 70), LetterSize = 38, Wraps = false };
}
