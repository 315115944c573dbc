using System.Globalization;
using System.Text;
using Authoring.Build;
using Engine;

namespace Authoring.Steps;

/// <summary>Packs sounds and music, and for each a template that plays it in its group, at its level, as "sound/levels.txt" says.</summary>
public sealed class SoundStep : IBuildStep
{
    private const string Folder = "sound";
    private const string Levels = "sound/levels.txt";
    private const string Mixer = "AudioMixer/Main";

    public IEnumerable<BuildJob> Plan(ContentFolder content, BundleRule rule, Faults faults)
    {
        var levels = ReadLevels(content, faults);
        var used = new HashSet<string>();
        foreach (var file in content.In(Folder, ".ogg"))
        {
            var path = file.PathBelow(Folder);
            // Variants share a line: "effects/click" stands for click_1 and click_2.
            var family = path.LastIndexOf('_') is > 0 and var end && int.TryParse(path.AsSpan(end + 1), out _) ? path[..end] : path;
            var level = levels.GetValueOrDefault(path) ?? levels.GetValueOrDefault(family);
            if (level is null)
                faults.Add(Levels, $"'{path}' has no level");
            used.Add(path);
            used.Add(family);
            path = $"{Folder}/{path}";
            yield return BuildJob.ForFile(rule.Find(path), path, file, () => Make(path, file, level ?? new("Effects", 0, false)), $"{level}");
        }
        foreach (var unused in levels.Keys.Except(used))
            faults.Add(Levels, $"there is no sound '{unused}'");
    }

    private static IEnumerable<PackedAsset> Make(string path, SourceFile file, Level level)
    {
        var name = PictureStep.NameOf(path);
        _ = new AudioClip(file.Bytes, name);
        yield return new(name, "sound", "", file.Bytes);
        var template = FormattableString.Invariant(
            $"""<Object name="{name}"><AudioSource clip="{path}" mixer="{Mixer}" groupName="{level.Group}" decibels="{level.Decibels}" loops="{(level.Loops ? "true" : "false")}" /></Object>""");
        yield return new(name, "template", Levels, Encoding.UTF8.GetBytes(template), [path, Mixer]);
    }

    private static Dictionary<string, Level> ReadLevels(ContentFolder content, Faults faults)
    {
        var levels = new Dictionary<string, Level>();
        var number = 0;
        foreach (var line in (content.Find(Levels)?.Text ?? "").Split('\n'))
        {
            number++;
            var words = line.Split('#')[0].Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
            if (words.Length == 0)
                continue;
            if (words.Length >= 3 && float.TryParse(words[2], NumberStyles.Float, CultureInfo.InvariantCulture, out var decibels))
                levels[words[0]] = new(words[1], decibels, words[^1] == "loop");
            else
                faults.Add($"{Levels}, line {number}", "it should say 'path group decibels' and perhaps 'loop'");
        }
        return levels;
    }

    private sealed record Level(string Group, float Decibels, bool Loops);
}
