namespace Engine;

/// <summary>An asset that is being loaded, as far as possible on another thread. Reading the result before that blocks until it is loaded.</summary>
public sealed class AssetLoading : Operation
{
    private readonly Bundle _bundle;
    private readonly string _name;
    private readonly Type _type;
    private Asset? _asset;

    internal AssetLoading(Bundle bundle, string name, Type type)
    {
        (_bundle, _name, _type) = (bundle, name, type);
        if (bundle.Find(name, type) is not { } entry || bundle.Known(entry) is not null)
        {
            MainThread.Post(Finish);
            return;
        }
        FrameBudget.Loading.Run(() => Begin(entry));
    }

    /// <summary>The asset, or none when there is no such asset or it is damaged.</summary>
    public Asset? Asset
    {
        get
        {
            Finish();
            return _asset;
        }
    }

    private void Begin(BundleEntry entry)
    {
        // The asset may have been loaded, or its bundle unloaded, in the meantime.
        var make = IsDone || !Alive(_bundle) || entry.Reader is not { RunsAnywhere: true } ? null : _bundle.Begin(entry);
        Background.Run(() => make?.Invoke(), made => FrameBudget.Loading.Run(() =>
        {
            if (made.Result is { } ready)
                _bundle.Keep(entry, ready);
            Finish();
        }));
    }

    private void Finish()
    {
        if (IsDone)
            return;
        _asset = _bundle.Load(_name, _type);
        Complete();
    }
}
