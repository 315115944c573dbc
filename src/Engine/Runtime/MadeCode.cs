using System.Linq.Expressions;

namespace Engine;

/// <summary>Code that is put together while the game runs. It is interpreted until it has proved to run often: most is used once, and compiling it would hold the picture.</summary>
public sealed class MadeCode<T>(Expression<T> code) where T : Delegate
{
    private const int Often = 16;

    private volatile T _run = ReflectedCalls.In(code).Compile(preferInterpretation: true);
    private int _uses;

    public T Run
    {
        get
        {
            // Later uses go on interpreting until the other thread is done.
            if (_uses < Often && ++_uses == Often)
                Task.Run(() => _run = code.Compile());
            return _run;
        }
    }
}
