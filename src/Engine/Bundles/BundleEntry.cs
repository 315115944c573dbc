namespace Engine;

/// <summary>Where one asset lies in a bundle file, and how to read it.</summary>
/// <param name="Name">Lower case.</param>
/// <param name="Kind">The name under which <see cref="BundleReaders"/> knows its reader.</param>
/// <param name="Data">What the reader needs besides the bytes.</param>
public sealed record BundleEntry(string Name, string Kind, long Offset, int Length, string Data = "");
