using R3;

namespace LadleLane.Engine;

/// <summary>Lets observables count our frames and our unscaled time.</summary>
internal sealed class LoopFrames : FrameProvider
{
    private static LoopFrames current = new();
    private readonly List<IFrameRunnerWorkItem> items = [];

    public static void Install()
    {
        current = new LoopFrames();
        ObservableSystem.DefaultFrameProvider = current;
        ObservableSystem.DefaultTimeProvider = new LoopTime();
        ObservableSystem.RegisterUnhandledExceptionHandler(failed => Log.Error("An observer failed", failed));
    }

    public static void Tick()
    {
        LoopTime.Tick();
        current.RunItems();
    }

    public override long GetFrameCount() => Clocks.Frame;

    public override void Register(IFrameRunnerWorkItem callback) => items.Add(callback);

    private void RunItems()
    {
        for (int i = 0, count = items.Count; i < count; i++)
            if (!items[i].MoveNext(Clocks.Frame)) items[i] = Finished.Item;
        items.RemoveAll(static item => item == Finished.Item);
    }

    private sealed class Finished : IFrameRunnerWorkItem
    {
        public static readonly Finished Item = new();

        public bool MoveNext(long frameCount) => true;
    }
}
