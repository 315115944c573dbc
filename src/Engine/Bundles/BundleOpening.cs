namespace Engine;

/// <summary>A bundle that is being opened on another thread. Asking for it early waits for it.</summary>
public sealed class BundleOpening : Operation
{
    private readonly string name;
    private readonly Task<Bundle?> reading;
    private Bundle? bundle;
    private bool isCancelled;

    internal BundleOpening(string path, string name, string? key)
    {
        this.name = name;
        var open = Bundle.Get(name);
        reading = Background.Run(() => open ?? Bundle.ReadFile(path, name, key), _ => Finish());
    }

    /// <summary>The bundle, or none when it couldn't be opened.</summary>
    public Bundle? Bundle
    {
        get
        {
            Finish();
            return bundle;
        }
    }

    /// <summary>Nobody waits any more: what is read is closed again.</summary>
    public void Cancel() => isCancelled = true;

    private void Finish()
    {
        if (IsDone)
            return;
        if (isCancelled)
        {
            if (Bundle.Get(name) != reading.GetAwaiter().GetResult())
                reading.Result?.Unload();
            Complete();
            return;
        }
        bundle = Bundle.Publish(name, reading.GetAwaiter().GetResult());
        Complete();
    }
}
