/// <summary>The texts that need no config data, by name.</summary>
internal static class OriginTexts
{
    private static readonly Dictionary<string, string> Texts = [];
    private static string _loadedFrom = "";

    public static string Language => Preferences.GetText("LanguageType", Platform.SpeaksChinese ? "zh" : "en");

    private static string PathIn(string folder) => $"{folder}/Translate/{Language}/OriginPackTxt";

    /// <summary>A text in the player's language, or none.</summary>
    public static string? Find(string name)
    {
        var path = PathIn(Folders.Installed);
        if (path != _loadedFrom)
        {
            _loadedFrom = path;
            Texts.Clear();
            foreach (var (key, text) in Read(path))
                Texts[key] = text;
        }
        return Texts.GetValueOrDefault(name);
    }

    /// <summary>All texts in their order, from the installed patch if it has any.</summary>
    public static IEnumerable<(string Name, string Text)> Lines() =>
        Read(PathIn(Folders.Persistent + "/Patch")) is { Count: > 0 } patched ? patched : Read(PathIn(Folders.Installed));

    private static List<(string Name, string Text)> Read(string path) => !File.Exists(path) ? [] :
        [.. File.ReadAllLines(path).Where(line => line.IndexOf('#') > 0).Select(line => (line[..line.IndexOf('#')], line[(line.IndexOf('#') + 1)..].Replace("\\n", "\n")))];
}
