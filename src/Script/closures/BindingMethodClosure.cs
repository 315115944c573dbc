using System.Reflection;

namespace as3;

/// <summary>A method bound to its object; ignores the receiver that a caller passes.</summary>
public class BindingMethodClosure : MethodClosure
{
    public readonly object saveThis;
    public readonly string? funcName;
    private readonly bool _hasDefaultParameters;
    private readonly object?[] _defaultArguments = [];

    public BindingMethodClosure(object saveThis, MethodInfo info) : base(info, info.GetParameters().Length)
    {
        (this.saveThis, saveSelf, functionName) = (saveThis, saveThis, info.Name);
        _hasDefaultParameters = true;
        _defaultArguments = Members.Complete(parameters, []);
    }

    public BindingMethodClosure(object saveThis, MethodClosure parent) : this(saveThis, parent.Method!)
    {
    }

    public BindingMethodClosure(object saveThis, string funcName, int length, bool hasDefaultParameters)
        : this(saveThis, saveThis.GetType(), funcName, length, hasDefaultParameters)
    {
    }

    public BindingMethodClosure(Type type, string funcName, int length, bool hasDefaultParameters)
        : this(type, type, funcName, length, hasDefaultParameters)
    {
    }

    private BindingMethodClosure(object saveThis, Type type, string funcName, int length, bool hasDefaultParameters)
        : base(type.GetMethod(funcName, Members.All), length)
    {
        (this.saveThis, saveSelf) = (saveThis, saveThis);
        this.funcName = functionName = funcName;
        _hasDefaultParameters = hasDefaultParameters;
        if (hasDefaultParameters)
            _defaultArguments = Members.Complete(parameters[..length], []);
    }

    public override object? apply() => info!.Invoke(saveThis, _defaultArguments);
    public override object? apply(object? receiver) => apply();
    public override object? call() => apply();
    public override object? call(object? receiver) => apply();

    public override object? call(object? receiver, object?[] args)
    {
        if (_hasDefaultParameters)
            return info!.Invoke(saveThis, Complete(args));
        try
        {
            return info!.Invoke(saveThis, args);
        }
        catch (Exception failure)
        {
            var cause = failure.GetBaseException();
            throw new Exception(
                $"{cause.Message}\n{cause.StackTrace}\nBindingMethodClosure::类:{info!.DeclaringType} 方法:{info.Name}\n{failure.Message}", cause);
        }
    }

    public override object? apply(object? receiver, object?[] args) =>
        Members.Invoke(info!, saveThis, _hasDefaultParameters ? Complete(args) : args, () => Members.Match(parameters, args));

    /// <summary>The same, but reports a script error instead of throwing it.</summary>
    public override object? apply(object? receiver, Array array)
    {
        var given = array.ToNativeArray();
        var arguments = _hasDefaultParameters ? Complete(given) : FirstArguments(array);
        if (!_hasDefaultParameters && Members.TakesArrayLast(parameters))
            arguments = [arguments];
        try
        {
            return Members.Invoke(info!, saveThis, arguments, () => Members.Match(parameters, given));
        }
        catch (TargetInvocationException failure) when (failure.InnerException is Error error)
        {
            LMVCRLogDebugger.fatalError(error);
            return null;
        }
    }

    private object?[] FirstArguments(Array array)
    {
        var arguments = new object?[_length];
        for (var i = 0; i < _length; i++)
            arguments[i] = array[i];
        return arguments;
    }

    private object?[] Complete(object?[] given)
    {
        if (given.Length == _length)
            return given;
        if (given.Length > _length)
            throw new IndexOutOfRangeException($"{info!.Name} takes {_length} arguments, not {given.Length}.");
        return [.. given, .. _defaultArguments[given.Length..]];
    }
}
