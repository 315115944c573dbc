using System.Reflection;
using Lua;

namespace Engine;

public sealed partial class LuaEnvironment
{
    private static readonly Dictionary<string, Type> NamedTypes = [];
    private static readonly HashSet<string> Namespaces = [""];

    private readonly Dictionary<Type, LuaValue> _typeTables = [];

    static LuaEnvironment()
    {
        Expose(typeof(LuaEnvironment).Assembly);
        foreach (var type in new[] { typeof(bool), typeof(int), typeof(long), typeof(float), typeof(double), typeof(string), typeof(object) })
            Expose(type);
    }

    /// <summary>Makes the public types of an assembly available to scripts in the global table CS, and its extension methods as well.</summary>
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
            ExtensionMethods.Add(type);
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
                throw new MissingMemberException($"there is no type '{full}'");
            table[name] = found;
            return context.Return(found);
        });
        table.Metatable = metatable;
        return table;
    }

    /// <summary>A type as a Lua value: static members by name, nested types, and the constructor as a call.</summary>
    internal LuaValue TypeToLua(Type type)
    {
        if (_typeTables.TryGetValue(type, out var known))
            return known;
        var members = HostType.Of(type);
        var metatable = new LuaTable();
        var constructors = new HostMethod(type.Name, type.GetConstructors());
        var cache = new LuaTable();
        metatable["__index"] = Function("static", context =>
        {
            var name = context.GetArgument<string>(1);
            if (cache.TryGetValue(name, out var ready) && ready.Type != LuaValueType.Nil)
                return context.Return(ready);
            if (members.Method(name) is { } method)
                return context.Return(cache[name] = Function(name, inner => method.Invoke(this, inner, 0)));
            if (members.Getter(name) is { } getter)
                return context.Return(getter.Run(this, null));
            if (type.GetNestedType(name) is { } inner)
                return context.Return(cache[name] = TypeToLua(inner));
            throw new MissingMemberException($"{type.Name} has no member '{name}'");
        });
        metatable["__newindex"] = Function("static", context =>
        {
            var name = context.GetArgument<string>(1);
            (members.Setter(name) ?? throw new MissingMemberException($"{type.Name} has no member '{name}' to write to")).Run(this, null, context.GetArgument(2));
            return context.Return();
        });
        metatable["__call"] = Function("new", context => type.IsValueType && context.ArgumentCount == 1
            ? context.Return(ObjectToLua(Activator.CreateInstance(type)))
            : constructors.Invoke(this, context, 1));
        metatable["__tostring"] = Function("name", context => context.Return(type.FullName!));
        return _typeTables[type] = LuaValue.FromUserData(new HostObject(type, metatable));
    }
}
