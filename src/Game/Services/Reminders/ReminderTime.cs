namespace LadleLane.Game;

/// <summary>When a kind of reminder is due, as the feature knows that it is about.</summary>
/// <param name="IsWanted">There is something to wait for, and the player knows the feature.</param>
public sealed record ReminderTime(NotificationController.eNotiType Type, Func<TimeSpan> Left, Func<bool> IsWanted);

/// <summary>On a feature's static method that gives its <see cref="ReminderTime"/>.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class RemindsAttribute : Attribute;
