using System.Collections;
using System.Reflection;
using Lua;

namespace Engine;

/// <summary>How scripts access the indexer of a type, as in <c>box[3]</c> and <c>stock.oil</c>.</summary>
internal sealed class HostItems
{
    private readonly Type _type;
    private readonly Type _keyType;
    private readonly Type _valueType;
    private readonly HostMethod? _get;
    private readonly HostMethod? _set;

    public HostItems(HostType members)
    {
        _type = members.Type;
        var pair = Arguments(typeof(IDictionary<,>));
        _keyType = pair is [var key, _] ? key : typeof(object);
        _valueType = pair is [_, var value] ? value : Arguments(typeof(IList<>)) is [var item] ? item : typeof(object);
        var name = _type.GetCustomAttribute<DefaultMemberAttribute>()?.MemberName;
        _get = name is null ? null : members.Method("get_" + name);
        _set = name is null ? null : members.Method("set_" + name);
        HasTexts = typeof(IDictionary).IsAssignableFrom(_type)
            || _type.GetDefaultMembers().Any(static member => member is PropertyInfo property && property.GetIndexParameters() is [{ ParameterType: var asked }] && asked.IsAssignableFrom(typeof(string)));
    }

    /// <summary>Whether an unknown member name is looked up as a key.</summary>
    public bool HasTexts { get; }

    /// <summary>Returns the entry of the key in the second argument. Indices of lists start at 0 as in C#; a missing entry is nil.</summary>
    public int Read(LuaEnvironment environment, LuaFunctionExecutionContext context, object target)
    {
        var key = context.GetArgument(1);
        if (target is IDictionary dictionary)
            return context.Return(environment.ObjectToLua(dictionary[environment.FromLua(key, _keyType)!]));
        if (target is IList list && key.TryRead<double>(out var index))
            return context.Return(index >= 0 && index < list.Count ? environment.ObjectToLua(list[(int)index]) : LuaValue.Nil);
        return (_get ?? throw new InvalidOperationException($"{_type.Name} can't be asked for [{key}]")).Invoke(environment, context, 1);
    }

    public int Write(LuaEnvironment environment, LuaFunctionExecutionContext context, object target)
    {
        var (key, value) = (context.GetArgument(1), context.GetArgument(2));
        if (target is IDictionary dictionary)
            dictionary[environment.FromLua(key, _keyType)!] = environment.FromLua(value, _valueType);
        else if (target is IList list && key.TryRead<double>(out var index))
            list[(int)index] = environment.FromLua(value, _valueType);
        else
            return (_set ?? throw new InvalidOperationException($"{_type.Name} can't be written at [{key}]")).Invoke(environment, context, 1);
        return context.Return();
    }

    private Type[] Arguments(Type definition) =>
        _type.GetInterfaces().FirstOrDefault(part => part.IsGenericType && part.GetGenericTypeDefinition() == definition)?.GetGenericArguments() ?? [];
}
