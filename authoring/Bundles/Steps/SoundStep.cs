using System.Globalization;
using Authoring.Build;
using Engine;

namespace Authoring.Steps;

/// <summary>Packs sounds and music, and for each a template that plays it in its group, at its level, as "sound/levels.txt" says.</summary>
public sealed class SoundStep : IBuildStep
{
    private const string Folder = "sound";
    private const string Levels = "sound/levels.txt";
    private const float Softest = 0.8f;
    private const float Slowest = 0.97f;
    private const float Fastest = 1.03f;
    private const string Mixer = "AudioMixer/MixOut Test01";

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
            yield return BuildJob.ForFile(rule.Find(path), path, file, () => Make(path, file, level ?? new("Effects", 0)), $"{(level is null ? level : level with { Line = 0 })}");
        }
        foreach (var unused in levels.Keys.Except(used))
            faults.Add(Levels, $"line {levels[unused].Line}: there is no sound '{unused}'");
    }

    private static IEnumerable<PackedAsset> Make(string path, SourceFile file, Level level)
    {
        var name = PictureStep.NameOf(path);
        // Only reads the header: decoding the whole sound takes longer than the rest of the build, so the check does it.
        _ = new AudioClip(file.Bytes, name);
        yield return new(name, "sound", "", file.Bytes);
        var template = FormattableString.Invariant($"""
            <Object name="{name}">
              <AudioSource clip="{path}" mixer="{Mixer}" groupName="{level.Group}" decibels="{level.Decibels}" loops="{(level.Loops ? "true" : "false")}" fadeIn="{level.FadeIn}" fadeOut="{level.FadeOut}" />
              <SoundRandomValue volumeMin="{(level.Varies ? Softest : 1)}" volumeMax="1" pitchMin="{(level.Varies ? Slowest : 1)}" pitchMax="{(level.Varies ? Fastest : 1)}" />
            </Object>
            """);
        yield return new(name, "template", Levels, Template.Pack(template), [path, Mixer]);
    }

    private static Dictionary<string, Level> ReadLevels(ContentFolder content, Faults faults)
    {
        var levels = new Dictionary<string, Level>();
        foreach (var (number, words) in content.Find(Levels)?.Lines ?? [])
            if (Read(words) is { } level)
                levels[words[0]] = level with { Line = number };
            else
                faults.Add($"{Levels}, line {number}", "it should say 'path group decibels' and perhaps 'loop', 'varies' and 'fades IN OUT'");
        return levels;
    }

    private static Level? Read(string[] words)
    {
        if (words.Length < 3 || !TryNumber(words[2], out var decibels))
            return null;
        var level = new Level(words[1], decibels);
        for (var index = 3; index < words.Length; index++)
        {
            if (words[index] == "loop")
                level = level with { Loops = true };
            else if (words[index] == "varies")
                level = level with { Varies = true };
            else if (words[index] == "fades" && index + 2 < words.Length && TryNumber(words[index + 1], out var fadeIn) && TryNumber(words[index + 2], out var fadeOut))
                (level, index) = (level with { FadeIn = fadeIn, FadeOut = fadeOut }, index + 2);
            else
                return null;
        }
        return level;
    }

    private static bool TryNumber(string text, out float number) => float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out number);

    private sealed record Level(string Group, float Decibels, bool Loops = false, bool Varies = false, float FadeIn = 0, float FadeOut = 0, int Line = 0);
}
