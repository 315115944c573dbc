namespace Stages;

/// <summary>Finds pictures of the built content by their path.</summary>
public static class Pictures
{
    private static string Folder => Path.Combine(Folders.Installed, "Asset");

    /// <summary>"ui/panel" is content/art/ui/panel.svg; none, and a line in the log, when the content isn't built.</summary>
    public static Sprite? Find(string path)
    {
        var folder = path[..path.LastIndexOf('/')];
        foreach (var bundle in new[] { path, folder })
            if (File.Exists(Path.Combine(Folder, bundle + ".asset")))
                return Bundle.Open(Path.Combine(Folder, bundle + ".asset"), bundle + ".asset")?.Load<Sprite>(path[(folder.Length + 1)..]);
        Log.Warning($"There is no picture '{path}'.");
        return null;
    }
}
