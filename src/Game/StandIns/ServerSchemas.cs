namespace LadleLane.Game;

/// <summary>Stand in for what the server tells of purchases and invites, until the game asks it.</summary>
public sealed record PurchasedDataSchema(string ShopIdx, int Count, DateTime PurchaseDate);

public sealed record MonthlyPassSchema(string ShopIdx, DateTime StartTime, DateTime EndTime);

public sealed record InviteRewardSchema(int idx, int receivedCount);
