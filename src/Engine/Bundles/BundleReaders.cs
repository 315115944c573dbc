namespace Engine;

/// <summary>Turns the bytes of a bundle's entry into an asset.</summary>
public delegate Asset BundleReader(Bundle bundle, BundleEntry entry, byte[] bytes);

/// <summary>The kinds of asset that bundles can hold.</summary>
public static class BundleReaders
{
    private static readonly Dictionary<string, BundleReader> Readers = new()
    {
        ["text"] = (_, _, bytes) => new TextAsset(bytes),
        ["sound"] = (_, entry, bytes) => new AudioClip(bytes, entry.Name),
        ["mixer"] = (_, entry, bytes) => AudioMixer.Read(System.Text.Encoding.UTF8.GetString(bytes), entry.Name),
        ["texture"] = (_, entry, bytes) => Picture.Unpack(bytes, entry.Name),
        ["sprite"] = Picture.ReadSprite,
        ["atlas"] = Picture.ReadAtlas,
    };

    /// <summary>Adds a kind, or replaces its reader.</summary>
    public static void Register(string kind, BundleReader reader) => Readers[kind] = reader;

    internal static BundleReader? Get(string kind) => Readers.GetValueOrDefault(kind);
}
