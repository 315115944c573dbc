namespace Engine;

/// <summary>Background work whose results the main thread waits for. <see cref="GameLoop.RunFor"/> waits for it before each frame, so that simulated runs are deterministic.</summary>
public static class Background
{
    private static int _running;
    private static int _awaitedFrame;

    /// <summary>Whether this frame has waited for all work, and shall not depend on the machine's speed.</summary>
    internal static bool IsAwaited => _awaitedFrame == Clock.FrameCount;

    /// <summary>Runs work on the thread pool, then calls back on the main thread with its task.</summary>
    public static Task<T> Run<T>(Func<T> work, Action<Task<T>> then)
    {
        Interlocked.Increment(ref _running);
        var task = Task.Run(work);
        task.ContinueWith(done =>
        {
            MainThread.Post(() => then(done));
            Interlocked.Decrement(ref _running);
        }, TaskScheduler.Default);
        return task;
    }

    public static void Run(Action work, Action<Task> then) => Run(() =>
    {
        work();
        return true;
    }, then);

    /// <summary>Blocks until all work is done, before a simulated frame.</summary>
    public static void Settle()
    {
        _awaitedFrame = Clock.FrameCount + 1;
        SpinWait.SpinUntil(static () => Volatile.Read(ref _running) == 0);
    }
}
