namespace LadleLane.Game;

/// <summary>One order of a promotion product that has been granted.</summary>
public sealed class UPlayPointInfo
{
    public string? productId { get; set; }
    public string? received_date { get; set; }
    public string? orderId { get; set; }
}

/// <summary>Remembers the promotion products that were granted, so that no order is granted twice.</summary>
public sealed class UserPlayPoint : UserList<UPlayPointInfo>
{
    private readonly Dictionary<string, int> countOfProduct = [];

    public override string keyName => "UserPlayPoint";

    public int AllCount { get; private set; }

    public bool CheckOrderId(string orderId) => Records.Exists(order => order.orderId == orderId);

    public void AddProductId(string productId, string orderId)
    {
        Records.Add(new UPlayPointInfo
        {
            productId = productId,
            received_date = TimeText.Write(TimeUtil.Now),
            orderId = orderId,
        });
        Init();
    }

    public void Init()
    {
        AllCount = Records.Count;
        countOfProduct.Clear();
        foreach (var (productId, count) in Records.CountBy(order => order.productId ?? ""))
            countOfProduct[productId] = count;
    }

    /// <summary>Of the products bought, those that are still to be granted, and how many of each.</summary>
    public (bool addable, Dictionary<string, int>? products) CheckAddable(List<string> productIds)
    {
        if (productIds.Count < AllCount)
        {
            Log.Error("플레이 포인트 구매 기록 수 보다 받은 수가 더 많음");
            return (false, null);
        }
        var products = new Dictionary<string, int>();
        foreach (var (productId, bought) in productIds.CountBy(id => id))
        {
            var left = bought - countOfProduct.GetValueOrDefault(productId);
            if (left > 0) products.Add(productId, left);
        }
        return (products.Count > 0, products);
    }

    protected override void InitData()
    {
        base.InitData();
        Init();
    }

    protected override void OnReplaced() => Init();
}
