using System.Linq.Expressions;
using System.Reflection;
using Lua;

namespace Engine;

/// <summary>All methods of one name; the arguments decide which one is called.</summary>
internal sealed class HostMethod
{
    private delegate int Call(LuaEnvironment environment, LuaFunctionExecutionContext context, int first);

    private sealed record Overload(MethodBase Method, ParameterInfo[] Parameters, int Required, bool TakesRest)
    {
        public Call? Compiled { get; set; }
    }

    private readonly string name;
    private readonly Overload[] overloads;

    public HostMethod(string name, IEnumerable<MethodBase> methods)
    {
        this.name = name;
        overloads = [.. methods.Select(Describe).OrderBy(overload => overload.Parameters.Length)];
    }

    public static bool CanCall(MethodInfo method) =>
        !method.ContainsGenericParameters && !method.GetParameters().Any(parameter => parameter.ParameterType.IsPointer || parameter.ParameterType.IsByRefLike);

    /// <summary>Calls the best match; <paramref name="first"/> is the number of the first real argument.</summary>
    public int Invoke(LuaEnvironment environment, LuaFunctionExecutionContext context, int first)
    {
        var overload = overloads.Length == 1 ? overloads[0] : Choose(context, first);
        overload.Compiled ??= Compile(overload);
        return overload.Compiled(environment, context, First(overload, first));
    }

    // An instance method named through its type, "Type.Method(object, …)", has its object before the arguments.
    private static int First(Overload overload, int first) => overload.Method is MethodInfo { IsStatic: false } ? Math.Max(1, first) : first;

    private static Overload Describe(MethodBase method)
    {
        var parameters = method.GetParameters();
        var takesRest = parameters is [.., var last] && last.IsDefined(typeof(ParamArrayAttribute));
        var required = parameters.Count(parameter => !parameter.HasDefaultValue && !parameter.IsOut) - (takesRest ? 1 : 0);
        return new(method, parameters, required, takesRest);
    }

    private Overload Choose(LuaFunctionExecutionContext context, int first)
    {
        Overload? best = null;
        var bestScore = int.MinValue;
        foreach (var overload in overloads)
        {
            var score = Score(overload, context, first);
            if (score > bestScore)
                (best, bestScore) = (overload, score);
        }
        return best!;
    }

    private static int Score(Overload overload, LuaFunctionExecutionContext context, int first)
    {
        first = First(overload, first);
        var given = Math.Max(0, context.ArgumentCount - first);
        var isStatic = overload.Method.IsStatic;
        var score = 0;
        if (given < overload.Required)
            score -= 100 * (overload.Required - given);
        if (given > overload.Parameters.Length && !overload.TakesRest)
            score -= 200 * (given - overload.Parameters.Length);
        score -= Math.Max(0, overload.Parameters.Length - given) + (overload.TakesRest ? 5 : 0);
        for (var index = 0; index < given && index < overload.Parameters.Length; index++)
        {
            var (argument, type) = (context.GetArgument(first + index), overload.Parameters[index].ParameterType);
            var isRest = overload.TakesRest && index == overload.Parameters.Length - 1;
            score += isRest ? Math.Max(Fit(argument, type), Fit(argument, type.GetElementType()!)) : Fit(argument, type);
        }
        return isStatic ? score - 1 : score;
    }

    /// <summary>How well an argument suits a parameter: 10 is exact, −1000 impossible.</summary>
    private static int Fit(LuaValue value, Type type)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        switch (value.Type)
        {
            case LuaValueType.Nil:
                return type.IsValueType ? -50 : 5;
            case LuaValueType.Boolean:
                return type == typeof(bool) ? 10 : type == typeof(object) ? 1 : -1000;
            case LuaValueType.Number:
                var isWhole = value.Read<double>() is var number && Math.Floor(number) == number;
                return Type.GetTypeCode(type) switch
                {
                    _ when type.IsEnum => isWhole ? 6 : -1000,
                    TypeCode.Int32 => isWhole ? 10 : -20,
                    TypeCode.Int64 => isWhole ? 9 : -20,
                    TypeCode.Double => isWhole ? 7 : 10,
                    TypeCode.Single => isWhole ? 8 : 9,
                    >= TypeCode.Char and <= TypeCode.UInt64 => isWhole ? 5 : -30,
                    TypeCode.String => -40,
                    _ => type == typeof(object) ? 1 : -1000,
                };
            case LuaValueType.String:
                return type == typeof(string) ? 10 : type.IsEnum ? 3 : type == typeof(object) ? 1 : -1000;
            case LuaValueType.Function:
                return type.IsSubclassOf(typeof(Delegate)) || type == typeof(ScriptFunction) ? 10 : type == typeof(object) ? 1 : -1000;
            case LuaValueType.Table:
                return type == typeof(ScriptTable) ? 10 : type == typeof(object) ? 1 : type.IsPrimitive || type == typeof(string) || type.IsSubclassOf(typeof(Delegate)) ? -1000 : 4;
            case LuaValueType.UserData when value.Read<ILuaUserData>() is HostObject host:
                return host.Target.GetType() == type ? 10 : type == typeof(object) ? 1 : type.IsInstanceOfType(host.Target) ? 8 : host.Target is long && type.IsPrimitive ? 6 : -1000;
            default:
                return type == typeof(object) ? 1 : -1000;
        }
    }

    private Call Compile(Overload overload)
    {
        var environment = Expression.Parameter(typeof(LuaEnvironment));
        var context = Expression.Parameter(typeof(LuaFunctionExecutionContext));
        var first = Expression.Parameter(typeof(int));
        var variables = new List<ParameterExpression>();
        var steps = new List<Expression>();
        var arguments = new List<Expression>();
        var extras = new List<ParameterExpression>();
        for (var index = 0; index < overload.Parameters.Length; index++)
        {
            var parameter = overload.Parameters[index];
            var type = parameter.ParameterType.IsByRef ? parameter.ParameterType.GetElementType()! : parameter.ParameterType;
            var place = Expression.Add(first, Expression.Constant(index));
            var value = overload.TakesRest && index == overload.Parameters.Length - 1
                ? Expression.Call(typeof(HostMethod), nameof(Rest), [type.GetElementType()!], environment, context, place)
                : Argument(environment, context, place, parameter, type);
            if (!parameter.ParameterType.IsByRef)
            {
                arguments.Add(value);
                continue;
            }
            var variable = Expression.Variable(type);
            variables.Add(variable);
            if (!parameter.IsOut)
                steps.Add(Expression.Assign(variable, value));
            arguments.Add(variable);
            if (!parameter.IsIn)
                extras.Add(variable);
        }
        Expression call = overload.Method is ConstructorInfo constructor
            ? Expression.New(constructor, arguments)
            : Expression.Call(Instance((MethodInfo)overload.Method, environment, context), (MethodInfo)overload.Method, arguments);
        if (call.Type == typeof(void) && extras.Count == 0)
        {
            steps.Add(call);
            steps.Add(Expression.Call(context, nameof(LuaFunctionExecutionContext.Return), null));
        }
        else
        {
            var results = new List<Expression>();
            if (call.Type == typeof(void))
                steps.Add(call);
            else
            {
                var result = Expression.Variable(call.Type);
                variables.Add(result);
                steps.Add(Expression.Assign(result, call));
                results.Add(HostType.ToLua(environment, result));
            }
            results.AddRange(extras.Select(extra => HostType.ToLua(environment, extra)));
            steps.Add(results.Count == 1
                ? Expression.Call(context, typeof(LuaFunctionExecutionContext).GetMethod(nameof(LuaFunctionExecutionContext.Return), [typeof(LuaValue)])!, results[0])
                : Expression.Call(typeof(HostMethod), nameof(ReturnAll), null, context, Expression.NewArrayInit(typeof(LuaValue), results)));
        }
        return Expression.Lambda<Call>(Expression.Block(variables, steps), $"call {name}", [environment, context, first]).Compile();
    }

    private static Expression? Instance(MethodInfo method, Expression environment, Expression context)
    {
        if (method.IsStatic)
            return null;
        var target = Expression.Call(typeof(HostMethod), nameof(Target), null, context, Expression.Constant(method));
        return method.DeclaringType!.IsValueType ? Expression.Unbox(target, method.DeclaringType) : Expression.Convert(target, method.DeclaringType);
    }

    private static Expression Argument(Expression environment, Expression context, Expression place, ParameterInfo parameter, Type type)
    {
        var read = HostType.FromLua(environment, Expression.Call(context, typeof(LuaFunctionExecutionContext).GetMethod(nameof(LuaFunctionExecutionContext.GetArgument), 0, [typeof(int)])!, place), type);
        Expression otherwise = parameter is { HasDefaultValue: true, DefaultValue: { } value }
            ? Expression.Convert(Expression.Constant(value), type)
            : Expression.Default(type);
        return Expression.Condition(Expression.Call(context, nameof(LuaFunctionExecutionContext.HasArgument), null, place), read, otherwise);
    }

    private static object Target(LuaFunctionExecutionContext context, MethodInfo method)
    {
        if (context.ArgumentCount > 0 && context.GetArgument(0).TryRead<HostObject>(out var host) && method.DeclaringType!.IsInstanceOfType(host.Target))
            return host.Target;
        throw new InvalidOperationException($"{method.DeclaringType!.Name}:{method.Name} is called with a colon on an object of that type");
    }

    private static T[] Rest<T>(LuaEnvironment environment, LuaFunctionExecutionContext context, int from)
    {
        var count = Math.Max(0, context.ArgumentCount - from);
        if (count == 1 && context.GetArgument(from).Type == LuaValueType.Table && typeof(T) != typeof(object))
            return environment.FromLua<T[]>(context.GetArgument(from))!;
        if (count == 1 && context.GetArgument(from).TryRead<HostObject>(out var host) && host.Target is T[] array)
            return array;
        var rest = new T[count];
        for (var index = 0; index < count; index++)
            rest[index] = environment.FromLua<T>(context.GetArgument(from + index))!;
        return rest;
    }

    private static int ReturnAll(LuaFunctionExecutionContext context, LuaValue[] results) => context.Return(results);
}
