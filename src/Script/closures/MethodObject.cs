namespace as3;

/// <summary>Wraps a delegate that takes its arguments as one array.</summary>
public class MethodObject
{
    private readonly Action<object?[]>? _cbAction;
    private readonly Func<object?[], object?>? _cbFunc;

    public MethodObject(Action<object?[]>? action) => _cbAction = action;

    public MethodObject(Func<object?[], object?>? func) => _cbFunc = func;

    public object? apply(object? thisObject, object?[] argArray)
    {
        _cbAction?.Invoke(argArray);
        return _cbFunc?.Invoke(argArray);
    }

    /// <summary>An action also gets the receiver, as its first argument.</summary>
    public object? call(object? thisObject, object?[] argArray)
    {
        _cbAction?.Invoke([thisObject, .. argArray]);
        return _cbFunc?.Invoke(argArray);
    }
}
