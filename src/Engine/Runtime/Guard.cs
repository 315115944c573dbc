namespace Engine;

/// <summary>Runs callbacks so that exceptions are logged instead of passed to the caller. If one handler of an event fails, the others still run.</summary>
public static class Guard
{
    /// <returns>Whether nothing failed.</returns>
    public static bool Run(Action? action)
    {
        var isWell = true;
        foreach (var handler in Delegate.EnumerateInvocationList(action))
        {
            try
            {
                handler();
            }
            catch (Exception failure)
            {
                Log.Exception(failure);
                isWell = false;
            }
        }
        return isWell;
    }

    /// <inheritdoc cref="Run(Action)"/>
    public static bool Run<T>(Action<T>? action, T argument)
    {
        var isWell = true;
        foreach (var handler in Delegate.EnumerateInvocationList(action))
        {
            try
            {
                handler(argument);
            }
            catch (Exception failure)
            {
                Log.Exception(failure);
                isWell = false;
            }
        }
        return isWell;
    }

    /// <inheritdoc cref="Run(Action)"/>
    public static bool Run<T1, T2>(Action<T1, T2>? action, T1 first, T2 second)
    {
        var isWell = true;
        foreach (var handler in Delegate.EnumerateInvocationList(action))
            isWell &= Run(static call => call.handler(call.first, call.second), (handler, first, second));
        return isWell;
    }
}
