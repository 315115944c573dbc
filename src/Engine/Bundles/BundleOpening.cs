namespace Engine;

/// <summary>A bundle that is being opened on another thread. Asking for it early waits for it.</summary>
public sealed class BundleOpening : Operation
{
    /// <summary>The openings under way by file path, so that no file is read twice.</summary>
    private static readonly Dictionary<string, BundleOpening> UnderWay = [];

    private readonly string path;
    private readonly string name;
    private readonly Task<Bundle?> reading;
    private Bundle? bundle;
    private bool isCancelled;

    private BundleOpening(string path, string name, string? key)
    {
        (this.path, this.name) = (path, name);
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

    /// <summary>Closes the bundle as soon as it is read, unless it is asked for again before that.</summary>
    public void Cancel() => isCancelled = true;

    internal static BundleOpening Begin(string path, string name, string? key) => Join(path, name) ?? (UnderWay[path] = new(path, name, key));

    /// <summary>The opening of a file that has begun already, or none.</summary>
    internal static BundleOpening? Join(string path, string name)
    {
        if (!UnderWay.TryGetValue(path, out var known) || known.name != name)
            return null;
        known.isCancelled = false;
        return known;
    }

    internal static void ForgetAll() => UnderWay.Clear();

    private void Finish()
    {
        if (IsDone)
            return;
        if (UnderWay.GetValueOrDefault(path) == this)
            UnderWay.Remove(path);
        var read = reading.GetAwaiter().GetResult();
        if (!isCancelled)
            bundle = Bundle.Publish(name, read);
        else if (Bundle.Get(name) != read)
            read?.Unload();
        Complete();
    }
}
