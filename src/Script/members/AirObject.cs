using System.Reflection;

namespace as3;

/// <summary>Base of the framework's own classes, whose members scripts read, write and call by name.</summary>
public partial class AirObject
{
    private static readonly Dictionary<Type, Dictionary<string, MemberInfo>> MembersByType = [];

    public Type constructor => GetType();

    /// <summary>The value of a field or property, or a method as a closure.</summary>
    public virtual object? getProperty(object objKey)
    {
        switch (Find(objKey, methods: true))
        {
            case null:
                LMVCRLogDebugger.Log($"Invalid Data, key : {objKey}, type: {constructor}");
                return null;
            case MethodInfo method:
                return new BindingMethodClosure(this, method);
            case var member:
                return Members.Get(member, this);
        }
    }

    public virtual void setProperty(object objKey, object? value)
    {
        var member = Find(objKey, methods: false);
        if (member is null)
            throw new Exception($"不能为对象{constructor}的方法{objKey}赋值");
        if (member is MethodInfo)
            throw new Exception($"在对象{constructor}上找不到属性{objKey}");
        try
        {
            Members.Set(member, this, Members.Convert(value, Members.TypeOf(member)));
        }
        catch (Exception failure) when (member is PropertyInfo)
        {
            throw new Exception(failure.ToString(), failure);
        }
    }

    public object? callProperty(object objectKey, object?[] args)
    {
        switch (Find(objectKey, methods: true))
        {
            case null:
                return FRef.Util(constructor, this, (string)objectKey, args);
            case MethodInfo method:
                var parameters = method.GetParameters();
                return Members.Invoke(method, this, Pack(parameters, Members.Complete(parameters, args)),
                    () => Pack(parameters, Members.Match(parameters, args)));
            case var member:
                return ((MethodClosure)Members.Get(member, this)!).apply(null, args);
        }
    }

    public virtual string ToString(string separator) => "";

    // A method whose last parameter is an array gets all arguments in it.
    private static object?[] Pack(ParameterInfo[] parameters, object?[] arguments) =>
        Members.TakesArrayLast(parameters) ? [arguments] : arguments;

    private MemberInfo? Find(object objKey, bool methods)
    {
        if (!MembersByType.TryGetValue(constructor, out var members))
            MembersByType[constructor] = members = [];
        var name = TextForm.Of(objKey);
        if (!members.TryGetValue(name, out var member) && Members.Find(constructor, name, methods) is { } found)
            members[name] = member = found;
        return member;
    }
}
