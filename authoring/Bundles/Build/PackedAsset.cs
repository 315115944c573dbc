namespace Authoring.Build;

/// <summary>An asset in the form in which a bundle keeps it.</summary>
/// <param name="References">The paths in its text that may lead to other assets; those that do are added to its data.</param>
public sealed record PackedAsset(string Name, string Kind, string Data, byte[] Bytes, IReadOnlyCollection<string>? References = null);
