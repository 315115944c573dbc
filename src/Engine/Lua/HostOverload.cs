using System.Linq.Expressions;
using System.Reflection;
using Lua;

namespace Engine;

/// <summary>An overload of a method: scores the arguments of a call, and makes the call with code that is generated at its first use.</summary>
internal sealed class HostOverload
{
    private delegate int Call(LuaEnvironment environment, LuaFunctionExecutionContext context, int first);

    private static readonly MethodInfo GetArgument = typeof(LuaFunctionExecutionContext).GetMethod(nameof(LuaFunctionExecutionContext.GetArgument), 0, [typeof(int)])!;
    private static readonly MethodInfo ReturnOne = typeof(LuaFunctionExecutionContext).GetMethod(nameof(LuaFunctionExecutionContext.Return), [typeof(LuaValue)])!;

    private readonly MethodBase _method;
    private readonly ParameterInfo[] _parameters;
    private readonly ParameterInfo[] _taken;
    private readonly int _typeCount;
    private readonly bool _extends;
    private readonly bool _takesRest;
    private readonly int _required;
    private GeneratedCode<Call>? _call;

    /// <param name="extends">Whether it is an extension method.</param>
    /// <param name="typeCount">The number of type arguments that the script passes before the other arguments.</param>
    public HostOverload(MethodBase method, bool extends = false, int typeCount = 0)
    {
        _method = method;
        _typeCount = typeCount;
        _extends = extends;
        _parameters = method.GetParameters();
        // Scripts pass no out parameters, and the object of an extension method isn't counted.
        _taken = [.. _parameters.Skip(extends ? 1 : 0).Where(parameter => !OnlyComesBack(parameter))];
        _takesRest = _parameters is [.., var last] && last.IsDefined(typeof(ParamArrayAttribute));
        _required = _taken.Count(parameter => !parameter.HasDefaultValue) - (_takesRest ? 1 : 0);
    }

    /// <summary>The index of the first argument after the object, which an instance method needs even when it is called through its type.</summary>
    public static int FirstOf(MethodBase method, int first) => method is MethodInfo { IsStatic: false } ? Math.Max(1, first) : first;

    public int Invoke(LuaEnvironment environment, LuaFunctionExecutionContext context, int first) =>
        (_call ??= Make()).Run(environment, context, FirstOf(_method, first) + _typeCount);

    /// <summary>Higher for a better match.</summary>
    public int Score(LuaFunctionExecutionContext context, int first)
    {
        first = FirstOf(_method, first) + _typeCount;
        var given = Math.Max(0, context.ArgumentCount - first);
        var score = _method.IsStatic ? -1 : 0;
        if (given < _required)
            score -= 100 * (_required - given);
        if (given > _taken.Length && !_takesRest)
            score -= 200 * (given - _taken.Length);
        score -= Math.Max(0, _taken.Length - given) + (_takesRest ? 5 : 0);
        for (var index = 0; index < given && index < _taken.Length; index++)
        {
            var (argument, type) = (context.GetArgument(first + index), _taken[index].ParameterType);
            var isRest = _takesRest && index == _taken.Length - 1;
            score += isRest ? Math.Max(ArgumentFit.Of(argument, type), ArgumentFit.Of(argument, type.GetElementType()!)) : ArgumentFit.Of(argument, type);
        }
        return score;
    }

    private GeneratedCode<Call> Make()
    {
        var environment = Expression.Parameter(typeof(LuaEnvironment));
        var context = Expression.Parameter(typeof(LuaFunctionExecutionContext));
        var first = Expression.Parameter(typeof(int));
        var variables = new List<ParameterExpression>();
        var steps = new List<Expression>();
        var arguments = new List<Expression>();
        var extras = new List<ParameterExpression>();
        foreach (var parameter in _parameters)
        {
            Expression place = _extends && parameter.Position == 0 ? Expression.Constant(0) : Expression.Add(first, Expression.Constant(Array.IndexOf(_taken, parameter)));
            if (!parameter.ParameterType.IsByRef)
            {
                arguments.Add(_takesRest && parameter == _parameters[^1]
                    ? Expression.Call(typeof(HostOverload), nameof(Rest), [parameter.ParameterType.GetElementType()!], environment, context, place)
                    : Argument(environment, context, place, parameter, parameter.ParameterType));
                continue;
            }
            var variable = Expression.Variable(parameter.ParameterType.GetElementType()!);
            variables.Add(variable);
            arguments.Add(variable);
            if (!OnlyComesBack(parameter))
                steps.Add(Expression.Assign(variable, Argument(environment, context, place, parameter, variable.Type)));
            if (!parameter.IsIn)
                extras.Add(variable);
        }
        Expression made = _method is ConstructorInfo constructor
            ? Expression.New(constructor, arguments)
            : Expression.Call(Instance((MethodInfo)_method, context), (MethodInfo)_method, arguments);
        steps.Add(Return(environment, context, made, extras, variables));
        return new(Expression.Lambda<Call>(Expression.Block(variables, steps), $"call {_method.Name}", [environment, context, first]));
    }

    /// <summary>Returns the result, followed by the values of the out parameters.</summary>
    private static BlockExpression Return(Expression environment, Expression context, Expression made, List<ParameterExpression> extras, List<ParameterExpression> variables)
    {
        var results = extras.ConvertAll(extra => HostType.ToLua(environment, extra));
        if (made.Type != typeof(void))
        {
            var result = Expression.Variable(made.Type);
            variables.Add(result);
            made = Expression.Assign(result, made);
            results.Insert(0, HostType.ToLua(environment, result));
        }
        return Expression.Block(made, results.Count switch
        {
            0 => Expression.Call(context, nameof(LuaFunctionExecutionContext.Return), null),
            1 => Expression.Call(context, ReturnOne, results[0]),
            _ => Expression.Call(typeof(HostOverload), nameof(ReturnAll), null, context, Expression.NewArrayInit(typeof(LuaValue), results)),
        });
    }

    private static Expression? Instance(MethodInfo method, Expression context)
    {
        if (method.IsStatic)
            return null;
        var target = Expression.Call(typeof(HostOverload), nameof(Target), null, context, Expression.Constant(method));
        return method.DeclaringType!.IsValueType ? Expression.Unbox(target, method.DeclaringType) : Expression.Convert(target, method.DeclaringType);
    }

    private static Expression Argument(Expression environment, Expression context, Expression place, ParameterInfo parameter, Type type)
    {
        var read = HostType.FromLua(environment, Expression.Call(context, GetArgument, place), type);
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

    private static bool OnlyComesBack(ParameterInfo parameter) => parameter.IsOut && parameter.ParameterType.IsByRef;

    private static int ReturnAll(LuaFunctionExecutionContext context, LuaValue[] results) => context.Return(results);
}
