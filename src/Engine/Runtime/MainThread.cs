using System.Collections.Concurrent;

namespace Engine;

/// <summary>Runs work from other threads on the main thread, at the start of the next frame.</summary>
public sealed class MainThread : SynchronizationContext
{
    private static readonly ConcurrentQueue<(SendOrPostCallback Work, object? State)> Waiting = new();
    private static readonly MainThread Context = new();

    private MainThread() { }

    /// <summary>Whether the caller runs on the main thread.</summary>
    internal static bool IsHere => Current == Context;

    public static void Post(Action work) => Waiting.Enqueue((static state => ((Action)state!)(), work));

    public override void Post(SendOrPostCallback work, object? state) => Waiting.Enqueue((work, state));

    public override void Send(SendOrPostCallback work, object? state)
    {
        if (Current == this)
        {
            work(state);
            return;
        }
        using var done = new ManualResetEventSlim();
        Waiting.Enqueue((_ =>
        {
            try
            {
                work(state);
            }
            finally
            {
                done.Set();
            }
        }, null));
        done.Wait();
    }

    internal static void Pump()
    {
        if (Current != Context)
            SetSynchronizationContext(Context);
        for (var count = Waiting.Count; count > 0 && Waiting.TryDequeue(out var entry); count--)
            Run(entry.Work, entry.State);
    }

    // A method of its own: in the loop, the closure would be allocated even with nothing waiting.
    private static void Run(SendOrPostCallback work, object? state) => Guard.Run(() => work(state));

    internal static void Reset() => Waiting.Clear();
}
