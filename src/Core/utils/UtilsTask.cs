using QV.Core.Logs;

namespace QV.Core.Utils;

/// <summary>Runs work on another thread; what follows it runs where the call was made.</summary>
public static class UtilsTask
{
    private const int WaitingStep = 100;

    public delegate bool TaskAction();

    public delegate void TaskCompleted(bool iSucceeded);

    /// <summary>True while waiting must go on.</summary>
    public delegate bool TaskWaitingCheck();

    public static Task RunTaskAsync(TaskAction iAction, string? iTag = null) =>
        Run(() => iAction(), false, result => Report("Failed", result, iTag));

    public static Task<bool> RunTaskAsync(TaskAction iAction, TaskCompleted? iOnCompleted, string? iTag = null) =>
        Run(() => iAction(), false, result =>
        {
            iOnCompleted?.Invoke(result);
            Report("Completed", result, iTag);
        });

    public static Task<string?> RunTaskAsync(Func<string?> iAction, string? iTag, Action<string?>? iOnCompleted) => Run(iAction, null, iOnCompleted);

    public static Task<int> RunTaskAsync(Func<int> iAction, string? iTag, Action<int>? iOnCompleted) => Run(iAction, -1, iOnCompleted);

    public static Task<float> RunTaskAsync(Func<float> iAction, string? iTag, Action<float>? iOnCompleted) => Run(iAction, 0, iOnCompleted);

    /// <summary>Works, then waits.</summary>
    public static Task RunTaskAsync(TaskAction iAction, TaskWaitingCheck iWaitCheck, string? iTag = null) =>
        Run(() =>
        {
            iAction();
            return Wait(iWaitCheck);
        }, false, null);

    /// <summary>Works until it succeeds or the tries are used up, waiting after each; the callback comes from the worker.</summary>
    public static Task RunTaskAsync(TaskAction iAction, TaskWaitingCheck iWaitCheck, TaskCompleted iOnCompleted, int iRetry, string? iTag = null) =>
        Run(() =>
        {
            var succeeded = false;
            for (var left = iRetry; left > 0 && !succeeded; left--)
            {
                succeeded = iAction();
                Wait(iWaitCheck);
            }
            iOnCompleted(succeeded);
            return succeeded;
        }, false, null);

    /// <summary>Waits, then works.</summary>
    public static Task<bool> RunTaskAsync(TaskAction iAction, TaskWaitingCheck iWaitCheck, TaskCompleted? iOnCompleted, string? iTag = null) =>
        Run(() => Wait(iWaitCheck) && iAction(), false, result => iOnCompleted?.Invoke(result));

    public static Task RunTaskUntilAsync(TaskWaitingCheck iWaitCheck, string? iTag = null) => Run(() => Wait(iWaitCheck), false, null);

    private static async Task<T> Run<T>(Func<T> work, T result, Action<T>? completed)
    {
        try
        {
            result = await Task.Run(work);
            completed?.Invoke(result);
        }
        catch (Exception error)
        {
            Logger.Fatal($"UtilsTask::RunTaskAsync():Exception Caught!\n  Exp:{error.GetType().Name}\n  Message:{error.Message}\n  Source:{error.Source}\n  StackTrace:{error.StackTrace}");
        }
        return result;
    }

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
