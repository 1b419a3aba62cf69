namespace LadleLane.Game;

/// <summary>
/// The buttons around the street, each by the class that opens its popup and the sign that it shows; the sign's name is also
/// the id of its word. A button is there as soon as its class exists.
/// </summary>
internal static class HudButtons
{
    public static readonly (string Class, string Sign)[] Bar =
    [
        ("EmploymentButton", "hud_staff"),
        ("CustomerPopupButton", "hud_customers"),
        ("RecipeInfoPopupButton", "hud_recipes"),
        ("BelongingsPopupButton", "hud_belongings"),
        ("DecoPopupButton", "hud_deco"),
        ("ShopPopupButton", "hud_shop"),
    ];

    public static readonly (string Class, string Sign)[] Left =
    [
        ("MissionPopupButton", "hud_quests"),
        ("AttendancePopupButton", "hud_attendance"),
        ("MailPopupButton", "hud_mail"),
        ("FriendsInfoPopupButton", "hud_friends"),
    ];

    public static readonly (string Class, string Sign)[] Right =
    [
        ("BlessButton", "hud_bless"),
        ("BenefitPopupButton", "hud_benefit"),
        ("TrainingPopupButton", "hud_training"),
        ("CapturePopupButton", "hud_capture"),
    ];

    public static readonly (string Class, string Sign)[] Corner = [("OptionButton", "gear")];

    /// <summary>Puts a button for each class that there is into the line.</summary>
    public static void Fill(Widget line, (string Class, string Sign)[] places, Func<string, string, Button> make)
    {
        foreach (var (name, sign) in places)
            if (BehaviourTypes.Find(name) is { } type) line.Add(make(name, sign)).AddBehaviour((Behaviour)Activator.CreateInstance(type)!);
    }
}
