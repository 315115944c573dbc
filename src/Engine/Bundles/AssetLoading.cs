namespace Engine;

/// <summary>An asset that is being loaded; what can be read on another thread is.</summary>
public sealed class AssetLoading : Operation
{
    internal AssetLoading(Bundle bundle, string name, Type type)
    {
        var wanted = bundle.Find(name);
        if (wanted.Count == 0 || wanted.Any(entry => bundle.Known(entry) is not null))
        {
            Asset = bundle.Load(name, type);
            MainThread.Post(Complete);
            return;
        }
        Task.Run(() =>
        {
            // Templates make scene objects, which only the main thread may do.
            var made = wanted.Select(entry => entry.Kind == "template" ? null : bundle.Make(entry)).ToArray();
            MainThread.Post(() =>
            {
                for (var index = 0; index < made.Length; index++)
                    if (made[index] is not null)
                        bundle.Keep(wanted[index], made[index]);
                Asset = bundle.Load(name, type);
                Complete();
            });
        });
    }

    /// <summary>The asset once the loading is done, or none.</summary>
    public Asset? Asset { get; private set; }
}
