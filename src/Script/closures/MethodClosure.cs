/*
 * Holds a reflected method with its parameter list and calls it with arguments supplied at run
 * time. The apply and call overloads differ in which receiver and arguments they fill in, and end
 * in Run, which a subclass can override to replace the call by reflection. A closure can be built
 * without a method, but the Run of this class then throws a NullReferenceException.
 */
using System.Reflection;

namespace as3;

/// <summary>A function as a value: a method that takes loosely typed arguments.</summary>
public class MethodClosure
{
    /// <summary>
    /// The length reported to callers. It may differ from paramLength, which Run compares with the
    /// number of arguments.
    /// </summary>
    protected int _length;
    protected MethodInfo? info;
    protected ParameterInfo[] parameters = [];
    protected int paramLength;

    /// <summary>The object that the function belongs to. Together with the name it identifies the function.</summary>
    public object? saveSelf;
    public string? functionName;

    public MethodClosure()
    {
    }

    public MethodClosure(MethodInfo? info)
    {
        if (info is not null)
            Describe(info, info.GetParameters().Length);
    }

    public MethodClosure(MethodInfo? info, int length)
    {
        if (info is null)
            LMVCRLogDebugger.LogError("MethodClosure::ctor info == null");
        // Null is logged and then thrown here, whereas the one-argument constructor accepts it and
        // leaves the fields at their defaults.
        Describe(info ?? throw new NullReferenceException(), length);
    }

    public int Length => _length;

    public MethodInfo? Method => info;

    public virtual object? apply() => Run(null, []);
    public virtual object? apply(object? thisObject) => Run(thisObject, []);
    /// <summary>
    /// A hole in the array arrives as an undefined argument, because ToNativeArray yields one
    /// element per index.
    /// </summary>
    public virtual object? apply(object? thisObject, Array arguments) => Run(thisObject, arguments.ToNativeArray());
    public virtual object? apply(object? thisObject, object?[] arguments) => Run(thisObject, arguments);
    public virtual object? call() => Run(null, []);
    public virtual object? call(object? thisObject) => Run(thisObject, []);
    public virtual object? call(object? thisObject, object?[] arguments) => Run(thisObject, arguments);

    public override string? ToString() => info?.ToString();

    public static bool equals(MethodClosure? one, MethodClosure? two)
    {
        if (one is null || two is null)
            return one is null && two is null;
        // The method itself isn't compared: closures with the same name and owner are equal even
        // if info differs.
        return one.functionName == two.functionName && ReferenceEquals(one.saveSelf, two.saveSelf);
    }

    /// <summary>Adds the declared defaults of missing arguments.</summary>
    public static object?[] getValidParams(MethodInfo method, object?[] arguments)
    {
        var parameters = method.GetParameters();
        // Surplus arguments aren't cut off: three arguments for two parameters come back as the
        // same array.
        return arguments.Length < parameters.Length ? Members.Complete(parameters, arguments) : arguments;
    }

    public static Array getValidParams(MethodInfo method, Array arguments) =>
        arguments.Length < method.GetParameters().Length ? (Array)getValidParams(method, arguments.ToNativeArray()) : arguments;

    // Completes and converts the arguments only if their number differs from that of the parameters.
    protected virtual object? Run(object? thisObject, object?[] arguments)
    {
        var method = info ?? throw new NullReferenceException();
        // On the direct path, reflection wraps an exception of the called method in a
        // TargetInvocationException.
        return arguments.Length == paramLength
            ? method.Invoke(thisObject, arguments)
            : Members.Invoke(method, thisObject, Members.Complete(parameters, arguments), () => Members.Match(parameters, arguments));
    }

    private void Describe(MethodInfo method, int length)
    {
        info = method;
        parameters = method.GetParameters();
        paramLength = parameters.Length;
        _length = length;
    }
}
