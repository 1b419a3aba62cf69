namespace LadleLane.Game;

/// <summary>Stands in until the attendance board offers its pass.</summary>
public static class AttendanceGiftPopup
{
    public static VoidDelegate? OnPurchased;
}
