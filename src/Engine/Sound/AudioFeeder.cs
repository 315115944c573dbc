namespace Engine;

/// <summary>The thread that unpacks long clips, so that neither a late frame nor a slow read is heard.</summary>
internal static class AudioFeeder
{
    private const int MillisecondsBetween = 50;

    private static readonly List<StreamedReader> Readers = [];
    private static readonly AutoResetEvent Woken = new(false);
    private static Thread? thread;

    public static void Add(StreamedReader reader)
    {
        // Without a device nothing is heard, and readers can wait for their samples.
        if (!AudioOutput.HasDevice)
        {
            reader.Feed();
            return;
        }
        lock (Readers)
        {
            Readers.Add(reader);
            if (thread is null)
            {
                thread = new Thread(Run) { IsBackground = true, Name = "Sound feeder", Priority = ThreadPriority.AboveNormal };
                thread.Start();
            }
        }
        Woken.Set();
    }

    /// <summary>Called when a reader needs new samples at once.</summary>
    public static void Wake(StreamedReader reader)
    {
        if (AudioOutput.HasDevice)
            Woken.Set();
        else
            reader.Feed();
    }

    private static void Run()
    {
        while (true)
        {
            StreamedReader[] all;
            lock (Readers)
            {
                // Nothing left to feed: the next long clip starts a new thread.
                if (Readers.Count == 0)
                {
                    thread = null;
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
