using System.Text;

namespace Engine;

/// <summary>A kind of asset: its class, its reader, and whether that may run on another thread.</summary>
/// <param name="Begin">Loads on the main thread what the reader needs besides the bytes, and returns the reader.</param>
/// <param name="LeavesBytes">The asset doesn't keep the bytes, and the reader doesn't need their exact length: it gets a pooled array.</param>
/// <param name="FetchesBytes">The reader gets no bytes: it reads them itself, mostly on another thread.</param>
internal sealed record BundleKind(Type Type, Func<Bundle, BundleEntry, Func<byte[], Asset>> Begin, bool RunsAnywhere, bool LeavesBytes = false, bool FetchesBytes = false);

/// <summary>The kinds of asset that bundles can hold.</summary>
public static class BundleReaders
{
    private static readonly Dictionary<string, BundleKind> Kinds = [];

    static BundleReaders()
    {
        Register("text", (_, _, bytes) => new TextAsset(bytes));
        Register("sound", (_, entry, bytes) => new AudioClip(bytes, entry.Name));
        Register("video", (bundle, entry, bytes) =>
        {
            // Its data begins with the path of its sound.
            var named = References.Of(bundle, entry);
            return new VideoClip(bytes, entry.Name, named.Find(named.File, typeof(AudioClip)) as AudioClip);
        }, runsAnywhere: false);
        Register("mixer", (_, entry, bytes) => AudioMixer.Read(Encoding.UTF8.GetString(bytes), entry.Name));
        RegisterPicture("texture", Picture.ReadTexture);
        RegisterPicture("sprite", Picture.ReadSprite);
        RegisterPicture("atlas", Picture.ReadAtlas);
        Register("piece", Picture.ReadPiece, runsAnywhere: false);
        Register("material", (bundle, entry, bytes) => MaterialText.Read(Encoding.UTF8.GetString(bytes), entry.Name, References.Of(bundle, entry).Find), runsAnywhere: false);
        Register("mesh", (_, entry, bytes) => MeshText.Read(Encoding.UTF8.GetString(bytes), entry.Name));
        Kinds["skeleton"] = new(typeof(SkeletonData), static (bundle, entry) =>
        {
            var parts = bundle.Load<SpriteAtlas>(entry.Data);
            return bytes => SkeletonData.Unpack(bytes, entry.Name, name => parts?.Get(name));
        }, RunsAnywhere: true, LeavesBytes: true);
        // Templates create scene objects, which is allowed only on the main thread.
        Register("template", ReadTemplate, runsAnywhere: false);
        Register("scene", (bundle, entry, bytes) => new SceneTemplate(ReadTemplate(bundle, entry, bytes)), runsAnywhere: false);
    }

    /// <summary>Adds a kind, or replaces its reader, before the first bundle is opened.</summary>
    /// <param name="runsAnywhere">Whether the reader is thread-safe: it neither touches scene objects nor loads other assets.</param>
    public static void Register<T>(string kind, Func<Bundle, BundleEntry, byte[], T> read, bool runsAnywhere = true) where T : Asset =>
        Kinds[kind] = new(typeof(T), (bundle, entry) => bytes => read(bundle, entry, bytes), runsAnywhere);

    private static void RegisterPicture<T>(string kind, Func<Bundle, BundleEntry, T> read) where T : Asset =>
        Kinds[kind] = new(typeof(T), (bundle, entry) => _ => read(bundle, entry), RunsAnywhere: true, FetchesBytes: true);

    private static Template ReadTemplate(Bundle bundle, BundleEntry entry, byte[] bytes)
    {
        var named = References.Of(bundle, entry);
        return Template.Read(bytes, named.File, named.Find);
    }

    internal static BundleKind? Find(string kind) => Kinds.GetValueOrDefault(kind);
}
