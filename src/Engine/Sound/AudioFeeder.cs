namespace Engine;

/// <summary>The thread that decodes long clips, so that neither a long frame nor slow disk access causes dropouts.</summary>
internal static class AudioFeeder
{
    private const int MillisecondsBetween = 50;

    private static readonly List<StreamedReader> Readers = [];
    private static readonly AutoResetEvent Woken = new(false);
    private static Thread? _thread;

    /// <summary>Called when a reader needs samples immediately. It may be new, or older than the device.</summary>
    public static void Add(StreamedReader reader)
    {
        // Without an audio device, nothing is played in real time, so the reader decodes when it is read.
        if (!AudioOutput.HasDevice)
            return;
        lock (Readers)
        {
            if (!Readers.Contains(reader))
                Readers.Add(reader);
            if (_thread is null)
            {
                _thread = new Thread(Run) { IsBackground = true, Name = "Sound feeder", Priority = ThreadPriority.AboveNormal };
                _thread.Start();
            }
        }
        Woken.Set();
    }

    private static void Run()
    {
        while (true)
        {
            StreamedReader[] all;
            lock (Readers)
            {
                // Nothing left to decode: the next long clip starts a new thread.
                if (Readers.Count == 0)
                {
                    _thread = null;
                    return;
                }
                all = [.. Readers];
            }
            foreach (var reader in all)
                if (!reader.Feed())
                    lock (Readers)
                        Readers.Remove(reader);
            Woken.WaitOne(MillisecondsBetween);
        }
    }
}
