using QV.Core.Load;

namespace Authoring.Build;

/// <summary>Assigns asset paths to bundles, by the same rule as the game.</summary>
public sealed class BundleRule(string strategy, Faults faults)
{
    private readonly PackingStrategy _packing = new(strategy);

    /// <summary>The bundle's name; empty for a path that can't have one, which is reported as a fault of its file.</summary>
    public string Find(string path, bool isTemplate = false, string file = "content")
    {
        if (path.Contains('/'))
            return PackingStrategy.BundleOf(path.ToLowerInvariant(), isTemplate, _packing);
        faults.Add(file, $"'{path}' must lie in a folder");
        return "";
    }
}
