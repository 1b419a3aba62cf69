namespace LadleLane.Game;

/// <summary>Each event's figures under a name of their own. The rules behind them stand in <see cref="Festival"/>.</summary>
public static partial class SeasonEventUtil
{
    public static int FirstEvent_SellingStandard => Festival.First.SellingStandard;
    public static int FirstEvent_SellingCandyAmount => Festival.First.SellingCandyAmount;
    public static int FirstEvent_CandyAdGetLimit => Festival.First.CandyAdGetLimit;
    public static int FirstEvent_CandyAdGetAmount => Festival.First.CandyAdGetAmount;
    public static int FirstEvent_CandyGemCost => Festival.First.CandyGemCost;
    public static int FirstEvent_CandyGemGetAmount => Festival.First.CandyGemGetAmount;
    public static int FirstEvent_CandyGemGetLimit => Festival.First.CandyGemGetLimit;
    public static int FirstEvent_AdCount_DailyValue
    {
        get => Festival.First.AdCount_DailyValue;
        set => Festival.First.AdCount_DailyValue = value;
    }
    public static int FirstEvent_GemCount_DailyValue
    {
        get => Festival.First.GemCount_DailyValue;
        set => Festival.First.GemCount_DailyValue = value;
    }
    public static void FirstSeasonEvent_OnFoodSell() => Festival.First.OnFoodSell();

    public static int SecondEvent_SellingStandard => Festival.Second.SellingStandard;
    public static int SecondEvent_SellingCandyAmount => Festival.Second.SellingCandyAmount;
    public static int SecondEvent_CandyAdGetLimit => Festival.Second.CandyAdGetLimit;
    public static int SecondEvent_CandyAdGetAmount => Festival.Second.CandyAdGetAmount;
    public static int SecondEvent_CandyGemCost => Festival.Second.CandyGemCost;
    public static int SecondEvent_CandyGemGetAmount => Festival.Second.CandyGemGetAmount;
    public static int SecondEvent_CandyGemGetLimit => Festival.Second.CandyGemGetLimit;
    public static int SecondEvent_AdCount_DailyValue
    {
        get => Festival.Second.AdCount_DailyValue;
        set => Festival.Second.AdCount_DailyValue = value;
    }
    public static int SecondEvent_GemCount_DailyValue
    {
        get => Festival.Second.GemCount_DailyValue;
        set => Festival.Second.GemCount_DailyValue = value;
    }
    public static void SecondSeasonEvent_OnFoodSell() => Festival.Second.OnFoodSell();

    public static int ThirdEvent_SellingStandard => Festival.Third.SellingStandard;
    public static int ThirdEvent_SellingCandyAmount => Festival.Third.SellingCandyAmount;
    public static int ThirdEvent_CandyAdGetLimit => Festival.Third.CandyAdGetLimit;
    public static int ThirdEvent_CandyAdGetAmount => Festival.Third.CandyAdGetAmount;
    public static int ThirdEvent_CandyGemCost => Festival.Third.CandyGemCost;
    public static int ThirdEvent_CandyGemGetAmount => Festival.Third.CandyGemGetAmount;
    public static int ThirdEvent_CandyGemGetLimit => Festival.Third.CandyGemGetLimit;
    public static int ThirdEvent_AdCount_DailyValue
    {
        get => Festival.Third.AdCount_DailyValue;
        set => Festival.Third.AdCount_DailyValue = value;
    }
    public static int ThirdEvent_GemCount_DailyValue
    {
        get => Festival.Third.GemCount_DailyValue;
        set => Festival.Third.GemCount_DailyValue = value;
    }
    public static void ThirdSeasonEvent_OnFoodSell() => Festival.Third.OnFoodSell();

    public static int FourthEvent_SellingStandard => Festival.Fourth.SellingStandard;
    public static int FourthEvent_SellingCandyAmount => Festival.Fourth.SellingCandyAmount;
    public static int FourthEvent_CandyAdGetLimit => Festival.Fourth.CandyAdGetLimit;
    public static int FourthEvent_CandyAdGetAmount => Festival.Fourth.CandyAdGetAmount;
    public static int FourthEvent_CandyGemCost => Festival.Fourth.CandyGemCost;
    public static int FourthEvent_CandyGemGetAmount => Festival.Fourth.CandyGemGetAmount;
    public static int FourthEvent_CandyGemGetLimit => Festival.Fourth.CandyGemGetLimit;
    public static int FourthEvent_AdCount_DailyValue
    {
        get => Festival.Fourth.AdCount_DailyValue;
        set => Festival.Fourth.AdCount_DailyValue = value;
    }
    public static int FourthEvent_GemCount_DailyValue
    {
        get => Festival.Fourth.GemCount_DailyValue;
        set => Festival.Fourth.GemCount_DailyValue = value;
    }
    public static void FourthSeasonEvent_OnFoodSell() => Festival.Fourth.OnFoodSell();

    public static int FifthEvent_SellingStandard => Festival.Fifth.SellingStandard;
    public static int FifthEvent_SellingCandyAmount => Festival.Fifth.SellingCandyAmount;
    public static int FifthEvent_CandyAdGetLimit => Festival.Fifth.CandyAdGetLimit;
    public static int FifthEvent_CandyAdGetAmount => Festival.Fifth.CandyAdGetAmount;
    public static int FifthEvent_CandyGemCost => Festival.Fifth.CandyGemCost;
    public static int FifthEvent_CandyGemGetAmount => Festival.Fifth.CandyGemGetAmount;
    public static int FifthEvent_CandyGemGetLimit => Festival.Fifth.CandyGemGetLimit;
    public static int FifthEvent_AdCount_DailyValue
    {
        get => Festival.Fifth.AdCount_DailyValue;
        set => Festival.Fifth.AdCount_DailyValue = value;
    }
    public static int FifthEvent_GemCount_DailyValue
    {
        get => Festival.Fifth.GemCount_DailyValue;
        set => Festival.Fifth.GemCount_DailyValue = value;
    }
    public static void FifthSeasonEvent_OnFoodSell() => Festival.Fifth.OnFoodSell();

    private static Action? FoodSellHandler(string eventUid) => eventUid switch
    {
        First => FirstSeasonEvent_OnFoodSell,
        Second => SecondSeasonEvent_OnFoodSell,
        Third => ThirdSeasonEvent_OnFoodSell,
        Fourth => FourthSeasonEvent_OnFoodSell,
        Fifth => FifthSeasonEvent_OnFoodSell,
        _ => null,
    };
}
