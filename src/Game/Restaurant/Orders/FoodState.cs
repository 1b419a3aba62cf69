namespace LadleLane.Game;

/// <summary>How far an order has come.</summary>
public enum FoodState
{
    NONE,
    ORDER_COMPLETE,
    COOK_PROGRESS,
    COOK_COMPLETE,
    SERVER_MOVE_PROGRESS,
    CUSTOMER_RECEIVED,
    EAT,
    FINISH,
}
