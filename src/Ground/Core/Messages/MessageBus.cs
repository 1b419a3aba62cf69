using R3;

namespace LadleLane.Game;

/// <summary>Lets features tell each other what happened without knowing each other: a message's type is its topic.</summary>
public sealed class MessageBus
{
    private readonly Dictionary<Type, object> topics = [];

    /// <summary>Reaches every receiver before it returns, in the order in which they subscribed. Without receivers it is lost.</summary>
    public void Publish<T>(T message)
    {
        if (topics.TryGetValue(typeof(T), out var topic)) ((Topic<T>)topic).Publish(message);
    }

    /// <summary>Subscribe to it, and end the subscription when the receiver goes: <c>.Subscribe(…).RegisterTo(Alive)</c>.</summary>
    public Observable<T> Receive<T>()
    {
        if (!topics.TryGetValue(typeof(T), out var topic)) topics[typeof(T)] = topic = new Topic<T>();
        return (Topic<T>)topic;
    }

    private sealed class Topic<T> : Observable<T>
    {
        /// <summary>Replaced, never changed, so that receivers can come and go while a message is on its way.</summary>
        private Observer<T>[] receivers = [];

        public void Publish(T message)
        {
            foreach (var receiver in receivers) receiver.OnNext(message);
        }

        protected override IDisposable SubscribeCore(Observer<T> observer)
        {
            receivers = [.. receivers, observer];
            return Disposable.Create(() => receivers = [.. receivers.Where(other => other != observer)]);
        }
    }
}
