namespace QV.Core.Threader;

public abstract partial class Threader
{
    private enum Outcome { GoOn, Finish, Abort }

    /// <summary>Starts the loop, unless it runs already.</summary>
    public virtual void Execute()
    {
        if (Executing)
            return;
        TimeWatch.Stop();
        _aborting = new();
        var aborted = _aborting.Token;
        // An abort may come before the thread begins.
        var thread = new Thread(() => Loop(aborted)) { IsBackground = true, Priority = Priority, Name = GetThreaderName() };
        (Executor, Executing, Interrupted) = (thread, true, false);
        thread.Start();
    }

    private void Loop(CancellationToken aborted)
    {
        var outcome = SafeCycle(aborted);
        while (outcome == Outcome.GoOn && !aborted.WaitHandle.WaitOne(SleepInterrupt))
            outcome = SafeCycle(aborted);
        // An abort has set the flags already, and a new loop may have started since.
        if (aborted.IsCancellationRequested)
            return;
        if (outcome == Outcome.Abort)
            Abort();
        StopWatch();
        // The last of the three: its owner may start it anew at once.
        (Sleeping, Stopped, Executing) = (false, true, false);
        OnFinished();
    }

    // An unhandled exception on a thread would end the process.
    private Outcome SafeCycle(CancellationToken aborted)
    {
        try
        {
            return Cycle(aborted);
        }
        catch (Exception failure)
        {
            if (!aborted.IsCancellationRequested)
                Fatal("{0}", failure);
            return Outcome.Abort;
        }
    }

    private Outcome Cycle(CancellationToken aborted)
    {
        if (IsEnding(aborted))
            return Outcome.Abort;
        TimeWatch.Restart();
        CostTime = 0;
        if (PrevOperation is { } before)
            Sleeping = before();
        if (Sleeping)
            return Outcome.GoOn;
        if (!IsEnding(aborted))
            Succeeded = CurOperation!();
        if (IsEnding(aborted))
        {
            StopWatch();
            return Outcome.Abort;
        }
        var again = NextOperation?.Invoke(Succeeded) ?? false;
        StopWatch();
        return again ? Outcome.GoOn : Outcome.Finish;
    }

    // A step may also abort its own loop.
    private bool IsEnding(CancellationToken aborted) => Interrupted || Canceled || Executor is null || aborted.IsCancellationRequested;
}
