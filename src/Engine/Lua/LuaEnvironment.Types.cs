using System.Collections;
using System.Reflection;
using Lua;

namespace Engine;

public sealed partial class LuaEnvironment
{
    private static readonly Dictionary<string, Type> NamedTypes = [];
    private static readonly HashSet<string> Namespaces = [""];

    private readonly Dictionary<Type, LuaValue> typeTables = [];

    /// <summary>Lets scripts name the public types of an assembly in the global table CS.</summary>
    public static void Expose(Assembly assembly)
    {
        lock (NamedTypes)
        {
            foreach (var type in assembly.GetExportedTypes())
                if (!type.IsNested && !type.IsGenericTypeDefinition)
                    Expose(type);
        }
    }

    public static void Expose(Type type)
    {
        lock (NamedTypes)
        {
            NamedTypes[type.FullName!] = type;
            for (var space = type.Namespace ?? ""; space != ""; space = space.LastIndexOf('.') is > 0 and var dot ? space[..dot] : "")
                Namespaces.Add(space);
        }
    }

    /// <summary>A table that finds the types and inner namespaces of a namespace by name.</summary>
    private LuaTable TypeSpace(string space)
    {
        var table = new LuaTable();
        var metatable = new LuaTable();
        metatable["__index"] = Function("type", context =>
        {
            var name = context.GetArgument<string>(1);
            var full = space == "" ? name : $"{space}.{name}";
            LuaValue found;
            lock (NamedTypes)
                found = NamedTypes.TryGetValue(full, out var type) ? TypeToLua(type) : Namespaces.Contains(full) ? TypeSpace(full) : LuaValue.Nil;
            if (found.Type == LuaValueType.Nil)
                throw new InvalidOperationException($"there is no type '{full}'");
            table[name] = found;
            return context.Return(found);
        });
        table.Metatable = metatable;
        return table;
    }

    /// <summary>A type as scripts see it: static members by name, inner types, and a call makes an object.</summary>
    internal LuaValue TypeToLua(Type type)
    {
        if (typeTables.TryGetValue(type, out var known))
            return known;
        var members = HostType.Of(type);
        var metatable = new LuaTable();
        var constructors = new HostMethod("new", type.GetConstructors());
        var cache = new LuaTable();
        metatable["__index"] = Function("static", context =>
        {
            var name = context.GetArgument<string>(1);
            if (cache.TryGetValue(name, out var ready) && ready.Type != LuaValueType.Nil)
                return context.Return(ready);
            if (members.Method(name) is { } method)
                return context.Return(cache[name] = Function(name, inner => method.Invoke(this, inner, 0)));
            if (members.Getter(name) is { } getter)
                return context.Return(getter(this, null));
            if (type.GetNestedType(name) is { } inner)
                return context.Return(cache[name] = TypeToLua(inner));
            throw new InvalidOperationException($"{type.Name} has no member '{name}'");
        });
        metatable["__newindex"] = Function("static", context =>
        {
            var name = context.GetArgument<string>(1);
            (members.Setter(name) ?? throw new InvalidOperationException($"{type.Name} has no member '{name}' to write to"))(this, null, context.GetArgument(2));
            return context.Return();
        });
        metatable["__call"] = Function("new", context => type.IsValueType && context.ArgumentCount == 1
            ? context.Return(ObjectToLua(Activator.CreateInstance(type)))
            : constructors.Invoke(this, context, 1));
        metatable["__tostring"] = Function("name", context => context.Return(type.FullName!));
        return typeTables[type] = LuaValue.FromUserData(new HostObject(type, metatable));
    }

    private LuaTable MetatableOf(Type type)
    {
        if (!metatables.TryGetValue(type, out var metatable))
            metatables[type] = metatable = MakeMetatable(type);
        return metatable;
    }

    private LuaTable MakeMetatable(Type type)
    {
        var members = HostType.Of(type);
        var methods = new Dictionary<string, LuaValue>();
        var getters = new Dictionary<string, HostType.MemberGetter>();
        var setters = new Dictionary<string, HostType.MemberSetter>();
        var metatable = new LuaTable();
        metatable["__index"] = Function("index", context =>
        {
            var arguments = context.Arguments;
            var target = arguments[0].Read<HostObject>().Target;
            if (!arguments[1].TryRead<string>(out var name))
                return context.Return(ReadItem(target, arguments[1]));
            if (getters.TryGetValue(name, out var getter))
                return context.Return(getter(this, target));
            if (methods.TryGetValue(name, out var method))
                return context.Return(method);
            return context.Return(Find(target, name));
        });
        metatable["__newindex"] = Function("newindex", context =>
        {
            var arguments = context.Arguments;
            var target = arguments[0].Read<HostObject>().Target;
            if (!arguments[1].TryRead<string>(out var name))
                WriteItem(target, arguments[1], arguments[2]);
            else if (setters.TryGetValue(name, out var setter) || AddSetter(name, out setter))
                setter(this, target, arguments[2]);
            else if (target is IDictionary dictionary)
                WriteItem(dictionary, arguments[1], arguments[2]);
            else
                throw new InvalidOperationException($"{type.Name} has no member '{name}' to write to");
            return context.Return();
        });
        metatable["__eq"] = Function("eq", context => context.Return(Equals(FromLua<object>(context.GetArgument(0)), FromLua<object>(context.GetArgument(1)))));
        metatable["__tostring"] = Function("tostring", context => context.Return(context.GetArgument(0).Read<HostObject>().Target.ToString() ?? ""));
        metatable["__len"] = Function("len", context => context.Return(context.GetArgument(0).Read<HostObject>().Target is ICollection items ? items.Count : 0));
        if (type.IsSubclassOf(typeof(Delegate)))
        {
            var invoke = new HostMethod("Invoke", [type.GetMethod("Invoke")!]);
            metatable["__call"] = Function("call", context => invoke.Invoke(this, context, 1));
        }
        foreach (var (name, operation) in new[] { ("__add", "op_Addition"), ("__sub", "op_Subtraction"), ("__mul", "op_Multiply"), ("__div", "op_Division"), ("__unm", "op_UnaryNegation") })
            if (members.Method(operation) is { } method)
                metatable[name] = Function(operation, context => method.Invoke(this, context, 0));
        return metatable;

        LuaValue Find(object target, string name)
        {
            if (members.Getter(name) is { } getter)
            {
                getters[name] = getter;
                return getter(this, target);
            }
            if (members.Method(name) is { } method)
                return methods[name] = Function(name, context => method.Invoke(this, context, 1));
            if (target is IDictionary)
                return ReadItem(target, name);
            throw new InvalidOperationException($"{type.Name} has no member '{name}'");
        }

        bool AddSetter(string name, out HostType.MemberSetter setter)
        {
            setter = members.Setter(name)!;
            if (setter is not null)
                setters[name] = setter;
            return setter is not null;
        }
    }

    // Lists count from 0 here as in C#.
    private LuaValue ReadItem(object target, LuaValue key)
    {
        if (target is IList list && key.TryRead<double>(out var index))
            return (int)index >= 0 && (int)index < list.Count ? ObjectToLua(list[(int)index]) : LuaValue.Nil;
        if (target is IDictionary dictionary)
            return ObjectToLua(dictionary[FromLua(key, KeyType(dictionary))!]);
        throw new InvalidOperationException($"{target.GetType().Name} can't be asked for [{key}]");
    }

    private void WriteItem(object target, LuaValue key, LuaValue value)
    {
        if (target is IList list && key.TryRead<double>(out var index))
            list[(int)index] = FromLua(value, list.GetType().IsArray ? list.GetType().GetElementType()! : list.GetType().GetGenericArguments() is [var kind] ? kind : typeof(object));
        else if (target is IDictionary dictionary)
            dictionary[FromLua(key, KeyType(dictionary))!] = FromLua(value, dictionary.GetType().GetGenericArguments() is [_, var kind] ? kind : typeof(object));
        else
            throw new InvalidOperationException($"{target.GetType().Name} can't be written at [{key}]");
    }

    private static Type KeyType(IDictionary dictionary) => dictionary.GetType().GetGenericArguments() is [var kind, _] ? kind : typeof(object);
}
