using System.Reflection;

namespace Engine;

/// <summary>Makes delegates of any type that call a Lua function.</summary>
internal static class ScriptDelegates
{
    private static readonly Dictionary<Type, MethodInfo> Methods = [];
    private static readonly Dictionary<(int Count, bool Answers), MethodInfo> Shapes = typeof(ScriptCaller).GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly)
        .ToDictionary(method => (method.GetParameters().Length, method.ReturnType != typeof(void)));

    public static Delegate Make(Type type, ScriptFunction function)
    {
        lock (Methods)
        {
            if (!Methods.TryGetValue(type, out var method))
                Methods[type] = method = Find(type);
            return method.CreateDelegate(type, new ScriptCaller(function));
        }
    }

    private static MethodInfo Find(Type type)
    {
        var invoke = type.GetMethod("Invoke") ?? throw new ArgumentException($"{type} is no delegate that a script can stand for.");
        var types = invoke.GetParameters().Select(parameter => parameter.ParameterType).ToList();
        var answers = invoke.ReturnType != typeof(void);
        if (!Shapes.TryGetValue((types.Count, answers), out var shape) || types.Exists(parameter => parameter.IsByRef))
            throw new ArgumentException($"{type} takes more than a script can be given.");
        if (answers)
            types.Add(invoke.ReturnType);
        return types.Count == 0 ? shape : shape.MakeGenericMethod([.. types]);
    }
}
