using System.Globalization;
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
            faults.Try($"{name}, line {number}", () =>
            {
                foreach (var line in Steps(words))
                {
                    PictureSettings.Apply(new(), line.AsSpan(1));
                    lines.Add((line[0], number, line));
                }
            });
        return new(lines);
    }

    /// <summary>A line that ends with "step" stands for ten, one for each digit.</summary>
    private static IEnumerable<string[]> Steps(string[] words)
    {
        var crop = Array.IndexOf(words, "crop") + 1;
        if (crop == 0 || words is not [.. var line, "step", var width])
            return [words];
        var (first, step) = (int.Parse(line[crop], CultureInfo.InvariantCulture), int.Parse(width, CultureInfo.InvariantCulture));
        return Enumerable.Range(0, 10).Select(digit => line.Select((word, index) => index == 0 ? word.Replace("*", $"{digit}") : index == crop ? $"{first + digit * step}" : word).ToArray());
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
