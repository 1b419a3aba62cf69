using System.Globalization;
using System.Text;
using System.Text.Json;

namespace LadleLane.Game;

/// <summary>The orders that the game has not confirmed yet, a file each, so that they outlive a crash.</summary>
/// <param name="dataFolder">They lie in a folder of their own there. Empty: they are only kept in memory.</param>
public sealed class OrderBook(string dataFolder)
{
    private const string Ending = ".order", Counter = "last-number";

    private List<PendingOrder>? pending;
    private long? lastNumber;

    public IReadOnlyList<PendingOrder> Pending => Orders;

    private bool IsKept => dataFolder != "";

    private string Folder => SafeFile.FindFolder(dataFolder, "store");

    private List<PendingOrder> Orders => pending ??= ReadOrders();

    /// <param name="receipt">None: the store writes it.</param>
    public PendingOrder Add(string productId, string? receipt = null)
    {
        var orders = Orders;
        var id = NextId();
        var order = new PendingOrder(id, [productId], receipt ?? ReceiptOf(id, productId));
        Write(id + Ending, JsonSerializer.Serialize(order));
        orders.Add(order);
        return order;
    }

    public void Remove(PendingOrder order)
    {
        if (Orders.RemoveAll(one => one.Id == order.Id) > 0 && IsKept) File.Delete(SafeFile.Find(Folder, order.Id + Ending));
    }

    private static string ReceiptOf(string orderId, string productId) =>
        JsonSerializer.Serialize(new { Store = "LadleLane", Payload = productId, orderId });

    /// <summary>
    /// An id that came twice would be paid once. The time tells ids apart when the counter is lost, and the other way round.
    /// </summary>
    private string NextId()
    {
        lastNumber = (lastNumber ?? ReadCounter()) + 1;
        Write(Counter, lastNumber.Value.ToString(CultureInfo.InvariantCulture));
        return string.Create(CultureInfo.InvariantCulture, $"{Clocks.UtcNow:yyyyMMdd-HHmmss}-{lastNumber:0000}");
    }

    private long ReadCounter() =>
        IsKept && SafeFile.Find(Folder, Counter) is var path && File.Exists(path) && long.TryParse(File.ReadAllText(path), out var number)
            ? number
            : 0;

    private void Write(string name, string text)
    {
        if (IsKept) SafeFile.Write(Folder, name, Encoding.UTF8.GetBytes(text));
    }

    private List<PendingOrder> ReadOrders() => IsKept && Directory.Exists(Folder)
        ? [.. Directory.GetFiles(Folder, "*" + Ending).Order(StringComparer.Ordinal).Select(ReadOrder).OfType<PendingOrder>()]
        : [];

    /// <summary>A damaged one stays where it is and keeps no other from being handed over.</summary>
    private PendingOrder? ReadOrder(string path)
    {
        try
        {
            var order = JsonSerializer.Deserialize<PendingOrder>(File.ReadAllBytes(SafeFile.Find(Folder, Path.GetFileName(path))));
            if (order is { ProductIds: not null } && order.Id == Path.GetFileNameWithoutExtension(path)) return order;
            throw new JsonException("it is not the order that its name says");
        }
        catch (JsonException damage)
        {
            Log.Warn($"{path} can't be read: {damage.Message}");
            return null;
        }
    }
}
