using System.IO.Enumeration;
using Authoring.Build;

namespace Authoring.Pictures;

/// <summary>The lines of "art/pictures.txt".</summary>
public sealed class PictureLines(IReadOnlyList<(string Pattern, int Number, string[] Words)> lines)
{
    /// <summary>Reads all lines: a path, with "*" for many, and its settings. Later lines add to earlier ones.</summary>
    public static PictureLines Read(ContentFolder content, Faults faults)
    {
        const string name = "art/pictures.txt";
        var lines = new List<(string Pattern, int Number, string[] Words)>();
        foreach (var (number, words) in content.Find(name)?.Lines ?? [])
            if (faults.Try($"{name}, line {number}", () => PictureSettings.Apply(new(), words.AsSpan(1))))
                lines.Add((words[0], number, words));
        return new(lines);
    }

    /// <summary>The paths of pictures that are made from other files.</summary>
    public IEnumerable<string> Extra => lines.Where(line => line.Words.Contains("from")).Select(line => line.Pattern);

    public PictureSettings Find(string path)
    {
        var settings = new PictureSettings();
        foreach (var (pattern, _, words) in lines)
            if (FileSystemName.MatchesSimpleExpression(pattern, path))
                settings = PictureSettings.Apply(settings, words.AsSpan(1));
        return settings;
    }

    /// <summary>Reports the lines that match no picture.</summary>
    public void FindUnused(IReadOnlyCollection<string> paths, Faults faults)
    {
        foreach (var (pattern, number, _) in lines)
            if (!paths.Any(path => FileSystemName.MatchesSimpleExpression(pattern, path)))
                faults.Add($"art/pictures.txt, line {number}", $"there is no picture '{pattern}'");
    }
}
