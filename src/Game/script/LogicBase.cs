/// <summary>A piece of logic that records describe; it runs by itself or as a step of another. This one does nothing.</summary>
public class LogicBase : Product
{
    public static LogicManager? logicManager;

    /// <summary>The context of the latest run.</summary>
    public LogicContext? context;
    public bool debug;
    public LogicBase? parent;

    public LogicBase(LogicCA ca) : base(ca) => debug = ca.debug;

    public override object? OnApply(
        object? context, object? args, Action<object?, object?>? onEnd, Action<object?, object?, bool>? onCancel, Action<object?, Exception>? onError)
    {
        try
        {
            return ExecuteAsRootLogic(new MapEventLogicCpu(), args?.ToString()?.Split(','), onEnd, onCancel, onError);
        }
        catch (Exception failure)
        {
            OnErrorShell(failure);
            return this.context?.reg;
        }
    }

    /// <summary>Starts a run with its own virtual machine; it may continue after this call.</summary>
    public virtual object? ExecuteAsRootLogic(
        LogicCpu? withCPU, string[]? parameters, Action<object?, object?>? onEnd = null, Action<object?, object?, bool>? onCancel = null,
        Action<object?, Exception>? onError = null)
    {
        parameters ??= [];
        if (Partner.ManagerOrNone<LogicManager>() is not { } manager)
        {
            var alone = ExecuteInner(null!, parameters);
            onEnd?.Invoke(this, alone);
            return alone;
        }
        var run = context = manager.CreateContext(withCPU, debug);
        run.SetCallbacks(onEnd, onCancel, onError);
        run.isDebug = debug;
        var result = ExecuteInner(run, parameters);
        run.EndOrWait(this, result);
        return result;
    }

    /// <summary>Runs inside a run that has already begun.</summary>
    public virtual object? ExecuteInner(LogicContext run, string[] parameters)
    {
        context = run;
        if (run is not null)
            run.currentLogic = this;
        return null;
    }

    /// <summary>Runs on request of the desktop editor, and reports the outcome to it.</summary>
    public virtual object? Q3DebugExecuteShell(LogicCpu cpu, as3.Array? stringParams)
    {
        LogicContext.current?.destory();
        try
        {
            var parameters = stringParams?.ToNativeArray().Select(value => value?.ToString() ?? "").ToArray();
            return ExecuteAsRootLogic(cpu, parameters, Q3OnLogicEnd, Q3OnLogicCancel, Q3OnLogicError);
        }
        catch (Exception failure)
        {
            return OnErrorShell(failure);
        }
    }

    public virtual void Q3OnLogicEnd(object? currentLogic, object? returnValue) => Report("执行完毕并返回\n", "执行完毕");

    public virtual void Q3OnLogicCancel(object? currentLogic, object? returnValue, bool shut) => Report("取消并返回\n", "逻辑取消");

    public virtual void Q3OnLogicError(object? currentLogic, Exception e) =>
        Alert($"{ca.DebugName()} => {(currentLogic as LogicBase)?.ca.DebugName()}执行发生错误\n{OnErrorDefault(e)}", "错误");

    public virtual object? OnErrorShell(Exception e) => context is null ? OnErrorDefault(e) : context.OnErrorShell(this, e);

    public virtual string OnErrorDefault(Exception e)
    {
        Log.Error(e.ToString());
        return $"【错误】{e.Message}\n{e.StackTrace}";
    }

    public void Echo(string text) => Log.Info($"{CBus.Instance.currentFrame}\t{ca.DebugName()}::{text}");

    protected static string Text(object? value) => value?.ToString() ?? "null";

    private void Report(string happened, string title)
    {
        if (context is null)
            return;
        context.asyn = false;
        Alert(ca.DebugName() + happened + Text(context.reg), title);
    }

    private static void Alert(string text, string title) =>
        Partner.ManagerOrNone<Q3AirManagerForSimulator>()?.SendArrayForced("Alert", [text, title], -1);
}
