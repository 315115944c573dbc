using System.Collections.Concurrent;

namespace Engine;

// Files that are written at the end of the frame, on another thread. Reading returns the new text at once; failed writes are retried.
public static partial class KeptFile
{
    /// <summary>Seconds between two tries.</summary>
    private const double Pause = 10;

    private static readonly ConcurrentDictionary<string, WaitingText> Waiting = new();
    private static Task _writing = Task.CompletedTask;
    private static double _nextTry;

    /// <summary>Whether a text couldn't be written yet.</summary>
    public static bool IsStuck { get; private set; }

    private sealed class WaitingText(Func<string> make)
    {
        private readonly Lazy<string> _text = new(make);

        public string Text => _text.Value;

        public bool HasFailed { get; set; }
    }

    /// <summary>Writes a text at the end of the frame, and retries until that succeeds; reading returns the new text at once.</summary>
    /// <param name="make">Makes the text when it is first needed, so that all changes of a frame are written together.</param>
    public static void WriteSurely(string path, Func<string> make) => Waiting[path] = new(make);

    /// <summary>Deletes a file, unless another program holds it.</summary>
    public static void Delete(string path)
    {
        Waiting.TryRemove(path, out _);
        // A write in progress would restore the file.
        Task.WaitAny(_writing);
        Discard(path);
    }

    private static void Discard(string path)
    {
        try
        {
            File.Delete(path);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Warning(failure.Message);
        }
    }

    /// <summary>Starts to write the pending texts; failed ones are retried only after a pause.</summary>
    /// <param name="isLast">Writes all of them and blocks until that is done, since the program ends.</param>
    internal static void WriteWaiting(bool isLast = false)
    {
        if (isLast)
            Task.WaitAny(_writing);
        if (!Waiting.IsEmpty && _writing.IsCompleted)
            BeginToWrite(isLast || Clock.RealNow >= _nextTry);
        if (isLast)
            Task.WaitAny(_writing);
    }

    private static void BeginToWrite(bool triesAgain)
    {
        if (triesAgain)
            _nextTry = Clock.RealNow + Pause;
        var texts = new List<KeyValuePair<string, WaitingText>>();
        foreach (var entry in Waiting)
            if (!entry.Value.HasFailed || triesAgain)
            {
                if (Guard.Run(static text => _ = text.Text, entry.Value))
                    texts.Add(entry);
                else
                    Waiting.TryRemove(entry);
            }
        if (texts.Count > 0)
            _writing = Background.Run(() => WriteAll(texts), static done => done.GetAwaiter().GetResult());
    }

    private static bool WriteAll(List<KeyValuePair<string, WaitingText>> texts)
    {
        foreach (var entry in texts)
        {
            entry.Value.HasFailed = !Write(entry.Key, entry.Value.Text);
            // Removes only this text: a newer one for the same file stays pending.
            if (!entry.Value.HasFailed)
                Waiting.TryRemove(entry);
        }
        return IsStuck = Waiting.Values.Any(static text => text.HasFailed);
    }
}
