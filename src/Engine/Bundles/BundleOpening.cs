namespace Engine;

/// <summary>A bundle that is being opened on another thread. Reading the result before that blocks until it is open.</summary>
public sealed class BundleOpening : Operation
{
    /// <summary>The pending openings by file path, so that no file is read twice.</summary>
    private static readonly Dictionary<string, BundleOpening> UnderWay = [];

    private readonly string _path;
    private readonly string _name;
    private readonly Task<Bundle?> _reading;
    private Bundle? _bundle;
    private bool _isCancelled;

    private BundleOpening(string path, string name, string? key)
    {
        (_path, _name) = (path, name);
        var open = Bundle.Get(name);
        _reading = Background.Run(() => open ?? Bundle.ReadFile(path, name, key), _ => Finish());
    }

    /// <summary>The bundle, or none when it couldn't be opened.</summary>
    public Bundle? Bundle
    {
        get
        {
            Finish();
            return _bundle;
        }
    }

    /// <summary>Closes the bundle, now or as soon as it is read, unless it is asked for again before that.</summary>
    public void Cancel()
    {
        _isCancelled = true;
        if (Bundle.Get(_name) is not { } open)
            return;
        open.Unload();
        // The next request has to open it anew.
        Forget();
    }

    internal static BundleOpening Begin(string path, string name, string? key) => Join(path, name) ?? (UnderWay[path] = new(path, name, key));

    /// <summary>The pending opening of a file, or none.</summary>
    internal static BundleOpening? Join(string path, string name)
    {
        if (!UnderWay.TryGetValue(path, out var known) || known._name != name)
            return null;
        known._isCancelled = false;
        return known;
    }

    internal static void ForgetAll() => UnderWay.Clear();

    private void Finish()
    {
        if (IsDone)
            return;
        Forget();
        var read = _reading.GetAwaiter().GetResult();
        if (!_isCancelled)
            _bundle = Bundle.Publish(_name, read);
        else if (Bundle.Get(_name) != read)
            read?.Unload();
        Complete();
    }

    private void Forget()
    {
        if (UnderWay.GetValueOrDefault(_path) == this)
            UnderWay.Remove(_path);
    }
}
