using System.Collections;

namespace Engine;

/// <summary>A coroutine: work over many frames, written as an iterator that yields what to wait for.</summary>
/// <remarks>
/// null waits for the next frame; <see cref="Wait"/> for scaled seconds or the frame's end; an <see cref="IWaitable"/>
/// (an operation, another routine) until it is done; an iterator is run as a nested routine.
/// </remarks>
public sealed class Routine : IWaitable
{
    private readonly Stack<IEnumerator> _stack = new();
    private object? _waitingFor;
    private double _until;
    private bool _isRunning;

    internal Routine(Component host, IEnumerator steps)
    {
        Host = host;
        _stack.Push(steps);
    }

    public bool IsDone { get; private set; }

    internal Component Host { get; }

    internal bool WantsFrameEnd => ReferenceEquals(_waitingFor, Wait.ForFrameEnd);

    /// <summary>Stops the routine at its current wait; its finally blocks run.</summary>
    public void Stop()
    {
        if (IsDone)
            return;
        IsDone = true;
        // A routine that stops itself is disposed when the running step returns.
        if (!_isRunning)
            DisposeAll();
    }

    internal bool IsReady()
    {
        return _waitingFor switch
        {
            null => true,
            Wait { Seconds: >= 0 } => Clock.Now >= _until - 1e-6,
            IWaitable waitable => waitable.IsDone,
            _ => true,
        };
    }

    /// <summary>Runs to the next wait.</summary>
    internal void Advance()
    {
        _isRunning = true;
        try
        {
            while (!IsDone && _stack.TryPeek(out var steps))
            {
                if (!steps.MoveNext())
                {
                    (_stack.Pop() as IDisposable)?.Dispose();
                    continue;
                }
                if (steps.Current is IEnumerator inner)
                {
                    _stack.Push(inner);
                    continue;
                }
                _waitingFor = steps.Current;
                if (_waitingFor is Wait wait)
                    _until = Clock.Now + wait.Seconds;
                if (_waitingFor is IWaitable { IsDone: true })
                    continue;
                break;
            }
        }
        catch (Exception failure)
        {
            Log.Exception(failure);
            IsDone = true;
        }
        _isRunning = false;
        if (_stack.Count == 0)
            IsDone = true;
        if (IsDone)
            DisposeAll();
    }

    private void DisposeAll()
    {
        while (_stack.TryPop(out var steps))
            if (steps is IDisposable disposable)
                Guard.Run(disposable.Dispose);
    }
}
