namespace Engine;

/// <summary>Work on other threads whose results the main thread waits for. In simulated time it takes no time, so that every run goes the same way.</summary>
public static class Background
{
    private static int running;

    /// <summary>Runs work on another thread, then hands its task to the main thread.</summary>
    public static Task<T> Run<T>(Func<T> work, Action<Task<T>> then)
    {
        Interlocked.Increment(ref running);
        var task = Task.Run(work);
        task.ContinueWith(done =>
        {
            MainThread.Post(() => then(done));
            Interlocked.Decrement(ref running);
        }, TaskScheduler.Default);
        return task;
    }

    /// <summary>Waits until everything has been handed over.</summary>
    public static void Settle() => SpinWait.SpinUntil(static () => Volatile.Read(ref running) == 0);
}
