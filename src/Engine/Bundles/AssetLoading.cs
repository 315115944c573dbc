namespace Engine;

/// <summary>An asset that is being loaded, as far as possible on another thread. Asking for it early waits for it.</summary>
public sealed class AssetLoading : Operation
{
    private readonly Bundle bundle;
    private readonly string name;
    private readonly Type type;
    private Asset? asset;

    internal AssetLoading(Bundle bundle, string name, Type type)
    {
        (this.bundle, this.name, this.type) = (bundle, name, type);
        if (bundle.Find(name, type) is not { } entry || bundle.Known(entry) is not null)
        {
            MainThread.Post(Finish);
            return;
        }
        Background.Run(() => entry.Reader is { RunsAnywhere: true } ? bundle.Make(entry) : null, made => FrameShare.Run(() =>
        {
            if (made.Result is { } ready)
                bundle.Keep(entry, ready);
            Finish();
        }));
    }

    /// <summary>The asset, or none when there is no such asset or it is damaged.</summary>
    public Asset? Asset
    {
        get
        {
            Finish();
            return asset;
        }
    }

    private void Finish()
    {
        if (IsDone)
            return;
        asset = bundle.Load(name, type);
        Complete();
    }
}
