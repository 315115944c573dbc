using Engine;
using QV.Core.Utils;

namespace QV.Core.Tests;

/// <summary>Provides a folder that is deleted after the test, and the lines that the test logged.</summary>
public abstract class CoreTest : IDisposable
{
    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("core");

    protected CoreTest() => Log.Written += Keep;

    protected List<(string Text, LogType Type)> Lines { get; } = [];

    protected string AllLines
    {
        get
        {
            lock (Lines)
                return string.Join('\n', Lines.Select(line => line.Text));
        }
    }

    protected string Place(string name) => _folder.FullName.Replace('\\', '/') + "/" + name;

    public virtual void Dispose()
    {
        Log.Written -= Keep;
        UtilsTime.Clock = TimeProvider.System;
        _folder.Delete(true);
        GC.SuppressFinalize(this);
    }

    private void Keep(string text, string stack, LogType type)
    {
        lock (Lines)
            Lines.Add((text, type));
    }
}
