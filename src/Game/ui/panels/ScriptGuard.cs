using System.Linq.Expressions;

namespace Plume;

/// <summary>Catches and logs the errors of a panel's script functions, so that the rest of the screen keeps working.</summary>
internal static class ScriptGuard
{
    private static readonly Dictionary<Type, Delegate> Wrappers = [];

    /// <param name="name">The panel and the caller, for the log.</param>
    public static T? Wrap<T>(T? function, string name) where T : Delegate
    {
        if (function is null)
            return null;
        if (!Wrappers.TryGetValue(typeof(T), out var wrapper))
            Wrappers[typeof(T)] = wrapper = Compile<T>();
        // An error that repeats in every step is logged once; if another click causes it again, it is logged again.
        var (told, last) = ("", 0d);
        return ((Func<T, Action<ScriptException>, T>)wrapper)(function, failure =>
        {
            var isNew = failure.Message != told || Clock.RealNow > last + 0.5;
            (told, last) = (failure.Message, Clock.RealNow);
            if (isNew)
                Tell(name, failure);
        });
    }

    public static void Tell(string name, Exception failure)
    {
        Log.Write($"{name}: {failure.Message}", failure.ToString(), LogType.Error);
        if (OldProgram.IsCauseOf(failure.ToString()))
            Partner.ManagerOrNone<LuaManager>()?.OnPromptConfirmOnly?.Invoke("*" + OriginTexts.Find(OldProgram.Advice), "80601498", static () => { }, true, false);
    }

    private static Func<T, Action<ScriptException>, T> Compile<T>() where T : Delegate
    {
        var invoke = typeof(T).GetMethod("Invoke")!;
        var function = Expression.Parameter(typeof(T));
        var tell = Expression.Parameter(typeof(Action<ScriptException>));
        var failure = Expression.Parameter(typeof(ScriptException));
        var arguments = invoke.GetParameters().Select(parameter => Expression.Parameter(parameter.ParameterType)).ToArray();
        var body = Expression.TryCatch(
            Expression.Invoke(function, arguments),
            Expression.Catch(failure, Expression.Block(Expression.Invoke(tell, failure), Expression.Default(invoke.ReturnType))));
        return Expression.Lambda<Func<T, Action<ScriptException>, T>>(Expression.Lambda<T>(body, arguments), function, tell).Compile();
    }
}
