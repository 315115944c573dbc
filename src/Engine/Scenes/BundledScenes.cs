using System.Collections;

namespace Engine;

/// <summary>Finds scenes in the bundles that are open.</summary>
internal static class BundledScenes
{
    /// <summary>A scene by its name, or by its path such as "scenes/Login".</summary>
    public static SceneSource? Find(string nameOrPath)
    {
        var name = nameOrPath[(nameOrPath.LastIndexOf('/') + 1)..];
        foreach (var bundle in Bundle.All)
            if (bundle.Find(name, typeof(SceneTemplate)) is { } entry && Source(bundle, entry) is var source && (source.Name == nameOrPath || source.Path == nameOrPath))
                return source;
        return null;
    }

    private static SceneSource Source(Bundle bundle, BundleEntry entry)
    {
        var path = Path.ChangeExtension(References.Of(bundle, entry).File, null);
        return new(Path.GetFileName(path), () => bundle.Load<SceneTemplate>(entry.Name)?.Build(), path, Prepare: () => Prepare(bundle, entry));
    }

    /// <summary>Loads the assets that the scene references one after the other, and yields the progress.</summary>
    private static IEnumerator Prepare(Bundle bundle, BundleEntry entry)
    {
        var loads = References.Of(bundle, entry).LoadInSteps().ToArray();
        for (var done = 0; done < loads.Length; done++)
            while (!loads[done].IsDone)
                yield return (float)done / loads.Length;
    }
}
