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

    /// <summary>The lines of a file that the game can begin without: none if it is missing, or held by another program.</summary>
    internal static string[] LinesOf(string path)
    {
        try
        {
            return File.Exists(path) ? File.ReadAllLines(path) : [];
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Error(failure.Message);
            return [];
        }
    }

    private static List<(string Name, string Text)> Read(string path) =>
        [.. LinesOf(path).Where(line => line.IndexOf('#') > 0).Select(line => (line[..line.IndexOf('#')], line[(line.IndexOf('#') + 1)..].Replace("\\n", "\n")))];
}
