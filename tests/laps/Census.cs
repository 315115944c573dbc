using Engine;

namespace Laps;

/// <summary>What is there at one moment: whoever goes round all scenes must find the same again.</summary>
internal sealed record Census(int Objects, int Bundles, int Routines, int OwnedRoutines, int Steps, int Products)
{
    public static Census Take() => new(
        World.All.Append(World.Persistent).Sum(static scene => scene.Roots.Sum(Count)),
        Bundle.All.Count(),
        Engine.Routines.Count,
        Partner.Manager<CoroutineManager>().Count,
        OEF.Instance.Count,
        CBus.Instance.GetFactoryDic().Values.Sum(static factory => factory.ProductCount));

    private static int Count(SceneObject thing) => 1 + thing.Children.Sum(Count);
}
