using System.Collections;
using System.Reflection;
using Lua;

namespace Engine;

/// <summary>How scripts reach what objects of a type keep under numbers or texts, as in <c>box[3]</c> and <c>stock.oil</c>.</summary>
internal sealed class HostItems
{
    private readonly Type type;
    private readonly Type keyType;
    private readonly Type valueType;
    private readonly HostMethod? get;
    private readonly HostMethod? set;

    public HostItems(HostType members)
    {
        type = members.Type;
        var pair = Arguments(typeof(IDictionary<,>));
        keyType = pair is [var key, _] ? key : typeof(object);
        valueType = pair is [_, var value] ? value : Arguments(typeof(IList<>)) is [var item] ? item : typeof(object);
        var name = type.GetCustomAttribute<DefaultMemberAttribute>()?.MemberName;
        get = name is null ? null : members.Method("get_" + name);
        set = name is null ? null : members.Method("set_" + name);
        HasTexts = typeof(IDictionary).IsAssignableFrom(type)
            || type.GetDefaultMembers().Any(static member => member is PropertyInfo property && property.GetIndexParameters() is [{ ParameterType: var asked }] && asked == typeof(string));
    }

    /// <summary>Whether a name without a member of that name may be a key.</summary>
    public bool HasTexts { get; }

    /// <summary>Returns the entry that the second argument names. Lists count from 0 here as in C#; what isn't there is nil.</summary>
    public int Read(LuaEnvironment environment, LuaFunctionExecutionContext context, object target)
    {
        var key = context.GetArgument(1);
        if (target is IDictionary dictionary)
            return context.Return(environment.ObjectToLua(dictionary[environment.FromLua(key, keyType)!]));
        if (target is IList list && key.TryRead<double>(out var index))
            return context.Return(index >= 0 && index < list.Count ? environment.ObjectToLua(list[(int)index]) : LuaValue.Nil);
        return (get ?? throw new InvalidOperationException($"{type.Name} can't be asked for [{key}]")).Invoke(environment, context, 1);
    }

    public int Write(LuaEnvironment environment, LuaFunctionExecutionContext context, object target)
    {
        var (key, value) = (context.GetArgument(1), context.GetArgument(2));
        if (target is IDictionary dictionary)
            dictionary[environment.FromLua(key, keyType)!] = environment.FromLua(value, valueType);
        else if (target is IList list && key.TryRead<double>(out var index))
            list[(int)index] = environment.FromLua(value, valueType);
        else
            return (set ?? throw new InvalidOperationException($"{type.Name} can't be written at [{key}]")).Invoke(environment, context, 1);
        return context.Return();
    }

    private Type[] Arguments(Type definition) =>
        type.GetInterfaces().FirstOrDefault(part => part.IsGenericType && part.GetGenericTypeDefinition() == definition)?.GetGenericArguments() ?? [];
}
