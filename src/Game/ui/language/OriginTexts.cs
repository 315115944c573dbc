/// <summary>The texts that need no data, by name.</summary>
internal static class OriginTexts
{
    private static readonly Dictionary<string, string> Texts = [];
    private static string loadedFrom = "";

    public static string Language => Preferences.GetText("LanguageType", Platform.SpeaksChinese ? "zh" : "en");

    /// <summary>A text in the player's language, or none.</summary>
    public static string? Find(string name)
    {
        var path = $"{Folders.Installed}/Translate/{Language}/OriginPackTxt";
        if (path != loadedFrom)
            Load(path);
        return Texts.GetValueOrDefault(name);
    }

    private static void Load(string path)
    {
        loadedFrom = path;
        Texts.Clear();
        if (!File.Exists(path))
            return;
        foreach (var line in File.ReadAllLines(path))
            if (line.IndexOf('#') is > 0 and var mark)
                Texts[line[..mark]] = line[(mark + 1)..].Replace("\\n", "\n");
    }
}
