using System.Reflection;
using Lua;

namespace Engine;

/// <summary>A generic method. A script passes the type arguments first, as in <c>thing:GetBelow(CS.Engine.Label, true)</c>, or they are inferred from the other arguments.</summary>
internal sealed class GenericMethod(MethodInfo method, bool extends)
{
    private readonly Type[] _wanted = method.GetGenericArguments();
    private readonly ParameterInfo[] _parameters = method.GetParameters();
    private readonly List<(Type[] Types, bool Named, HostOverload? Overload)> _closed = [];

    /// <summary>The method with the type arguments of a call, or none when they can't be inferred or violate a constraint.</summary>
    public HostOverload? Close(LuaFunctionExecutionContext context, int first)
    {
        first = HostOverload.FirstOf(method, first);
        var types = Named(context, first);
        var isNamed = types is not null;
        types ??= Follow(context, first);
        if (types is null)
            return null;
        foreach (var known in _closed)
            if (known.Named == isNamed && known.Types.AsSpan().SequenceEqual(types))
                return known.Overload;
        var made = Make(types, isNamed);
        _closed.Add((types, isNamed, made));
        return made;
    }

    private HostOverload? Make(Type[] types, bool isNamed)
    {
        try
        {
            return new(method.MakeGenericMethod(types), extends, isNamed ? types.Length : 0);
        }
        catch (ArgumentException)
        {
            return null;
        }
    }

    private Type[]? Named(LuaFunctionExecutionContext context, int first)
    {
        var types = new Type[_wanted.Length];
        for (var index = 0; index < types.Length; index++)
        {
            if (first + index >= context.ArgumentCount || !context.GetArgument(first + index).TryRead<HostObject>(out var host) || host.Target is not Type type)
                return null;
            types[index] = type;
        }
        return types;
    }

    private Type[]? Follow(LuaFunctionExecutionContext context, int first)
    {
        var found = new Type?[_wanted.Length];
        var place = extends ? 0 : first;
        foreach (var parameter in _parameters)
        {
            if (parameter.IsOut)
                continue;
            if (place < context.ArgumentCount && TypeOf(context.GetArgument(place)) is { } type)
                Match(parameter.ParameterType, type, found);
            place = extends && parameter.Position == 0 ? first : place + 1;
        }
        return Array.Exists(found, static type => type is null) ? null : found.OfType<Type>().ToArray();
    }

    private static Type? TypeOf(LuaValue value) => value.Type switch
    {
        LuaValueType.Boolean => typeof(bool),
        LuaValueType.String => typeof(string),
        LuaValueType.Number => value.Read<double>() is var number && number != Math.Floor(number) ? typeof(double) : Math.Abs(number) <= int.MaxValue ? typeof(int) : typeof(long),
        LuaValueType.UserData when value.Read<ILuaUserData>() is HostObject host => host.Target.GetType(),
        _ => null,
    };

    /// <summary>Infers the type arguments with which the pattern matches the type; false when there are none.</summary>
    internal static bool Match(Type pattern, Type type, Span<Type?> found)
    {
        if (pattern.IsGenericMethodParameter)
        {
            found[pattern.GenericParameterPosition] ??= type;
            return true;
        }
        if (!pattern.ContainsGenericParameters)
            return pattern.IsAssignableFrom(type);
        if (pattern.IsArray)
            return type.IsArray && Match(pattern.GetElementType()!, type.GetElementType()!, found);
        var definition = pattern.GetGenericTypeDefinition();
        var bases = pattern.IsInterface ? type.GetInterfaces().Prepend(type) : Bases(type);
        if (bases.FirstOrDefault(part => part.IsGenericType && part.GetGenericTypeDefinition() == definition) is not { } same)
            return false;
        var (inner, given) = (pattern.GetGenericArguments(), same.GetGenericArguments());
        for (var index = 0; index < inner.Length; index++)
            if (!Match(inner[index], given[index], found))
                return false;
        return true;
    }

    private static IEnumerable<Type> Bases(Type type)
    {
        for (var part = type; part is not null; part = part.BaseType)
            yield return part;
    }
}
