using System.Linq.Expressions;

namespace Engine;

/// <summary>Makes delegates of any type that call a Lua function; the code is compiled once for each type.</summary>
internal static class ScriptDelegates
{
    private static readonly Dictionary<Type, Func<ScriptFunction, Delegate>> Makers = [];

    public static Delegate Make(Type type, ScriptFunction function)
    {
        lock (Makers)
        {
            if (!Makers.TryGetValue(type, out var maker))
                Makers[type] = maker = Compile(type);
            return maker(function);
        }
    }

    private static Func<ScriptFunction, Delegate> Compile(Type type)
    {
        var invoke = type.GetMethod("Invoke") ?? throw new ArgumentException($"{type} is no delegate that a script can stand for.");
        var parameters = invoke.GetParameters().Select(parameter => Expression.Parameter(parameter.ParameterType, parameter.Name)).ToArray();
        var function = Expression.Parameter(typeof(ScriptFunction));
        var call = Expression.Variable(typeof(ScriptCall));
        var steps = new List<Expression>
        {
            Expression.Assign(call, Expression.New(typeof(ScriptCall).GetConstructor([typeof(ScriptFunction)])!, function)),
        };
        foreach (var parameter in parameters)
        {
            var valueType = parameter.Type.IsByRef ? parameter.Type.GetElementType()! : parameter.Type;
            steps.Add(Expression.Call(call, nameof(ScriptCall.Push), [valueType], parameter));
        }
        steps.Add(invoke.ReturnType == typeof(void)
            ? Expression.Call(call, typeof(ScriptCall).GetMethod(nameof(ScriptCall.Finish), 0, [])!)
            : Expression.Call(call, nameof(ScriptCall.Finish), [invoke.ReturnType]));
        var body = Expression.Lambda(type, Expression.Block([call], steps), parameters);
        return Expression.Lambda<Func<ScriptFunction, Delegate>>(body, function).Compile();
    }
}
