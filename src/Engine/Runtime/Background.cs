namespace Engine;

/// <summary>Background work whose results the main thread waits for. <see cref="GameLoop.RunFor"/> waits for it before each frame, so that simulated runs are deterministic.</summary>
public static class Background
{
    private static int _running;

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

    /// <summary>Blocks until all work is done.</summary>
    public static void Settle() => SpinWait.SpinUntil(static () => Volatile.Read(ref _running) == 0);
}
