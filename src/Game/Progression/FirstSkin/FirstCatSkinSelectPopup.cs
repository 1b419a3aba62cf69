using R3;

namespace LadleLane.Game;

public readonly record struct FirstBelongPreview(string belongsId);

/// <summary>An owner cat that has no coat yet may choose one, for nothing.</summary>
[Popup(FirstCatSkinSelectPopup.popupName)]
public sealed partial class FirstCatSkinSelectPopup : UIPopupCommon
{
    public const string popupName = "First Cat Skin Popup";

    private const float SecondsALetter = 0.05f;

    private readonly List<string> effectTextContents = ["특별히 마음에 들어하는 옷을 입혀 줄테니, 어디 한번 골라보시지..!"];
    private readonly List<FirstCatSkinSelectCell> cells = [];
    private int nextEffectSeq;
    private string belongingsId = "";
    private IDisposable? previews;

    private static bool HasNoSkin => UserData.Cat.GetOwnerCat()!.shape_id == -1;

    private BelongingsInfo Chosen => BelongingsUtil.GetBelongingsInfo(belongingsId)!;

    /// <summary>For a cat that has its coat, the popup stays closed.</summary>
    public static Task<UIPopup> Show() => Open(HasNoSkin);

    public static Task Hide() => Popups.Hide(popupName);

    /// <summary>A tap finishes the line, the next one brings the next line, and after the last the choice.</summary>
    public void PlayingEffectText()
    {
        if (talkText.Shown < talkText.Plain.Length)
        {
            Tween.Kill(talkText);
            talkText.Shown = int.MaxValue;
        }
        else if (nextEffectSeq >= effectTextContents.Count) OpenSelection();
        else
        {
            talkText.SetCatText(effectTextContents[nextEffectSeq++]);
            talkText.Type(SecondsALetter);
        }
    }

    public void OnClick()
    {
        var name = TextUtil.GetLocalizingText(Chosen.Item().ItemLocalName);
        if (HasNoSkin) YesOrNoPopupAsync.Show("선택을 확인해주세요", $"선택하신 {name}을 대표 고양이로 설정할까요?", "OK", "Cancel", Grant);
        else Popup.Hide();
    }

    protected override void OnHide()
    {
        base.OnHide();
        previews?.Dispose();
        cells.ForEach(cell => cell.Destroy());
        cells.Clear();
        EventSystemPersistent.ControlInputModelActive(true);
    }

    private static async Task<UIPopup> Open(bool offers)
    {
        var (choice, popup) = await UIPopupCommonExtensions.Show<FirstCatSkinSelectPopup>(popupName);
        EventSystemPersistent.ControlInputModelActive(true);
        if (!offers) popup.Hide();
        if (!offers || popup.IsUp) return popup;
        choice.Init();
        popup.Show();
        return popup;
    }

    private void Init()
    {
        ShowSelection(false);
        nextEffectSeq = 0;
        talkText.Shown = int.MaxValue;
        PlayingEffectText();
        previews = G.Msg.Receive<FirstBelongPreview>().Subscribe(message => Highlight(message.belongsId));
    }

    private void OpenSelection()
    {
        var skins = BelongingsUtil.GetBelongingsAllWithType(BelongingsPartsType.Skin);
        ShowSelection(true);
        cells.AddRange(skins.Select(skin => grid.Add(new FirstCatSkinSelectCell(skin))));
        Highlight(skins[0].BelongingsId);
    }

    private void Highlight(string id)
    {
        belongingsId = id;
        var shape = CatSkinUtil.GetShapeData(Chosen.CatShapeId)!;
        if (shape.PartsType != (int)CatSkinPartsType.Skin) throw new InvalidOperationException($"Cat shape {shape.Id} is no coat");
        previewCat.TryOn(shape);
        cells.ForEach(cell => cell.Highlight(id));
    }

    private Task Grant()
    {
        UserData.Equipment.FirstFreeSkin(Chosen.ItemId);
        UserData.Cat.UpdateCatCostume(UserData.Cat.GetOwnerCat()!.idx, Chosen.CatShapeId);
        return Hide();
    }

    [Shown(popupName)]
    private static Task ShowSample() => Open(offers: true);
}

public sealed class FirstCatSkinSelectPopupButton : PopupOpenButton
{
    protected override Task Open() => FirstCatSkinSelectPopup.Show();

    protected override void OnClick() => Open().Forget();
}
