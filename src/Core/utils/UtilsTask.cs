/*
 * Gives the RunTaskAsync overloads one common path: each wraps its work in a function and hands it
 * to Run, which executes it on the pool, calls the callback and logs exceptions. Waiting is done
 * by polling a check on the worker thread, before or after the work depending on the overload.
 * Exceptions from the work or callback don't reach the awaiting caller, who sees a fallback result
 * instead.
 */
using QV.Core.Logs;

namespace QV.Core.Utils;

/// <summary>Runs work on the thread pool; callbacks run in the caller's context, except as noted.</summary>
public static class UtilsTask
{
    /// <summary>
    /// In milliseconds, between two calls of a waiting check.
    /// </summary>
    private const int WaitingStep = 100;

    public delegate bool TaskAction();

    public delegate void TaskCompleted(bool succeeded);

    /// <summary>Returns true to keep waiting.</summary>
    public delegate bool TaskWaitingCheck();

    public static Task RunTaskAsync(TaskAction action, string? tag = null) =>
        Run(() => action(), false, result => Report("Failed", result, tag));

    public static Task<bool> RunTaskAsync(TaskAction action, TaskCompleted? onCompleted, string? tag = null) =>
        Run(() => action(), false, result =>
        {
            // Runs before the report, so a callback that throws also prevents the report.
            onCompleted?.Invoke(result);
            Report("Completed", result, tag);
        });

    public static Task<string?> RunTaskAsync(Func<string?> action, string? tag, Action<string?>? onCompleted) => Run(action, null, onCompleted);

    /// <summary>
    /// A result of -1 can mean that the work threw; the callback is not called then. The text
    /// overload gives null in that case, the float one 0.
    /// </summary>
    public static Task<int> RunTaskAsync(Func<int> action, string? tag, Action<int>? onCompleted) => Run(action, -1, onCompleted);

    public static Task<float> RunTaskAsync(Func<float> action, string? tag, Action<float>? onCompleted) => Run(action, 0, onCompleted);

    /// <summary>Runs the work, then waits.</summary>
    public static Task RunTaskAsync(TaskAction action, TaskWaitingCheck waitCheck, string? tag = null) =>
        Run(() =>
        {
            // The action's result is ignored: the wait follows even when it returns false.
            action();
            return Wait(waitCheck);
        }, false, null);

    /// <summary>Retries until the work succeeds, waiting after each attempt; the callback runs on the worker thread.</summary>
    public static Task RunTaskAsync(TaskAction action, TaskWaitingCheck waitCheck, TaskCompleted onCompleted, int retry, string? tag = null) =>
        Run(() =>
        {
            var succeeded = false;
            // Counts attempts in total: 3 means at most three calls, and 0 means none, with false
            // passed to the callback. An exception from the action ends the loop without a
            // callback.
            for (var left = retry; left > 0 && !succeeded; left--)
            {
                succeeded = action();
                Wait(waitCheck);
            }
            onCompleted(succeeded);
            return succeeded;
        }, false, null);

    /// <summary>Waits, then runs the work.</summary>
    public static Task<bool> RunTaskAsync(TaskAction action, TaskWaitingCheck waitCheck, TaskCompleted? onCompleted, string? tag = null) =>
        Run(() => Wait(waitCheck) && action(), false, result => onCompleted?.Invoke(result));

    public static Task RunTaskUntilAsync(TaskWaitingCheck waitCheck, string? tag = null) => Run(() => Wait(waitCheck), false, null);

    private static async Task<T> Run<T>(Func<T> work, T result, Action<T>? completed)
    {
        try
        {
            // Replaces the fallback only once the work has finished. The await then resumes in the
            // caller's synchronization context, if there is one, which is where the callback runs.
            result = await Task.Run(work);
            completed?.Invoke(result);
        }
        catch (Exception error)
        {
            Logger.Fatal($"UtilsTask::RunTaskAsync():Exception Caught!\n  Exp:{error.GetType().Name}\n  Message:{error.Message}\n  Source:{error.Source}\n  StackTrace:{error.StackTrace}");
        }
        return result;
    }

    /// <summary>
    /// Blocks its thread until the check returns false. The result is true so that it can be
    /// chained with &amp;&amp; or returned as a success.
    /// </summary>
    private static bool Wait(TaskWaitingCheck check)
    {
        while (check())
            Thread.Sleep(WaitingStep);
        return true;
    }

    private static void Report(string what, bool succeeded, string? tag)
    {
        if (!succeeded)
            Logger.Error($"UtilsTask::RunTaskAsync():{what}!{(string.IsNullOrEmpty(tag) ? $"(Result:{succeeded})" : $"(Tag:{tag} - {succeeded})")}");
    }
}
