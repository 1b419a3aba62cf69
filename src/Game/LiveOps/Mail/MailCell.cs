namespace LadleLane.Game;

/// <summary>One mail, and how its present is taken.</summary>
public sealed partial class MailCell
{
    private UMailData mailData = new();

    public void Init(UMailData mail)
    {
        mailData = mail;
        Name = $"mail {mail.mail_uuid}";
        Unfold();
        MarkForLesson();
        gift.Show(mail.itemId, mail.itemCount);
        ShowWords();
        blockPanel.SetActive(UserData.Info.AreaLevel < mail.can_receive_start_level);
        blockPanelText.SetCatText(TextUtil.Format("Mail_Acquisition_Level_Message", mail.can_receive_start_level));
        RestartTimer();
    }

    public void OnClick()
    {
        var mail = mailData;
        if (mail.can_ad_double_reward)
            YesOrNoPopupAsync.Show("Watch_Ads_Title", "Watch_Ads_Message3", "Yes", "No", AdsClaim, ClaimQuietly);
        else if (Claim(1))
            Confirm(mail, "Received_It");
    }

    /// <summary>False when nothing was paid, as for a mail that has expired under the player's eyes.</summary>
    public bool Claim(int multiplier)
    {
        var mail = MailUtil.Find(mailData.mail_uuid);
        UserData.Mail.Receive(mailData.mail_uuid, multiplier);
        if (mail is { Received: true })
        {
            EffectController.ShowEffect(mail.itemId, mail.itemCount, gift, EffectCameraType.OVERLAY_TO_CANVAS).Forget();
            SoundController.PlaySfx(mail.itemId == "gold" ? eSFX.SFX_RewardFX_Gold : eSFX.SFX_RewardFX_NotGold, true);
            CheckAndNavigate(mail.itemId);
        }
        FoldAway();
        return mail is { Received: true };
    }

    /// <summary>A new look for the first station is shown where it can be put on.</summary>
    private static void CheckAndNavigate(string itemId)
    {
        if (KindOf(itemId) != ItemType.COOKING_SKIN || !int.TryParse(itemId, out var shape)) return;
        if (CookingUtil.GetCookingData(CookingUtil.FirstStation)?.ShapeList.Contains(shape) != true) return;
        foreach (var popup in Popups.Up.ToList()) popup.Hide();
        G.Msg.Publish(new OnBuildingTapped(CraftBuildType.COOK, CookingUtil.FirstStation, IsOwned: true, ShowsLooks: true));
    }

    /// <summary>An animal friend announces itself.</summary>
    private static void Confirm(UMailData mail, string textId)
    {
        if (KindOf(mail.itemId) != ItemType.ANIMAL_FRIEND) MessagePopup.Show(textId);
    }

    /// <summary>One purchase brings several mails, so each of them is named after its goods.</summary>
    private void ShowWords()
    {
        var wasBought = mailData.isIap || mailData.orderId != "";
        var goods = wasBought ? TextUtil.GetLocalizingText(NItemUtil.GetItemInfo(mailData.itemId)?.ItemLocalName) : "";
        titleText.SetCatText(goods == "" ? mailData.title : goods);
        contentText.SetCatText(goods == "" ? mailData.content : $"{mailData.title}\n{mailData.content}");
    }

    private static ItemType? KindOf(string itemId) => (ItemType?)NItemUtil.GetItemInfo(itemId)?.ItemType;

    private Task ClaimQuietly() => Task.FromResult(Claim(1));

    private Task AdsClaim()
    {
        RewardedFilm.Show("post_double_receive", ClaimDouble);
        return Task.CompletedTask;
    }

    private void ClaimDouble()
    {
        if (Claim(2)) Confirm(mailData, "Received_It2");
    }

    private void MarkForLesson() => btn.Mark((mailData.force_order, mailData.mail_uuid) switch
    {
        (1, "First_1") => "tuto_1_mail",
        (1, "First_2") => "tuto_2_mail",
        _ => "",
    });
}
