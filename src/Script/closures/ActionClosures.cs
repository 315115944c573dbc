namespace as3;

/// <summary>A function without arguments and result.</summary>
public class ActionClosure0(object? self, Action callback) : TypedClosure(self, callback)
{
    private readonly Action _callback = callback;

    protected override object? Run(object? thisObject, object?[] arguments) => Call(arguments);

    protected override object? Call(object?[] arguments)
    {
        _callback();
        return null;
    }

    public static implicit operator ActionClosure0?(Action? callback) => callback is null ? null : new(null, callback);
    public static implicit operator Action?(ActionClosure0? closure) => closure?._callback;
}

/// <summary>A function of one argument without result.</summary>
public class ActionClosure1<T1>(object? self, Action<T1> callback) : TypedClosure(self, callback)
{
    private readonly Action<T1> _callback = callback;

    protected override object? Call(object?[] arguments)
    {
        _callback(Take<T1>(arguments[0]));
        return null;
    }

    /// <summary>Unlike the others, passes the default value if the argument has the wrong type.</summary>
    public override object? call(object? thisObject, object?[] arguments)
    {
        var complete = getValidParams(info!, arguments);
        if (complete[0] is not (null or T1))
        {
            LMVCRLogDebugger.CLog(
                $"Error! MethodClosureToCS::call 参数={LMVCRLogDebugger.LogArray(complete)}, {complete[0]!.GetType()} is no {typeof(T1)} ");
            complete = [null];
        }
        _callback(complete[0] is T1 argument ? argument : default!);
        return null;
    }

    public static implicit operator ActionClosure1<T1>?(Action<T1>? callback) => callback is null ? null : new(null, callback);
    public static implicit operator Action<T1>?(ActionClosure1<T1>? closure) => closure?._callback;
}

/// <summary>A function of two arguments without result.</summary>
public class ActionClosure2<T1, T2>(object? self, Action<T1, T2> callback) : TypedClosure(self, callback)
{
    private readonly Action<T1, T2> _callback = callback;

    protected override object? Call(object?[] arguments)
    {
        _callback(Take<T1>(arguments[0]), Take<T2>(arguments[1]));
        return null;
    }

    public static implicit operator ActionClosure2<T1, T2>?(Action<T1, T2>? callback) => callback is null ? null : new(null, callback);
    public static implicit operator Action<T1, T2>?(ActionClosure2<T1, T2>? closure) => closure?._callback;
}

/// <summary>A function of three arguments without result.</summary>
public class ActionClosure3<T1, T2, T3>(object? self, Action<T1, T2, T3> callback) : TypedClosure(self, callback)
{
    private readonly Action<T1, T2, T3> _callback = callback;

    protected override object? Call(object?[] arguments)
    {
        _callback(Take<T1>(arguments[0]), Take<T2>(arguments[1]), Take<T3>(arguments[2]));
        return null;
    }

    public static implicit operator ActionClosure3<T1, T2, T3>?(Action<T1, T2, T3>? callback) =>
        callback is null ? null : new(null, callback);

    public static implicit operator Action<T1, T2, T3>?(ActionClosure3<T1, T2, T3>? closure) => closure?._callback;
}
