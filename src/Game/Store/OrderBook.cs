using System.Globalization;
using System.Text;
using System.Text.Json;

namespace LadleLane.Game;

/// <summary>The orders that the game has not confirmed yet, a file each, so that they outlive a crash.</summary>
/// <param name="folder">Empty: they are only kept in memory.</param>
public sealed class OrderBook(string folder)
{
    private const string Ending = ".order", Counter = "last-number";

    private List<PendingOrder>? pending;
    private long? lastNumber;

    public IReadOnlyList<PendingOrder> Pending => Orders;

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
        if (Orders.RemoveAll(one => one.Id == order.Id) > 0 && folder != "") File.Delete(Path.Combine(folder, order.Id + Ending));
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

    private long ReadCounter()
    {
        var path = Path.Combine(folder, Counter);
        return folder != "" && File.Exists(path) && long.TryParse(File.ReadAllText(path), out var number) ? number : 0;
    }

    private void Write(string name, string text)
    {
        if (folder != "") SafeFile.Write(folder, name, Encoding.UTF8.GetBytes(text));
    }

    private List<PendingOrder> ReadOrders() => Directory.Exists(folder)
        ? [.. Directory.GetFiles(folder, "*" + Ending).Order(StringComparer.Ordinal).Select(ReadOrder).OfType<PendingOrder>()]
        : [];

    /// <summary>A damaged one stays where it is and keeps no other from being handed over.</summary>
    private static PendingOrder? ReadOrder(string path)
    {
        try
        {
            var order = JsonSerializer.Deserialize<PendingOrder>(File.ReadAllBytes(path));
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
