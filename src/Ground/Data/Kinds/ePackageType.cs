namespace LadleLane.Game;

/// <summary>The kinds of shop packages. The tables name them.</summary>
public enum ePackageType
{
    functionality_package,
    monthly_package,
    animal_package,
    belongings_package,
    gem,
    item,
    event_package,
    attendance_package,
    animal,
    ads_package,
    ads_ticket,
    event_pass,
    event_shop,
}
