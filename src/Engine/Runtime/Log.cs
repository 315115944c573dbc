using System.Collections.Concurrent;

namespace Engine;

/// <summary>The program's log. Any thread can write to it; listeners are called on the main thread.</summary>
public static class Log
{
    private static readonly ConcurrentQueue<(string Text, string Stack, LogType Type)> Waiting = new();
    private static int _mainThread = Environment.CurrentManagedThreadId;

    /// <summary>Raised on the main thread for every message: text, stack trace, type.</summary>
    public static event Action<string, string, LogType>? Received;

    /// <summary>Raised immediately on the thread that wrote the message: for log files and the terminal.</summary>
    public static event Action<string, string, LogType>? Written;

    public static void Info(object? message) => Write(message?.ToString() ?? "null", "", LogType.Log);

    public static void Warning(object? message) => Write(message?.ToString() ?? "null", "", LogType.Warning);

    public static void Error(object? message) => Write(message?.ToString() ?? "null", "", LogType.Error);

    public static void Exception(Exception exception) =>
        Write($"{exception.GetType().Name}: {exception.Message}", exception.ToString(), LogType.Exception);

    public static void Write(string text, string stack, LogType type)
    {
        Written?.Invoke(text, stack, type);
        if (Environment.CurrentManagedThreadId == _mainThread)
            Raise(text, stack, type);
        else
            Waiting.Enqueue((text, stack, type));
    }

    /// <summary>Makes the calling thread the main thread.</summary>
    internal static void ClaimMainThread() => _mainThread = Environment.CurrentManagedThreadId;

    /// <summary>Delivers the messages that other threads have written since the last call.</summary>
    internal static void Deliver()
    {
        while (Waiting.TryDequeue(out var message))
            Raise(message.Text, message.Stack, message.Type);
    }

    internal static void Reset()
    {
        Received = null;
        Written = null;
        Waiting.Clear();
        ClaimMainThread();
    }

    // A failing listener must affect neither the others nor the caller.
    private static void Raise(string text, string stack, LogType type)
    {
        if (Received is not { } listeners)
            return;
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                listener(text, stack, type);
            }
            catch (Exception failure)
            {
                Written?.Invoke($"A log listener failed: {failure.Message}", failure.ToString(), LogType.Error);
            }
        }
    }
}
