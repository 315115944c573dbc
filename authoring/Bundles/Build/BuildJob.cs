namespace Authoring.Build;

/// <summary>Produces something for one bundle from some files; runs again when one of them has changed.</summary>
/// <param name="Provides">The paths of its assets.</param>
/// <param name="Settings">Everything else that affects the result.</param>
public sealed record BuildJob(
    string Bundle,
    IReadOnlyList<string> Provides,
    IReadOnlyList<SourceFile> Inputs,
    string Settings,
    Func<IEnumerable<PackedAsset>> Make)
{
    public static BuildJob ForFile(string bundle, string path, SourceFile file, Func<IEnumerable<PackedAsset>> make, string settings = "") =>
        new(bundle, [path], [file], settings, make);
}
