using System.Diagnostics;
using QV.Core.Common;
using QV.Core.Threader.Protocol;

namespace QV.Core.Threader;

/// <summary>
/// A worker that repeats three steps on a thread of its own: the first says whether to wait, the second works, the third says whether
/// to go on. Others steer it through its flags, which it looks at between the steps.
/// </summary>
public abstract partial class Threader : ClassExtension, IThreader
{
    private CancellationTokenSource _aborting = new();

    public virtual ThreadPriority Priority { get; protected set; } = ThreadPriority.Normal;

    /// <summary>What the latest work gave.</summary>
    public virtual bool Succeeded { get; protected set; }

    public virtual bool Initialized { get; protected set; }

    /// <summary>Milliseconds of the latest cycle; 0 while one runs.</summary>
    public virtual long CostTime { get; protected set; }

    public virtual Stopwatch TimeWatch { get; } = new();

    public virtual ThreadPrevOperation? PrevOperation { get; private set; }
    public virtual ThreadCurOperation? CurOperation { get; private set; }
    public virtual ThreadNextOperation? NextOperation { get; private set; }

    /// <summary>The thread has begun and its loop hasn't ended.</summary>
    public virtual bool Executing { get; protected set; }

    public virtual Thread? Executor { get; private set; }
    public virtual bool Paused { get; set; }

    /// <summary>The loop only waits.</summary>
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

    /// <summary>Ends waits and transfers of the running loop.</summary>
    protected CancellationToken Aborted => _aborting.Token;

    public virtual string GetThreaderName() => ClassName;

    /// <summary>Takes the three steps; where one is missing, the object's own is used.</summary>
    public virtual bool Init(ThreadCurOperation? current, ThreadPrevOperation? previous, ThreadNextOperation? next)
    {
        InitOperations(current, previous, next);
        Initialized = true;
        return CurOperation is not null;
    }

    public virtual bool PrevExecute() => !Initialized || Paused;

    public abstract bool CurExecute();

    public virtual bool NextExecute(bool succeed)
    {
        if (!Stopped && !Canceled && !Interrupted)
            return true;
        Executing = false;
        return false;
    }

    public virtual void Pause() => Paused = true;

    public virtual void Resume() => Paused = false;

    public virtual void Cancel() => Canceled = true;

    public virtual void Stop() => (Interrupted, Sleeping) = (true, false);

    /// <summary>Ends the loop at once; called by the loop itself, it ends after this call.</summary>
    public virtual void Abort()
    {
        var thread = Executor;
        Executor = null;
        StopWatch();
        (Executing, Stopped, Sleeping) = (false, true, false);
        if (thread is not null && thread != Thread.CurrentThread)
            _aborting.Cancel();
    }

    public virtual void OnFinished() { }

    public virtual void Dispose()
    {
        TimeWatch.Stop();
        CostTime = 0;
        (Executing, Canceled, Interrupted) = (false, false, false);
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
