namespace as3;

/// <summary>A callback of the program that takes its arguments as one list.</summary>
public class MethodObject
{
    private readonly Action<object?[]>? cbAction;
    private readonly Func<object?[], object?>? cbFunc;

    public MethodObject(Action<object?[]>? action) => cbAction = action;

    public MethodObject(Func<object?[], object?>? func) => cbFunc = func;

    public object? apply(object? thisObject, object?[] argArray)
    {
        cbAction?.Invoke(argArray);
        return cbFunc?.Invoke(argArray);
    }

    /// <summary>An action also gets the receiver, as its first argument.</summary>
    public object? call(object? thisObject, object?[] argArray)
    {
        cbAction?.Invoke([thisObject, .. argArray]);
        return cbFunc?.Invoke(argArray);
    }
}
