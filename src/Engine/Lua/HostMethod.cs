using System.Reflection;
using Lua;

namespace Engine;

/// <summary>All overloads of a method; the arguments decide which one is called.</summary>
internal sealed class HostMethod
{
    private readonly string _name;
    private readonly HostOverload[] _overloads;
    private readonly GenericMethod[] _genericMethods;

    /// <param name="extends">Whether they are extension methods.</param>
    public HostMethod(string name, IEnumerable<MethodBase> methods, bool extends = false)
    {
        _name = name;
        var all = methods.OrderBy(method => method.GetParameters().Length).ToArray();
        _overloads = [.. all.Where(method => !method.ContainsGenericParameters).Select(method => new HostOverload(method, extends))];
        _genericMethods = [.. all.OfType<MethodInfo>().Where(method => method.IsGenericMethodDefinition).Select(method => new GenericMethod(method, extends))];
    }

    public static bool CanCall(MethodInfo method) => !method.GetParameters().Any(parameter => parameter.ParameterType.IsPointer || parameter.ParameterType.IsByRefLike);

    /// <summary>Calls the best match; <paramref name="first"/> is the index of the first argument after the object.</summary>
    public int Invoke(LuaEnvironment environment, LuaFunctionExecutionContext context, int first)
    {
        var overload = _overloads.Length == 1 && _genericMethods.Length == 0 ? _overloads[0] : Choose(context, first);
        return overload.Invoke(environment, context, first);
    }

    private HostOverload Choose(LuaFunctionExecutionContext context, int first)
    {
        HostOverload? best = null;
        var bestScore = int.MinValue;
        foreach (var overload in _overloads)
            Compare(overload, 0);
        // Of equally good matches, a non-generic one is preferred.
        foreach (var method in _genericMethods)
            if (method.Close(context, first) is { } closed)
                Compare(closed, 1);
        return best ?? throw new InvalidOperationException($"nothing can be called as '{_name}' in this way");

        void Compare(HostOverload overload, int handicap)
        {
            var score = overload.Score(context, first) - handicap;
            if (score > bestScore)
                (best, bestScore) = (overload, score);
        }
    }
}
