using System.Text.Json.Nodes;
using SkiaSharp;

namespace Engine.Desktop.Tests;

/// <summary>Plays the rehearsals of the game as a person would see them, each from a first start.</summary>
public sealed class GameRunTests : IDisposable
{
    private readonly string _home = Directory.CreateTempSubdirectory("lanternline").FullName;

    public void Dispose() => Directory.Delete(_home, recursive: true);

    // Side by side, since the longest take a minute.
    [Fact]
    public void Rehearsals_arrive_where_they_should() =>
        Parallel.ForEach(Directory.GetFiles(RehearsalFolder, "*.txt"), new ParallelOptions { MaxDegreeOfParallelism = 4 }, Rehearse);

    private void Rehearse(string original)
    {
        // The pictures land beside the file.
        var name = Path.GetFileNameWithoutExtension(original);
        var home = Directory.CreateDirectory(Path.Combine(_home, name)).FullName;
        var file = Path.Combine(home, "rehearsal.txt");
        File.Copy(original, file);
        var (code, output) = PlayerRun.StartAt(home, "--size", "640x360", "--rehearse", file);
        Assert.True(code == 0, $"{name}: {output}");
        // The objects in the scenes when the list is written; a failure ends the run before that.
        var arrives = name switch { "first_start" => "MainUI", "first_minutes" => "Prompt", _ => null };
        var scenes = Path.Combine(home, "SceneHierarchy.json");
        if (arrives is not null)
            Assert.Contains($"\"{arrives}\"", File.ReadAllText(scenes));
        Assert.False(name == "error" && File.Exists(scenes));
    }

    /// <summary>Another thread uploads images with Mesa's slowest renderer, as with graphics cards, but not with its usual one.</summary>
    [Fact]
    public void The_title_looks_the_same_whichever_thread_uploads_its_images()
    {
        var pixels = new[] { "softpipe", "llvmpipe" }.AsParallel().Select(driver =>
        {
            var home = Directory.CreateDirectory(Path.Combine(_home, driver)).FullName;
            File.WriteAllText(Path.Combine(home, "preferences.json"), """{ "UserAgreementConfirm": 1 }""");
            var file = Path.Combine(home, "title.txt");
            File.WriteAllLines(file, ["at 4 shot title.png", "at 4.1 quit"]);
            var (code, output) = PlayerRun.StartBy($"GALLIUM_DRIVER={driver} \"$@\"", home, "--size", "640x360", "--rehearse", file);
            Assert.True(code == 0, output);
            using var picture = SKBitmap.Decode(Path.Combine(home, "title.png"));
            return picture.Bytes;
        }).ToArray();
        Assert.InRange(pixels[0].Zip(pixels[1], static (one, other) => Math.Abs(one - other)).Average(), 0, 1);
    }

    [Fact]
    public void A_command_that_fails_is_told_of_and_ends_the_run()
    {
        var file = Path.Combine(_home, "wrong.txt");
        File.WriteAllLines(file, ["at 1 run lua Nowhere.Go()", "at 2 run cgo"]);
        var (code, output) = PlayerRun.StartAt(_home, "--rehearse", file);
        Assert.Equal(1, code);
        Assert.Contains("Rehearsal line 1: chunk:1: ", output);
        Assert.Contains("Rehearsal line 1: chunk:1: ", File.ReadAllText(Path.Combine(_home, "log.txt")));
        Assert.False(File.Exists(Path.Combine(_home, "SceneHierarchy.json")));
    }

    /// <summary>A logout sends two signals, or only ends the X server; a person may press Ctrl+C twice.</summary>
    [Theory]
    [InlineData("kill -TERM $$; kill -HUP $$")]
    [InlineData("kill $(cat /tmp/.X${DISPLAY#:}-lock)")]
    [InlineData("kill -INT $$; kill -INT $$")]
    public void A_logout_and_CtrlC_close_the_game_as_its_window_does(string end)
    {
        if (!OperatingSystem.IsLinux())
            return;
        File.WriteAllText(Path.Combine(_home, "preferences.json"), """{ "UserAgreementConfirm": 1 }""");
        // While the game is loading. A program in the background would ignore Ctrl+C, also when the tests themselves run there.
        var (code, output) = PlayerRun.StartBy(
            $"sh -c '(while kill -0 $$ && [ ! -d \"{_home}/Patch\" ]; do sleep 0.1; done; {end}) & exec env --default-signal=INT \"$@\"' sh \"$@\"", _home);
        Assert.True(code == 0, output);
    }

    /// <summary>In each frame the player pays ten times and gets ten things for it. Killed anywhere, the game has saved whole frames.</summary>
    [Fact]
    public void A_game_that_is_killed_leaves_no_deed_half_done()
    {
        var file = Path.Combine(_home, "deeds.txt");
        File.WriteAllLines(file,
        [
            "at 1 run lua PlayerData.Enter('Hazel') PlayerData.ServerData.items = { ['11400001'] = 1000000, ['11400004'] = 0 } PlayerData.Save()",
            "at 1.1 run lua local function Buy(by) for _ = 1, 10 do PlayerData.Give(by and 11400004 or 11400001, by or -1) end end " +
                "CS.OEF.Instance:AddCantPauseLink(Server, function() Buy() Buy(1) end)",
            "at 1000 quit",
        ]);
        for (var time = 0; time < 3; time++)
        {
            var players = Path.Combine(_home, "players");
            if (Directory.Exists(players))
                Directory.Delete(players, recursive: true);
            using var process = PlayerRun.Begin(_home, "--rehearse", file);
            process.OutputDataReceived += static (_, _) => { };
            process.BeginOutputReadLine();
            process.BeginErrorReadLine();
            try
            {
                // A start takes seconds, but minutes on a busy machine.
                Assert.True(SpinWait.SpinUntil(() => process.HasExited || Bought(players) > 100, TimeSpan.FromMinutes(10)));
                Thread.Sleep(100 + 37 * time);
            }
            finally
            {
                process.Kill(entireProcessTree: true);
                process.WaitForExit();
            }
            Assert.InRange(Bought(players), 100, 1_000_000);
        }
    }

    /// <summary>How much was paid, which must be as much as was bought; 0 as long as there is no save.</summary>
    private static int Bought(string players)
    {
        if (!Directory.Exists(players) || Directory.GetFiles(players, "*.json") is not [var save])
            return 0;
        var items = JsonNode.Parse(File.ReadAllText(save))!["items"]!;
        var (left, bought) = ((int)items["11400001"]!, (int?)items["11400004"] ?? 0);
        Assert.Equal((1_000_000, 0), (left + bought, bought % 10));
        return bought;
    }

    [Fact]
    public void Damaged_notes_of_the_last_start_do_no_harm()
    {
        // On a single processor, the runtime takes notes only when told to.
        const string shell = "DOTNET_MultiCoreJitMinNumCpus=1 \"$@\"";
        var file = Path.Combine(_home, "short.txt");
        File.WriteAllText(file, "at 1 quit");
        Assert.Equal(0, PlayerRun.StartBy(shell, _home, "--rehearse", file).Code);
        var notes = Path.Combine(_home, "start-notes");
        var bytes = File.ReadAllBytes(notes);
        var places = Enumerable.Range(0, bytes.Length).Where(place => bytes.AsSpan(place).StartsWith("Token="u8)).ToArray();
        Assert.NotEmpty(places);
        foreach (var place in places)
            bytes[place + 8] = (byte)'V';
        File.WriteAllBytes(notes, bytes);
        var (code, output) = PlayerRun.StartBy(shell, _home, "--rehearse", file);
        Assert.True(code == 0, output);
    }

    [Fact]
    public void A_second_start_changes_nothing_in_the_folder_of_the_first()
    {
        using var first = new FileStream(Path.Combine(_home, "in-use"), FileMode.Create, FileAccess.ReadWrite, FileShare.None);
        var file = Path.Combine(_home, "short.txt");
        File.WriteAllLines(file, ["expect error", "at 1 quit"]);
        var (code, output) = PlayerRun.StartAt(_home, "--rehearse", file);
        Assert.True(code == 0, output);
        Assert.Equal(["in-use", "short.txt"], Directory.GetFileSystemEntries(_home).Select(Path.GetFileName).Order());
    }

    private static string RehearsalFolder
    {
        get
        {
            var place = AppContext.BaseDirectory;
            while (!File.Exists(Path.Combine(place, "Lanternline.slnx")))
                place = Path.GetDirectoryName(place)!;
            return Path.Combine(place, "tests", "rehearsals");
        }
    }
}
