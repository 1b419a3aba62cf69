namespace LadleLane.Game;

/// <summary>One dish: what it sells for by now, and the next level of its recipe.</summary>
public sealed class RecipeCell : UpgradeCell
{
    private readonly Label cost = new("cost") { LetterSize = 36, Wraps = false };
    private readonly Label addPercentText = new("addPercentText") { LetterSize = 36, Colour = Tone.Of("fern"), Wraps = false };
    private readonly Label upgradeBtnLevel = new("upgradeBtnLevel") { LetterSize = 34, Wraps = false };

    private readonly Picture lockImage = new("lockImage", "lock")
    {
        Anchor = Anchor.Right,
        Size = new Vector2(84),
        Offset = new Vector2(-124, -3),
    };

    /// <summary>The whole row answers for its lock.</summary>
    private readonly Button lockedBtn = new("lockedBtn") { Anchor = Anchor.Fill };

    private readonly Row worth = new("worth") { Size = new Vector2(0, 50), Gap = 8, Align = 0 };
    private readonly TextButton upgradeBtn;
    private int id;

    public RecipeCell() : base("recipe")
    {
        words.Add(worth).Add(new Picture("gold", "icon_gold") { Size = new Vector2(46) });
        worth.Add(cost);
        worth.Add(new Picture("better", "arrow_better") { Size = new Vector2(46) });
        worth.Add(addPercentText);
        facts.Add(new Picture("book", "hud_recipes") { Size = new Vector2(50) });
        facts.Add(upgradeBtnLevel);
        upgradeBtn = AddButton(new TextButton("upgradeBtn", "") { PartNames = ("upgradeBtnImage", "upgradeBtnCostText") });
        upgradeBtn.AddBehaviour(new AutoClick { GoesOn = () => RecipeUtil.UpgradePreSearch(id).affordable }).onClick += OnClick;
        Add(lockedBtn).Add(lockImage);
        lockedBtn.Clicked += TellWhatIsMissing;
    }

    public double RecipePrice { get; private set; }

    private UCookingData? Station => UserData.Cooking.GetCookingObjectData(id);

    public void Init(int cookingId)
    {
        id = cookingId;
        Name = $"recipe {id}";
        var dish = CookingUtil.GetCookingData(id)!;
        title.SetCatText(TextUtil.GetLocalizingText(dish.FoodNameText));
        AssetAddressUtil.LoadBundleSpriteApply(icon, dish.FoodIconImage);
        upgradeBtn.Mark(id == CookingUtil.FirstStation && RecipeUtil.PlayingFirstTutorial ? "tuto_recipe" : "");
        Refresh();
    }

    public new void Refresh()
    {
        ShowLock(Station is null);
        if (Station is not { } station) return;
        var percent = RecipeUtil.GetRecipeResearchCurrentPercent(id);
        RecipePrice = RecipeUtil.GetRecipeResearchUpgradePrice(id);
        // Two levels stand in this row: the tag tells the station's, the line over the button the recipe's.
        level.SetCatText("<sprite name=station>Lv." + TextUtil.ToCurrencyString(station.level));
        upgradeBtn.Price = RecipePrice == 0 ? "FREE" : "<sprite name=icon_recipe>" + TextUtil.ToCurrencyString(RecipePrice);
        addPercentText.SetCatText($"{percent}%");
        cost.SetCatText(TextUtil.ToCurrencyString((percent * 0.01 + 1) * CookingUtil.GetFoodPrice(id, station.level)));
        upgradeBtnLevel.SetCatText("Lv. " + TextUtil.ToCurrencyString(station.recipeLevel));
        PoorCheck();
    }

    public void PoorCheck() => upgradeBtn.Colour = RecipePrice > UserData.Info.RecipePoint ? ButtonColour.Grey : ButtonColour.Blue;

    public void OnClick()
    {
        if (Station is null) return;
        if (RecipeUtil.RecipeResearchUpgrade(id) is null)
        {
            MessagePopup.ShowString(StatusCodeUtil.GetStatusMessage(StatusCode.RECIPEPOINT_LACK));
            return;
        }
        Refresh();
        CelebrateLevel();
    }

    protected override void Subscribe()
    {
        UserData.Cooking.OnChangedDelegate += Refresh;
        UserData.Info.OnChangedRecipePoint += PoorCheck;
    }

    protected override void Unsubscribe()
    {
        UserData.Cooking.OnChangedDelegate -= Refresh;
        UserData.Info.OnChangedRecipePoint -= PoorCheck;
    }

    private void TellWhatIsMissing() => MessagePopup.ShowString(TextUtil.Format("guide_CraftingCookArea", title.Text));

    private void ShowLock(bool locked)
    {
        Look = locked ? Looks.PaleCell : Looks.Cell;
        icon.Grey = locked;
        lockImage.SetActive(locked);
        lockedBtn.SetActive(locked);
        deal.SetActive(!locked);
        worth.SetActive(!locked);
        level.Parent!.SetActive(!locked);
    }
}
