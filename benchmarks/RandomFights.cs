using System.Diagnostics;
using System.Globalization;
using Engine;
using Fights;

namespace Bench;

/// <summary>
/// Fights random battles, most of them without a view and some in the game's own scene. Replays each from its record: immediately, in another
/// process, and with or without a view. Every frame must be the same. Each kind of work runs in processes of its own.
/// </summary>
internal static class RandomFights
{
    private const string Work = "work-on-fights";
    private const string Scene = "scene";
    private const int QuietFightsForOneSeen = 100;
    private const string Gifts = "gifts";
    private const int MaxReported = 12;

    private static bool _hasGifts;

    /// <summary>Whether the arguments ask for fights: "fights", "fights 2000", or "fight 17" for the battle of one seed, "levels" or "levels 松望" for how levels go. "gifts" at the end hands out small buffs of all kinds.</summary>
    public static bool Handle(string[] args)
    {
        _hasGifts = args is [.., Gifts];
        switch (_hasGifts ? args[..^1] : args)
        {
            case [Work, "set out", var file, var word]:
                ShownScope.IsGuarded = true;
                PlayedGame.Run(() => NewcomersWay.Write(file, word));
                return true;
            case [Work, var kind, var file, .. var numbers]:
                Do(kind, file, [.. numbers.Select(static number => int.Parse(number, CultureInfo.InvariantCulture))]);
                return true;
            case ["fights", .. var count]:
                Compare(1, count is [var number] ? int.Parse(number, CultureInfo.InvariantCulture) : 200);
                if (!_hasGifts)
                    TryLevels("");
                return true;
            case ["levels", .. var name]:
                TryLevels(string.Concat(name));
                return true;
            case ["fight", var seed]:
                Compare(int.Parse(seed, CultureInfo.InvariantCulture), 1);
                return true;
            default:
                return false;
        }
    }

    private static void Compare(int first, int count)
    {
        var folder = Directory.CreateTempSubdirectory("fights").FullName;
        try
        {
            var seen = Math.Max(1, count / QuietFightsForOneSeen);
            var shares = Math.Min(Math.Max(1, Environment.ProcessorCount / 2), count);
            var files = Enumerable.Range(0, shares).Select(share => Path.Combine(folder, share.ToString(CultureInfo.InvariantCulture))).ToList();
            var scene = Path.Combine(folder, Scene);
            var different = Run([
                .. files.Select((file, share) => new[] { "fight", file, $"{first + count * share / shares}", $"{count * (share + 1) / shares - count * share / shares}" }),
                ["see", scene, $"{first}", $"{seen}"]]);
            different.UnionWith(Run([.. files.Select(static file => new[] { "repeat", file }), ["repeat", scene], ["watch", files[0], $"{seen}"]]));
            Console.WriteLine($"{count - different.Count} of {count} the same");
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    private static void TryLevels(string name)
    {
        var file = Path.GetTempFileName();
        Run([["set out", file, name]]);
        var shares = Math.Max(1, Environment.ProcessorCount / 2);
        Run([.. Enumerable.Range(0, shares).Select(share => new[] { "try", file, $"{share}", $"{shares}" })]);
        File.Delete(file);
    }

    /// <summary>Runs processes in parallel, passes on their output, and returns the seeds whose replays have differed.</summary>
    private static HashSet<string> Run(List<string[]> works)
    {
        var different = new HashSet<string>();
        Parallel.ForEach(works, new ParallelOptions { MaxDegreeOfParallelism = works.Count }, work =>
        {
            using var process = Process.Start(new ProcessStartInfo("dotnet", [typeof(RandomFights).Assembly.Location, Work, .. work, .. _hasGifts ? [Gifts] : Array.Empty<string>()]) { RedirectStandardOutput = true })!;
            while (process.StandardOutput.ReadLine() is { } line)
                lock (different)
                {
                    Console.WriteLine(line);
                    if (line.Split(' ') is ["seed", var seed, ..])
                        different.Add(seed);
                }
            process.WaitForExit();
            if (process.ExitCode != 0)
                throw new InvalidOperationException($"Work on fights failed: {string.Join(' ', work)}");
        });
        return different;
    }

    private static void Do(string kind, string file, int[] numbers)
    {
        ShownScope.IsGuarded = true;
        switch (kind)
        {
            case "fight":
                var fights = Quietly();
                Write(file, numbers, fights.Fight, fights.Repeat);
                break;
            case "try":
                PlainFights.Tell(Quietly(), file, numbers[0], numbers[1]);
                break;
            case "see":
                PlayedGame.Run(() => Write(file, numbers, static (seed, frame) => new SeenFight(seed, _hasGifts).Fight(new RandomFight(seed).Record, frame), null));
                break;
            case "repeat":
                Repeat(file, int.MaxValue, Quietly().Repeat);
                break;
            case "watch":
                PlayedGame.Run(() => Repeat(file, numbers[0], static (fought, frame) => new SeenFight(fought.Seed, _hasGifts).Watch(fought, frame)));
                break;
        }
    }

    /// <param name="numbers">The first seed, the number of seeds, and optionally the frame of which all values are wanted.</param>
    private static void Write(string file, int[] numbers, Func<int, int, Fought> fight, Func<Fought, int, Fought>? repeat)
    {
        using var written = new BinaryWriter(File.Create(file));
        for (var seed = numbers[0]; seed < numbers[0] + numbers[1]; seed++)
        {
            var fought = fight(seed, numbers is [_, _, var toldFrame] ? toldFrame : -1);
            fought.Write(written);
            if (repeat is not null && fought.DiffersFrom(repeat(fought, -1)) is { } frame)
                Tell(frame, fight(seed, frame), repeat(fought, frame));
        }
    }

    private static QuietFights Quietly()
    {
        GameSetting.Instance.virtualStreamingAddress = Folders.Installed;
        return new(_hasGifts);
    }

    private static IEnumerable<Fought> Read(string file)
    {
        using var read = new BinaryReader(File.OpenRead(file));
        while (read.BaseStream.Position < read.BaseStream.Length)
            yield return Fought.Read(read);
    }

    private static void Repeat(string file, int limit, Func<Fought, int, Fought> repeat)
    {
        foreach (var fought in Read(file).Take(limit))
            if (fought.DiffersFrom(repeat(fought, -1)) is { } frame)
                Tell(frame, FightAgain(file, fought.Seed, frame), repeat(fought, frame));
    }

    // A record keeps one number for each frame, so the fight must run again to list all values of that frame.
    private static Fought FightAgain(string file, int seed, int frame)
    {
        var again = file + "-again";
        Run([[Path.GetFileName(file) == Scene ? "see" : "fight", again, $"{seed}", "1", $"{frame}"]]);
        return Read(again).First();
    }

    private static void Tell(int frame, Fought fought, Fought repeated)
    {
        Console.WriteLine($"seed {fought.Seed} differs in frame {frame} of {fought.Frames.Count}");
        var values = fought.Told.Zip(repeated.Told).Concat(fought.ResultLines.Zip(repeated.ResultLines));
        foreach (var (was, isNow) in values.Where(static pair => pair.First != pair.Second).Take(MaxReported))
            Console.WriteLine($"  {was} | repeated: {isNow}");
    }
}
