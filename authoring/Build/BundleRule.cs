namespace Authoring.Build;

/// <summary>Which bundle a path lies in: the rule by which the game looks for it.</summary>
public sealed class BundleRule(string strategy, Faults faults)
{
    private readonly PackingStrategy packing = new(strategy);

    public string Strategy { get; } = strategy;

    /// <summary>The bundle's name; nothing for a path that can't have one.</summary>
    public string Find(string path, ResManager.ResType type = ResManager.ResType.Other)
    {
        if (path.Contains('/'))
            return ResLoaderBundle.BundleName(path.ToLowerInvariant(), type, packing);
        faults.Add("content", $"'{path}' must lie in a folder");
        return "";
    }
}
