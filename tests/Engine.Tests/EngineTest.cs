namespace Engine.Tests;

/// <summary>A test that starts and ends with a clean engine and hears what was logged.</summary>
public abstract class EngineTest : IDisposable
{
    protected readonly List<string> Logged = [];

    protected EngineTest()
    {
        GameLoop.Reset();
        Log.Received += (text, _, type) => Logged.Add($"{type}: {text}");
    }

    public virtual void Dispose()
    {
        GameLoop.Reset();
        GC.SuppressFinalize(this);
    }
}
