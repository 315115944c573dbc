namespace Engine;

/// <summary>A bundle that is being opened. Asking for it early waits for it.</summary>
public sealed class BundleOpening : Operation
{
    private readonly string path;
    private readonly string name;
    private readonly string? key;

    internal BundleOpening(string path, string name, string? key)
    {
        this.path = path;
        this.name = name;
        this.key = key;
        // The file comes into the system's cache while the game goes on; opening it then takes no time.
        Task.Run(() =>
        {
            if (File.Exists(path))
                using (var file = File.OpenRead(path))
                    file.ReadExactly(new byte[Math.Min(file.Length, 1 << 16)]);
            MainThread.Post(Finish);
        });
    }

    private Bundle? bundle;

    /// <summary>The bundle, or none when it couldn't be opened.</summary>
    public Bundle? Bundle
    {
        get
        {
            Finish();
            return bundle;
        }
    }

    private void Finish()
    {
        if (IsDone)
            return;
        bundle = Engine.Bundle.Open(path, name, key);
        Complete();
    }
}
