using System.Diagnostics;

namespace QV.Core.Threader.Protocol;

/// <summary>A worker with one background thread.</summary>
public interface IThreader
{
    int ThreadId { get; }
    string? ThreadName { get; }
    bool Initialized { get; }
    bool Valid { get; }
    Stopwatch TimeWatch { get; }
    Thread? Executor { get; }
    ThreadPriority Priority { get; }
    long CostTime { get; }
    bool Executing { get; }
    bool Sleeping { get; }
    int SleepInterrupt { get; }
    bool Activated { get; }
    bool Stopped { get; }
    bool Succeeded { get; }
    string GetThreaderName();
    ThreadPrevOperation? PrevOperation { get; }
    ThreadCurOperation? CurOperation { get; }
    ThreadNextOperation? NextOperation { get; }
    void Execute();
    bool Paused { get; set; }
    void Pause();
    void Resume();
    bool Canceled { get; }
    void Cancel();
    bool Interrupted { get; }
    void Stop();
    void Abort();
}
