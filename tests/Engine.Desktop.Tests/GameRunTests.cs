namespace Engine.Desktop.Tests;

/// <summary>Plays the rehearsals of the game as a person would see them, each from a first start.</summary>
public sealed class GameRunTests : IDisposable
{
    private readonly string home = Directory.CreateTempSubdirectory("lanternline").FullName;

    public void Dispose() => Directory.Delete(home, recursive: true);

    /// <param name="arrives">What stands in the scenes when they are written down; a failure ends the run before.</param>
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

    private static string Repository()
    {
        var place = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(place, "Lanternline.slnx")))
            place = Path.GetDirectoryName(place)!;
        return place;
    }
}
