using System.Runtime.CompilerServices;
using Engine;

public static partial class Util
{
    private static readonly TimeSpan StopTime = TimeSpan.FromSeconds(1);
    private static readonly ConditionalWeakTable<Thread, CancellationTokenSource> Stops = [];

    /// <summary>Creates a thread, without starting it, that logs an exception instead of ending the program.</summary>
    public static Thread SafeCreateThread(Action work) => SafeCreateStoppableThread(_ => work());

    /// <summary>The same for work that can be cancelled through the token.</summary>
    public static Thread SafeCreateStoppableThread(Action<CancellationToken> work)
    {
        var stop = new CancellationTokenSource();
        var thread = new Thread(() =>
        {
            try
            {
                work(stop.Token);
            }
            catch (OperationCanceledException) when (stop.IsCancellationRequested)
            {
            }
            catch (Exception failure)
            {
                LogFailure(failure);
            }
        })
        { IsBackground = true };
        Stops.Add(thread, stop);
        return thread;
    }

    /// <summary>Cancels a thread's work and waits for up to a second until it ends.</summary>
    public static void SafeAbortThread(Thread? thread)
    {
        if (thread is not { IsAlive: true })
            return;
        try
        {
            if (Stops.TryGetValue(thread, out var stop))
                stop.Cancel();
            if (!thread.Join(StopTime))
                throw new TimeoutException("The thread goes on with its work.");
        }
        catch (Exception failure)
        {
            LogFailure(failure);
        }
    }

    public static void SafeLogError(string format, params object?[] args) => Log.Error(args.Length == 0 ? format : string.Format(format, args));

    /// <summary>Does not run the action.</summary>
    public static void SafeDo(Action action) { }

    private static void LogFailure(Exception failure) => SafeLogError("error:{0} StackTrace:{1}", failure.Message, failure.StackTrace);
}
