using as3;
using as3.loomMVC.gs;

/// <summary>Patches that are scripts.</summary>
public partial class RUZUManager
{
    public Dictionary<string, Seq<object?>> comGSDataBase = [];
    public Dictionary<string, MethodClosure> closureDataBase = [];
    public GSAssemblerLite gsasm = new();
    public GSAssemblerOptions options = new(true, false) { keepQuotePositions = true };

    /// <summary>Resets the variables of earlier scripts before each script.</summary>
    public bool autoReleaseDEZEDirtyDic;

    /// <summary>Caches assembled scripts.</summary>
    public bool optimizeGS = true;

    /// <summary>Logs failing scripts.</summary>
    public bool echoOn = true;

    private GSVirtualMachine? _deze;

    public GSVirtualMachine deze
    {
        get
        {
            if (_deze is null)
                InitDEZE();
            return _deze!;
        }
    }

    /// <summary>Replaces the virtual machine of the scripts.</summary>
    public virtual void InitDEZE()
    {
        _deze?.destroy();
        _deze = new GSVirtualMachine(new RUZUCpu(), checkVersion: false, id: "RUZU");
    }

    public virtual void ReleaseMemory()
    {
        InitDEZE();
        comGSDataBase.Clear();
    }

    public virtual void PushClosure(string name, MethodClosure closure) => closureDataBase[name] = closure;

    /// <summary>Assembles a script and runs it.</summary>
    public virtual object? TryRunGSString(string text, string id, string label, object? from, object? args, bool callAsFunction)
    {
        try
        {
            return TryRunGS(gsasm.assemble(text, null, null)!, id, label, from, args, callAsFunction);
        }
        catch (Exception failure)
        {
            Log.Error($"BD脚本[{id}/{label}]编译错误{failure.Message}\n{failure.StackTrace}");
            return FlashCore.undefined;
        }
    }

    /// <summary>Runs a script from the label of a break point, if it has one.</summary>
    public virtual object? TryRunGS(Seq<object?> script, string id, string label, object? from, object? args, bool callAsFunction)
    {
        if (label == "")
            label = "main";
        if (autoReleaseDEZEDirtyDic && !deze.running)
            deze.releaseDirtyDic();
        var start = GSVirtualMachine.ScriptHasLabel(script, $"{id}_{label}") ? $"{id}_{label}" : label;
        if (!GSVirtualMachine.ScriptHasLabel(script, start))
            return FlashCore.undefined;
        var isAtWork = deze.running;
        try
        {
            return deze.runScript(script, start, from, callAsFunction, args is null ? null : (as3.Array)new[] { args });
        }
        catch (Exception failure)
        {
            if (echoOn)
                Log.Error($"BD脚本[{id}/{label}]执行出错P{deze.failedAt.Instruction}L{deze.failedAt.Line}\n{failure.Message}\n{failure.StackTrace}");
            // Otherwise the machine would take the next script for a part of the one that stopped.
            if (!isAtWork || !callAsFunction)
                deze.shut();
            return FlashCore.undefined;
        }
    }

    private object? RunScript(BDPatch patch, string label, object? from, object? args)
    {
        // Released scripts are assembled anew.
        if ((patch.type == PATCH_TYPE_RAW_GS || !comGSDataBase.ContainsKey(patch.name)) && rawScriptDataBase.TryGetValue(patch.name, out var text))
        {
            try
            {
                comGSDataBase[patch.name] = gsasm.assemble(text, options, patch.name)!;
            }
            catch (Exception failure)
            {
                Log.Error($"BD脚本[{patch.bdid}/{label}]编译错误{failure.Message}\n{failure.StackTrace}");
                return FlashCore.undefined;
            }
            if (optimizeGS)
                patch.type = PATCH_TYPE_COM_GS;
        }
        return comGSDataBase.TryGetValue(patch.name, out var script) ? TryRunGS(script, patch.bdid, label, from, args, true) : FlashCore.undefined;
    }
}
