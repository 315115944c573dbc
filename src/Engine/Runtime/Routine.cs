using System.Collections;

namespace Engine;

/// <summary>A piece of work that goes on over many frames, written as an iterator whose results say what to wait for.</summary>
/// <remarks>
/// null waits for the next frame; <see cref="Wait"/> for scaled seconds or the frame's end; an <see cref="IWaitable"/>
/// (an operation, another routine) until it is done; an iterator runs as an inner routine.
/// </remarks>
public sealed class Routine : IWaitable
{
    private readonly Stack<IEnumerator> stack = new();
    private object? waitingFor;
    private double until;
    private bool isRunning;

    internal Routine(Component host, IEnumerator steps)
    {
        Host = host;
        stack.Push(steps);
    }

    public bool IsDone { get; private set; }

    internal Component Host { get; }

    internal bool WantsFrameEnd => ReferenceEquals(waitingFor, Wait.ForFrameEnd);

    /// <summary>Ends the routine where it waits; its finally blocks run.</summary>
    public void Stop()
    {
        if (IsDone)
            return;
        IsDone = true;
        // A routine that stops itself is disposed when its running segment returns.
        if (!isRunning)
            DisposeAll();
    }

    internal bool IsReady()
    {
        return waitingFor switch
        {
            null => true,
            Wait { Seconds: >= 0 } => Clock.Now >= until - 1e-6,
            IWaitable waitable => waitable.IsDone,
            _ => true,
        };
    }

    /// <summary>Runs to the next wait.</summary>
    internal void Advance()
    {
        isRunning = true;
        try
        {
            while (!IsDone && stack.TryPeek(out var steps))
            {
                if (!steps.MoveNext())
                {
                    (stack.Pop() as IDisposable)?.Dispose();
                    continue;
                }
                if (steps.Current is IEnumerator inner)
                {
                    stack.Push(inner);
                    continue;
                }
                waitingFor = steps.Current;
                if (waitingFor is Wait wait)
                    until = Clock.Now + wait.Seconds;
                if (waitingFor is IWaitable { IsDone: true })
                    continue;
                break;
            }
        }
        catch (Exception failure)
        {
            Log.Exception(failure);
            IsDone = true;
        }
        isRunning = false;
        if (stack.Count == 0)
            IsDone = true;
        if (IsDone)
            DisposeAll();
    }

    private void DisposeAll()
    {
        while (stack.TryPop(out var steps))
            if (steps is IDisposable disposable)
                Guard.Run(disposable.Dispose);
    }
}
