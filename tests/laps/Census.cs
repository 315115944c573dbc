using Engine;

namespace Laps;

/// <summary>Counts the objects at one moment by kind and name: after a round through all scenes the counts must be the same.</summary>
internal sealed class Census
{
    private readonly SortedDictionary<string, int> counts = new(StringComparer.Ordinal);

    private Census()
    {
        foreach (var root in World.All.Append(World.Persistent).SelectMany(static scene => scene.Roots))
            CountAll(root);
        foreach (var bundle in Bundle.All)
            Count("bundle", bundle.Name);
        foreach (var routine in Engine.Routines.All)
            Count("routine of", routine.Host);
        foreach (var (owner, routines) in Partner.Manager<CoroutineManager>().Owned)
            Count("routines for", owner, routines.Count);
        foreach (var owner in OEF.Instance.Owners)
            Count("step of", owner);
        foreach (var product in CBus.Instance.GetFactoryDic().Values.SelectMany(static factory => factory.Products))
            Count("product", product.ca.idCN);
    }

    public static Census Take() => new();

    /// <summary>The differences to an earlier count, or nothing.</summary>
    public string Beyond(Census before) => string.Join(", ", counts.Keys.Union(before.counts.Keys)
        .Select(name => (name, More: counts.GetValueOrDefault(name) - before.counts.GetValueOrDefault(name)))
        .Where(static found => found.More != 0)
        .Select(static found => $"{found.More:+0;-0} {found.name}"));

    private void CountAll(SceneObject thing)
    {
        // Silent sources wait for reuse, as many as have ever played at once.
        if (thing.Name == "Empty")
            return;
        Count("object", thing.Name);
        foreach (var child in thing.Children)
            CountAll(child);
    }

    private void Count(string kind, object what, int number = 1)
    {
        var name = $"{kind} {(what as string ?? what.GetType().Name)}";
        counts[name] = counts.GetValueOrDefault(name) + number;
    }
}
