namespace as3;

/// <summary>A function without arguments.</summary>
public class FunctionClosure0<RT>(object? self, Func<RT> callback) : TypedClosure(self, callback)
{
    private readonly Func<RT> _callback = callback;

    protected override object? Run(object? thisObject, object?[] arguments) => Call(arguments);

    protected override object? Call(object?[] arguments) => _callback();

    public static implicit operator FunctionClosure0<RT>?(Func<RT>? callback) => callback is null ? null : new(null, callback);
    public static implicit operator Func<RT>?(FunctionClosure0<RT>? closure) => closure?._callback;
}

/// <summary>A function of one argument.</summary>
public class FunctionClosure1<T1, RT>(object? self, Func<T1, RT> callback) : TypedClosure(self, callback)
{
    private readonly Func<T1, RT> _callback = callback;

    protected override object? Call(object?[] arguments) => _callback(Take<T1>(arguments[0]));

    public static implicit operator FunctionClosure1<T1, RT>?(Func<T1, RT>? callback) => callback is null ? null : new(null, callback);
    public static implicit operator Func<T1, RT>?(FunctionClosure1<T1, RT>? closure) => closure?._callback;
}

/// <summary>A function of two arguments.</summary>
public class FunctionClosure2<T1, T2, RT>(object? self, Func<T1, T2, RT> callback) : TypedClosure(self, callback)
{
    private readonly Func<T1, T2, RT> _callback = callback;

    protected override object? Call(object?[] arguments) => _callback(Take<T1>(arguments[0]), Take<T2>(arguments[1]));

    public static implicit operator FunctionClosure2<T1, T2, RT>?(Func<T1, T2, RT>? callback) => callback is null ? null : new(null, callback);
    public static implicit operator Func<T1, T2, RT>?(FunctionClosure2<T1, T2, RT>? closure) => closure?._callback;
}

/// <summary>A function of three arguments.</summary>
public class FunctionClosure3<T1, T2, T3, RT>(object? self, Func<T1, T2, T3, RT> callback) : TypedClosure(self, callback)
{
    private readonly Func<T1, T2, T3, RT> _callback = callback;

    protected override object? Call(object?[] arguments) =>
        _callback(Take<T1>(arguments[0]), Take<T2>(arguments[1]), Take<T3>(arguments[2]));

    public static implicit operator FunctionClosure3<T1, T2, T3, RT>?(Func<T1, T2, T3, RT>? callback) =>
        callback is null ? null : new(null, callback);

    public static implicit operator Func<T1, T2, T3, RT>?(FunctionClosure3<T1, T2, T3, RT>? closure) => closure?._callback;
}
