namespace Engine;

/// <summary>The position of an asset in a bundle file, and how to read it.</summary>
/// <param name="Name">Lower case.</param>
/// <param name="Kind">The name under which <see cref="BundleReaders"/> knows its reader; "@2" at its end marks the form for double density.</param>
/// <param name="Data">What the reader needs besides the bytes.</param>
public sealed record BundleEntry(string Name, string Kind, long Offset, int Length, string Data = "")
{
    internal BundleKind? Reader { get; } = BundleReaders.Find(Kind.Split('@')[0]);

    internal int Density { get; } = Kind.EndsWith("@2", StringComparison.Ordinal) ? 2 : 1;
}
