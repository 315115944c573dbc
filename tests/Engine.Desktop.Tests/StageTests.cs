namespace Engine.Desktop.Tests;

/// <summary>Clicks through stages that need the game's data.</summary>
public sealed class StageTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("stage").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData("sounds", 600, 140)]
    [InlineData("languages", 1790, 72)]
    public void Runs_and_answers_a_click(string stage, int x, int y)
    {
        var (code, output) = PlayerRun.Rehearse(folder, stage, $"at 0.5 move {x} {y}", "at 0.6 press", "at 0.7 release", "at 1 quit");
        Assert.True(code == 0, output);
    }
}
