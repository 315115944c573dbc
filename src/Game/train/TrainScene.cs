using Common.Display;

/// <summary>The root of the world map.</summary>
public class TrainScene : SceneBase
{
    /// <summary>Hands a root's scenery to a watcher, unless the table says that it is always shown.</summary>
    public static void StrategyActive(SceneObject root, Dictionary<string, float> strategy, GOCullingWatcher watcher, bool debug, bool updateNow)
    {
        var isListed = strategy.TryGetValue(root.Name, out var distance);
        if (root.ActiveSelf && !(isListed && distance < 0))
            watcher.AddGORecursive(root, SceneObjectCullingFunc, isListed ? distance : -1, recursive: true, debug, updateNow);
    }

    /// <summary>Whether an object shows something, so that it is worth being switched off.</summary>
    public static bool SceneObjectCullingFunc(SceneObject thing) =>
        thing.ActiveSelf && (thing.Get<Renderer>() is not null || thing.Get<ParticleSystem>() is not null || thing.Get<Animator>() is not null);
}
