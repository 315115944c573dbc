namespace Engine.Desktop.Tests;

/// <summary>Plays the rehearsals of the game as a person would see them, each from a first start.</summary>
public sealed class GameRunTests : IDisposable
{
    private readonly string home = Directory.CreateTempSubdirectory("lanternline").FullName;

    public void Dispose() => Directory.Delete(home, recursive: true);

    /// <param name="arrives">The objects in the scenes when the list is written; a failure ends the run before that.</param>
    [Theory]
    [InlineData("first_start", "MainUI")]
    [InlineData("first_minutes", "Prompt")]
    [InlineData("error", null)]
    public void Rehearsals_arrive_where_they_should(string name, string? arrives)
    {
        // The pictures land beside the file.
        var file = Path.Combine(home, name + ".txt");
        File.Copy(Path.Combine(Repository(), "tests", "rehearsals", name + ".txt"), file);
        var (code, output) = PlayerRun.StartAt(home, "--rehearse", file);
        Assert.True(code == 0, output);
        var scenes = Path.Combine(home, "SceneHierarchy.json");
        Assert.Equal(arrives is not null, File.Exists(scenes));
        if (arrives is not null)
            Assert.Contains($"\"{arrives}\"", File.ReadAllText(scenes));
    }

    [Fact]
    public void A_command_that_fails_is_told_of_and_ends_the_run()
    {
        var file = Path.Combine(home, "wrong.txt");
        File.WriteAllLines(file, ["at 1 run lua Nowhere.Go()", "at 2 run cgo"]);
        var (code, output) = PlayerRun.StartAt(home, "--rehearse", file);
        Assert.Equal(1, code);
        Assert.Contains("Rehearsal line 1: chunk:1: ", output);
        Assert.Contains("Rehearsal line 1: chunk:1: ", File.ReadAllText(Path.Combine(home, "log.txt")));
        Assert.False(File.Exists(Path.Combine(home, "SceneHierarchy.json")));
    }

    [Fact]
    public void Damaged_notes_of_the_last_start_do_no_harm()
    {
        var file = Path.Combine(home, "short.txt");
        File.WriteAllText(file, "at 1 quit");
        Assert.Equal(0, PlayerRun.StartAt(home, "--rehearse", file).Code);
        var notes = Path.Combine(home, "start-notes");
        var bytes = File.ReadAllBytes(notes);
        var places = Enumerable.Range(0, bytes.Length).Where(place => bytes.AsSpan(place).StartsWith("Token="u8)).ToArray();
        Assert.NotEmpty(places);
        foreach (var place in places)
            bytes[place + 8] = (byte)'V';
        File.WriteAllBytes(notes, bytes);
        var (code, output) = PlayerRun.StartAt(home, "--rehearse", file);
        Assert.True(code == 0, output);
    }

    [Fact]
    public void A_second_start_changes_nothing_in_the_folder_of_the_first()
    {
        using var first = new FileStream(Path.Combine(home, "in-use"), FileMode.Create, FileAccess.ReadWrite, FileShare.None);
        var file = Path.Combine(home, "short.txt");
        File.WriteAllLines(file, ["expect error", "at 1 quit"]);
        var (code, output) = PlayerRun.StartAt(home, "--rehearse", file);
        Assert.True(code == 0, output);
        Assert.Equal(["in-use", "short.txt"], Directory.GetFileSystemEntries(home).Select(Path.GetFileName).Order());
    }

    private static string Repository()
    {
        var place = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(place, "Lanternline.slnx")))
            place = Path.GetDirectoryName(place)!;
        return place;
    }
}
