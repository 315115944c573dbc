/// <summary>The texts that need no config data, by name.</summary>
internal static class OriginTexts
{
    private const string English = "en";

    private static readonly Dictionary<string, string> Texts = [];
    private static string _loadedFrom = "";

    /// <summary>The player's language; before he has chosen one, Chinese if the system uses it, otherwise English.</summary>
    public static string Language => Preferences.GetText("LanguageType", Platform.SpeaksChinese ? "zh" : English);

    private static string Patch => Folders.Persistent + "/Patch";

    /// <summary>A text in the player's language, or none.</summary>
    public static string? Find(string name)
    {
        // Another version may be installed after the first look.
        var source = $"{Folders.Installed}/{Language} {File.GetLastWriteTimeUtc(PathIn(Patch, Language)).Ticks}";
        if (source != _loadedFrom)
        {
            _loadedFrom = source;
            Texts.Clear();
            // An older patch may lack texts that this program asks for, and the program those of a newer patch.
            foreach (var (key, text) in ReadFirst(Folders.Installed, Patch).Concat(Lines()))
                Texts[key] = text;
        }
        return Texts.GetValueOrDefault(name);
    }

    /// <summary>All texts in their order, from the installed patch if it has any.</summary>
    public static IEnumerable<(string Name, string Text)> Lines() => ReadFirst(Patch, Folders.Installed);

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

    private static string PathIn(string folder, string language) => $"{folder}/Translate/{language}/OriginPackTxt";

    // The first folder that has the language counts, since one may have come with an update. Without any, the texts are English.
    private static List<(string Name, string Text)> ReadFirst(params string[] folders) =>
        new[] { Language, English }.SelectMany(language => folders.Select(folder => Read(PathIn(folder, language))))
            .FirstOrDefault(static lines => lines.Count > 0) ?? [];

    private static List<(string Name, string Text)> Read(string path) =>
        [.. LinesOf(path).Where(line => line.IndexOf('#') > 0).Select(line => (line[..line.IndexOf('#')], line[(line.IndexOf('#') + 1)..].Replace("\\n", "\n")))];
}
