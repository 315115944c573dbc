/*
 * Replaces the call by reflection with the abstract Call: Run ignores the receiver and hands over
 * the arguments once getValidParams has completed them.
 */
namespace as3;

/// <summary>Base of the closures that wrap a delegate.</summary>
public abstract class TypedClosure : MethodClosure
{
    protected TypedClosure(object? self, Delegate callback) : base(callback.Method)
    {
        saveSelf = self;
        functionName = callback.Method.Name;
    }

    protected override object? Run(object? thisObject, object?[] arguments) => Call(getValidParams(info!, arguments));

    protected abstract object? Call(object?[] arguments);

    /// <summary>
    /// Unboxing needs the exact type: a boxed int can't be taken as a double.
    /// </summary>
    protected static T Take<T>(object? argument) => (T)argument!;
}
