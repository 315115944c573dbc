using Engine;

namespace as3.Tests;

/// <summary>Keeps the lines that a test logged, and provides a folder that is deleted after it.</summary>
public abstract class ScriptTest : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("script");

    protected ScriptTest() => Log.Written += Keep;

    protected List<string> Lines { get; } = [];

    protected string Place(string name) => folder.FullName.Replace('\\', '/') + "/" + name;

    protected static object?[] List(params object?[] values) => values;

    public void Dispose()
    {
        Log.Written -= Keep;
        folder.Delete(true);
        GC.SuppressFinalize(this);
    }

    private void Keep(string text, string stack, LogType type)
    {
        lock (Lines)
            Lines.Add(text);
    }
}
