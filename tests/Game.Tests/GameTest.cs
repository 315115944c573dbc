using Fights;

namespace Game.Tests;

/// <summary>A test that starts and ends with a clean game and a folder of its own, and hears what was logged.</summary>
public abstract class GameTest : IDisposable
{
    protected readonly List<string> Logged = [];
    protected readonly Dictionary<string, string> Stacks = [];
    protected readonly string Home = Directory.CreateTempSubdirectory("lanternline").FullName;

    protected GameTest() => Restart();

    /// <summary>Ends the game at once, as if its process had been killed, and begins another one in the same folder.</summary>
    protected void Restart()
    {
        StartedGame.Reset();
        Folders.Persistent = Home;
        ShownScope.IsGuarded = true;
        Log.Received += (text, stack, type) =>
        {
            Logged.Add($"{type}: {text}");
            Stacks[Logged[^1]] = stack;
        };
    }

    public virtual void Dispose()
    {
        StartedGame.Reset();
        Directory.Delete(Home, recursive: true);
        GC.SuppressFinalize(this);
    }

    /// <summary>Writes a factory's XML file, with something else beside its records.</summary>
    protected void WriteConfig(string factory, string rows)
    {
        var folder = Path.Combine(Home, "Patch", "Config");
        Directory.CreateDirectory(folder);
        File.WriteAllText(Path.Combine(folder, factory + ".xml"), $"<?xml version=\"1.0\" encoding=\"utf-8\"?>\n<root>\n<author />\n<items>\n{rows}\n</items>\n</root>\n");
    }
}
