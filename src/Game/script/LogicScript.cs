using as3;
using as3.loomMVC.gs;

/// <summary>Runs a script from a file; the run stays open while the script sleeps or waits.</summary>
public class LogicScript : LogicBase
{
    private readonly string _scriptPath;
    private readonly string _scriptLabel;
    private Seq<object?>? _script;

    public LogicScript(LogicScriptCA ca) : base(ca)
    {
        _scriptPath = ca.scriptPath == "" ? "VexScript/" + ca.id : ca.scriptPath;
        _scriptLabel = ca.scriptLabel == "" ? "main" : ca.scriptLabel;
    }

    public override object? ExecuteAsRootLogic(
        LogicCpu? withCPU, string[]? parameters, Action<object?, object?>? onEnd = null, Action<object?, object?, bool>? onCancel = null,
        Action<object?, Exception>? onError = null)
    {
        if (RUZUManager.BDBreak(ca.id.ToString(), "beforeExecuteAsRootLogic", this, parameters))
            return null;
        return base.ExecuteAsRootLogic(withCPU, parameters, onEnd, onCancel, onError);
    }

    public override object? ExecuteInner(LogicContext run, string[] parameters)
    {
        base.ExecuteInner(run, parameters);
        _script ??= Assemble();
        if (_script is null || run.deze is null)
            return run.deze is null ? run.reg : run.deze.getReg();
        return run.RunScript(_script, parameters is [{ Length: > 0 } label, ..] ? label : _scriptLabel);
    }

    /// <summary>Ends the run with its script's latest result.</summary>
    public virtual void OnGSEnd() => context?.onEndShell(this, context.deze?.getReg());

    public override string OnErrorDefault(Exception e)
    {
        var (place, file) = ("DEZE运行前错误", $"templates/{_scriptPath}.txt");
        if (context?.deze is { } vm)
        {
            var line = vm.running ? vm.getPrevLine() : vm.failedAt.PreviousLine;
            place = $"DEZE::L{line} {GetSourceCodeLine(vm.script, line)}";
            // What failed may be another script that this one has called.
            if (line > 0 && vm.script == _script)
                file += $", line {line}";
            vm.setEndCallback(null);
            vm.shut();
        }
        Log.Error($"{file}: {Describe(e)}\n{ca.DebugName()} {place}\n{e}");
        return $"【错误】{place}\n{e.Message}\n{e.StackTrace}";
    }

    /// <summary>Describes a failure in terms that the script's author knows.</summary>
    internal static string Describe(Exception failure) =>
        failure is UnknownCommandError unknown ? $"there is no command '{unknown.Command}'" : failure.Message;

    public static string GetSourceCodeLine(Seq<object?>? script, int line)
    {
        if (script is null || FRef.getProperty(FRef.getProperty(FRef.getProperty(script, 0), 1), "sourceCode") is not string source)
            return "无源码";
        return source.Split(source.Contains("\r\n") ? "\r\n" : source.Contains('\r') ? "\r" : "\n").ElementAtOrDefault(line - 1) ?? "无源码";
    }

    private Seq<object?>? Assemble()
    {
        var text = ((LogicScriptCA)ca).debug_scriptCache;
        if (text == "")
            text = resManager.GetRes<TextAsset>(_scriptPath)?.Text ?? "";
        if (text == "")
            throw new FileNotFoundException($"{ca.DebugName()}引用的脚本{_scriptPath}不存在！");
        return logicManager is { } manager
            ? manager.asm.assemble(text, manager.asmOptions, ca.id.ToString())
            : new GSAssemblerLite().assemble(text, null, ca.id.ToString());
    }
}

/// <summary>A script in a file of its own.</summary>
public class LogicScriptCA : LogicCA
{
    [Path("脚本路径|通用路径写法，不填使用默认。脚本在后续支持二进格式")] public string scriptPath = "";
    [Property("入口标签|不填为main，大小写敏感，被调用时参数覆盖")] public string scriptLabel = "main";

    /// <summary>A text to run in place of the file's.</summary>
    [RegisteredByScripts] public string debug_scriptCache = "";
}
