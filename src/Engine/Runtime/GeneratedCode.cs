using System.Linq.Expressions;

namespace Engine;

/// <summary>Code that is generated at run time. It is interpreted until it has been called often: most of it runs once, and JIT compilation would cause a long frame.</summary>
public sealed class GeneratedCode<T>(Expression<T> code) where T : Delegate
{
    private const int CompileThreshold = 16;

    private volatile T _run = ReflectedCalls.In(code).Compile(preferInterpretation: true);
    private int _uses;

    public T Run
    {
        get
        {
            // Calls continue with the interpreter until the background thread has compiled the code.
            if (_uses < CompileThreshold && ++_uses == CompileThreshold)
                Task.Run(() => _run = code.Compile());
            return _run;
        }
    }
}
