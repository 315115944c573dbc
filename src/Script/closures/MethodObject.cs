namespace as3;

/// <summary>Wraps a delegate that takes its arguments as one array.</summary>
public class MethodObject
{
    private readonly Action<object?[]>? _action;
    private readonly Func<object?[], object?>? _function;

    public MethodObject(Action<object?[]>? action) => _action = action;

    public MethodObject(Func<object?[], object?>? function) => _function = function;

    public object? apply(object? thisObject, object?[] arguments)
    {
        _action?.Invoke(arguments);
        return _function?.Invoke(arguments);
    }

    /// <summary>An action also gets the receiver, as its first argument.</summary>
    public object? call(object? thisObject, object?[] arguments)
    {
        _action?.Invoke([thisObject, .. arguments]);
        return _function?.Invoke(arguments);
    }
}
