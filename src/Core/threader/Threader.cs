using System.Diagnostics;
using QV.Core.Common;
using QV.Core.Threader.Protocol;

namespace QV.Core.Threader;

/// <summary>
/// Repeats three steps on a background thread: the first decides whether to wait, the second does the work, the third decides whether
/// to continue. It checks its flags between the steps, so that other threads can control it.
/// </summary>
public abstract partial class Threader : ClassExtension, IThreader
{
    private CancellationTokenSource _aborting = new();

    public virtual ThreadPriority Priority { get; protected set; } = ThreadPriority.Normal;

    /// <summary>Whether the work of the last cycle succeeded.</summary>
    public virtual bool Succeeded { get; protected set; }

    public virtual bool Initialized { get; protected set; }

    /// <summary>The duration of the last cycle in milliseconds; 0 during a cycle.</summary>
    public virtual long CostTime { get; protected set; }

    public virtual Stopwatch TimeWatch { get; } = new();

    public virtual ThreadPrevOperation? PrevOperation { get; private set; }
    public virtual ThreadCurOperation? CurOperation { get; private set; }
    public virtual ThreadNextOperation? NextOperation { get; private set; }

    /// <summary>Whether the loop is running.</summary>
    public virtual bool Executing { get; protected set; }

    public virtual Thread? Executor { get; private set; }
    public virtual bool Paused { get; set; }

    /// <summary>Whether the loop is only waiting.</summary>
    public virtual bool Sleeping { get; private set; } = true;

    /// <summary>Milliseconds between two cycles.</summary>
    public virtual int SleepInterrupt { get; protected set; } = 500;

    public virtual bool Canceled { get; protected set; }
    public virtual bool Interrupted { get; protected set; }
    public virtual bool Stopped { get; protected set; }

    public virtual int ThreadId => Executor?.ManagedThreadId ?? -1;
    public virtual string? ThreadName => Executor?.Name;
    public virtual bool Activated => Sleeping || Executing || Executor is { IsAlive: true };
    public virtual bool Valid => ThreadId != -1;

    /// <summary>Cancels the waits and transfers of the running loop.</summary>
    protected CancellationToken Aborted => _aborting.Token;

    public virtual string GetThreaderName() => ClassName;

    /// <summary>Sets the three steps; null stands for the worker's own method.</summary>
    public virtual bool Init(ThreadCurOperation? current, ThreadPrevOperation? previous, ThreadNextOperation? next)
    {
        InitOperations(current, previous, next);
        return Initialized = true;
    }

    public virtual bool PrevExecute() => !Initialized || Paused;

    public abstract bool CurExecute();

    public virtual bool NextExecute(bool succeed) => !Stopped && !Canceled && !Interrupted;

    public virtual void Pause() => Paused = true;

    public virtual void Resume() => Paused = false;

    public virtual void Cancel() => Canceled = true;

    public virtual void Stop() => (Interrupted, Sleeping) = (true, false);

    /// <summary>Ends the loop at once, or after the current cycle if the loop itself calls this.</summary>
    public virtual void Abort()
    {
        if (Executor is { } thread && thread != Thread.CurrentThread)
            _aborting.Cancel();
        Executor = null;
        StopWatch();
        (Stopped, Sleeping, Executing) = (true, false, false);
    }

    public virtual void OnFinished() { }

    public virtual void Dispose()
    {
        TimeWatch.Stop();
        CostTime = 0;
        (Executing, Canceled) = (false, false);
        Stop();
    }

    protected void InitOperations(ThreadCurOperation? current, ThreadPrevOperation? previous, ThreadNextOperation? next) =>
        (CurOperation, PrevOperation, NextOperation) = (current ?? CurExecute, previous ?? PrevExecute, next ?? NextExecute);

    protected void StopWatch()
    {
        TimeWatch.Stop();
        CostTime = TimeWatch.ElapsedMilliseconds;
    }
}
