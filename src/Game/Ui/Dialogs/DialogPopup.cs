namespace LadleLane.Game;

/// <summary>Somebody talks to the player, line by line. Only an answer leads on.</summary>
[Popup(DialogPopup.popupName)]
public sealed partial class DialogPopup : UIPopupCommon
{
    public const string popupName = "Dialog Popup";

    private const int SpriteTalker = 1;

    private List<DialogInfo> listDialogInfo = [];
    private CancellationTokenSource? playing;
    private string talkerResourceID = "";
    private bool clicked1, clicked2;

    /// <summary>Gives the answer to each line: 1, 2, or 0 for neither.</summary>
    public static async Task<List<int>> Play(DialogUtil.DialogID id)
    {
        var dialog = await Show(id);
        return await dialog.Progress();
    }

    public static async Task<DialogPopup> Show(DialogUtil.DialogID id)
    {
        var (dialog, popup) = await UIPopupCommonExtensions.Show<DialogPopup>(popupName);
        dialog.Init((int)id);
        popup.Show();
        return dialog;
    }

    public void Init(int id)
    {
        listDialogInfo = DialogUtil.GetDialogList(id) ?? throw new ArgumentOutOfRangeException(nameof(id), id, "This dialog has no lines");
        talkerResourceID = "";
    }

    public async Task<List<int>> Progress()
    {
        var token = Newest.Renew(ref playing);
        var answers = new List<int>();
        foreach (var line in listDialogInfo)
        {
            clicked1 = clicked2 = false;
            Refresh(line);
            await Wait.Until(() => clicked1 || clicked2 || !IsVisible, token);
            answers.Add(clicked1 == clicked2 ? 0 : clicked1 ? 1 : 2);
        }
        await Popup.HideAsync();
        return answers;
    }

    public void Refresh(DialogInfo line)
    {
        RefreshTalker(line);
        RefreshParticle(line);
        txtDialog.Localise(line.DialogId);
        Offer(goOption1, line.Option1Id, line.Option1Condition);
        Offer(goOption2, line.Option2Id, line.Option2Condition);
    }

    public void RefreshParticle(DialogInfo line)
    {
        foreach (var effect in listParticleInfo)
            effect.goParticle.SetActive(effect.resourceId == line.ResourceId && effect.animationName == line.Animation);
    }

    public void OnClickOption1() => clicked1 = true;

    public void OnClickOption2() => clicked2 = true;

    [Shown(popupName)]
    private static Task ShowSample() => Play(DialogUtil.DialogID.CottonCandy);

    private static void Offer(TextButton option, string? textId, string? condition)
    {
        option.SetActive(!string.IsNullOrEmpty(textId) && DialogUtil.IsConditionGood(condition));
        option.Text = textId ?? "";
    }

    /// <summary>A line that names nobody is spoken by the one before.</summary>
    private void RefreshTalker(DialogInfo line)
    {
        var isPicture = line.ResourecType == SpriteTalker;
        imgTalker.SetActive(isPicture);
        window.SetActive(!isPicture);
        if (string.IsNullOrEmpty(line.ResourceId)) return;
        if (line.ResourceId != talkerResourceID) BringIn(line.ResourceId, isPicture);
        if (!isPicture) targetSG?.GetBelow<Animator>()?.Play(line.Animation);
    }

    private void BringIn(string talker, bool isPicture)
    {
        talkerResourceID = talker;
        targetSG?.Destroy();
        targetSG = isPicture ? null : Props.Make(talker, window.Set);
        if (isPicture) AssetAddressUtil.LoadBundleSpriteApply(imgTalker, talker);
    }
}
