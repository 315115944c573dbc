namespace Engine;

/// <summary>The thread that unpacks long clips, so that neither a late frame nor a slow read is heard.</summary>
internal static class AudioFeeder
{
    private static readonly List<StreamedReader> Readers = [];
    private static Thread? thread;

    public static void Add(StreamedReader reader)
    {
        lock (Readers)
        {
            Readers.Add(reader);
            if (thread is not null)
                return;
            thread = new Thread(Run) { IsBackground = true, Name = "Sound feeder", Priority = ThreadPriority.AboveNormal };
            thread.Start();
        }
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
            Thread.Sleep(50);
        }
    }
}
