namespace Stages;

/// <summary>Finds pictures and figures of the built content by their path.</summary>
public static class Pictures
{
    private static Sprite? _disc, _puff;

    /// <summary>A white disc, such as for shadows.</summary>
    public static Sprite Disc => _disc is { IsUsable: true } ? _disc : _disc = MakeDisc(64, 1);

    /// <summary>A white disc that fades towards its edge, such as for smoke.</summary>
    public static Sprite Puff => _puff is { IsUsable: true } ? _puff : _puff = MakeDisc(64, 31);

    private static string Folder => Path.Combine(Folders.Installed, "Asset");

    /// <summary>"ui/panel" is content/art/ui/panel.svg; none, and a line in the log, when the content isn't built.</summary>
    public static Sprite? Find(string path) => Find<Sprite>(path);

    public static T? Find<T>(string path) where T : Asset
    {
        var folder = path[..path.LastIndexOf('/')];
        foreach (var bundle in new[] { path, folder })
            if (File.Exists(Path.Combine(Folder, bundle + ".asset")))
                return Bundle.Open(Path.Combine(Folder, bundle + ".asset"), bundle + ".asset")?.Load<T>(path[(folder.Length + 1)..]);
        Log.Warning($"There is no picture '{path}'.");
        return null;
    }

    /// <summary>Finds what the templates of stages name.</summary>
    public static Asset? Find(string path, Type type) => type == typeof(SkeletonData) ? Find<SkeletonData>(path) : type == typeof(Sprite) ? Find<Sprite>(path) : null;

    /// <param name="edge">How wide the fading edge is.</param>
    private static Sprite MakeDisc(int side, float edge)
    {
        var pixels = new byte[side * side * 4];
        for (var index = 0; index < side * side; index++)
        {
            var far = Vector2.Distance(new(index % side + 0.5f, index / side + 0.5f), new(side / 2f, side / 2f));
            pixels.AsSpan(index * 4, 4).Fill((byte)(Math.Clamp((side / 2f - 1 - far) / edge, 0, 1) * 255));
        }
        return new(new(side, side, pixels, "Disc"));
    }
}
