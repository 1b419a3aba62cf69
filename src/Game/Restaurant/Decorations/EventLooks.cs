namespace LadleLane.Game;

/// <summary>Looks and decorations that aren't for sale: they are earned in a season event.</summary>
public static class EventLooks
{
    private const int EarnedInEvent = 3, EventTutorial = 37000;

    public static bool IsFromEvent(ShapeInfo look) => look.Show == EarnedInEvent;

    public static string EventTitle(ShapeInfo look) =>
        TextUtil.GetLocalizingText(TableDataManager.dicSeasonEventInfo.GetValueOrDefault(look.EventUid ?? "")?.TitleKey);

    /// <summary>Takes the player to the event, or says why not.</summary>
    /// <param name="isLeft">Off for what the player has all of: there is nothing more to go for.</param>
    public static void GoToEvent(ShapeInfo look, bool isLeft = true)
    {
        if (!TutorialUtil.HasClearedTutorial(EventTutorial)) MessagePopup.Show("not_available_skins");
        else if (!isLeft || !IsFromEvent(look) || look.EventUid is not { Length: > 0 } uid) return;
        else if (UserData.SeasonEvent.GetSeasonEventData(uid)?.IsOpen == true) G.Msg.Publish(new OnGoToSeasonEvent(uid));
        else MessagePopup.ShowString(TextUtil.Format("event_get_message", EventTitle(look)));
    }
}
