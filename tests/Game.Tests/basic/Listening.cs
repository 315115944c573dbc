using Engine;

namespace Game.Tests.basic;

/// <summary>A test that reads what was logged.</summary>
public abstract class Listening : IDisposable
{
    protected readonly List<string> Errors = [];

    protected Listening() => Log.Written += Hear;

    public void Dispose()
    {
        Log.Written -= Hear;
        GC.SuppressFinalize(this);
    }

    private void Hear(string text, string stack, LogType type)
    {
        if (type == LogType.Error)
            Errors.Add(text);
    }
}
