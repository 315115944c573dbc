namespace as3.loomMVC.gs;

/// <summary>Runs assembled scripts, one instruction after the other, until they end, sleep or pause.</summary>
public partial class GSVirtualMachine : AirObject
{
    /// <summary>Scripts must have at least the first two parts of this version.</summary>
    internal const int Version = 4002003;

    /// <summary>A cache of classes by the names that scripts use.</summary>
    public static readonly AS3Dictionary definitionDic = new();

    /// <summary>The most recently created machine.</summary>
    public static GSVirtualMachine? currentVM;

    internal Seq<object?>? _script;
    internal Seq<MethodClosure?> optimizedCommandList = [];
    internal Seq<object?> typesList = [];
    internal Seq<int> argLengthList = [];
    internal Seq<object?> argsList = [];
    internal Array stringPool = new();
    internal AS3DynamicObject? globalStringPool;

    internal Seq<MethodClosure?>? commandSet;
    internal GSCpu? cpu;
    internal int _position = 1;

    /// <summary>The register: the result of the last instruction that has one.</summary>
    public object? reg = FlashCore.undefined;

    /// <summary>The object that the script belongs to.</summary>
    public object? thisObj = FlashCore.undefined;

    /// <summary>The number of operands of the current instruction.</summary>
    public int numArgs;

    public string id;
    public bool destroied;
    public bool echoOn;

    public GSVirtualMachine(
        GSCpu? cpu = null, GSVirtualMachine? parent = null, bool checkVersion = true, string id = "", Seq<object?>? stack = null)
    {
        currentVM = this;
        (this.id, this.cpu, this.parent) = (id, cpu, parent);
        if (parent is null)
            cpu?.setVM(this);
        localStack = stack ?? [];
        initCommandSet();
    }

    public virtual Seq<object?>? script => _script;
    public virtual string? scriptName => Meta.getString("scriptName");
    public virtual AS3DynamicObject labelObj => AssembledScript.Labels(_script!);

    internal AS3DynamicObject Meta => AssembledScript.Meta(_script ?? throw new NullReferenceException());

    /// <summary>Creates this machine's instruction set; subclasses may replace some instructions.</summary>
    public virtual void initCommandSet() => commandSet = InstructionSet.For(this);

    /// <summary>Replaces the handler of an instruction for scripts that are loaded from now on.</summary>
    public virtual void addTempFunctionPatch(int code, MethodClosure handler) => commandSet![code] = handler;

    /// <summary>Loads a script. If the script is rejected, the machine is unchanged.</summary>
    public virtual void setScript(Seq<object?> newScript)
    {
        if (newScript == _script)
            return;
        optimizeScript(newScript);
        _script = newScript;
        stringPool = AssembledScript.NamesOf(newScript);
        globalStringPool = stringPool.getElement<AS3DynamicObject>(0);
        typesList = (Seq<object?>)newScript[AssembledScript.Fills]!;
        argLengthList = (Seq<int>)newScript[AssembledScript.Counts]!;
        argsList = (Seq<object?>)newScript[AssembledScript.Operands]!;
        optimizedCommandList = (Seq<MethodClosure?>)newScript[AssembledScript.Handlers]!;
    }

    /// <summary>Resolves the handler of every instruction, so that running them needs no lookup.</summary>
    public virtual void optimizeScript(Seq<object?> script)
    {
        var meta = AssembledScript.Meta(script);
        if (meta["vm"] == this && script[AssembledScript.Handlers] is not null)
            return;
        meta["vm"] = this;
        // Cleared first: a script with an unknown instruction must be rejected the next time, too.
        script[AssembledScript.Handlers] = null;
        var codes = AssembledScript.CodesOf(script);
        var handlers = new Seq<MethodClosure?>(null, codes.Length);
        for (var i = 1; i < codes.Length; i++)
            handlers[i] = commandSet![codes[i]] ?? throw new Error($"DEZE未注册对应#{i} code={codes[i]}的回调");
        script[AssembledScript.Handlers] = handlers;
    }

    public virtual object? runScript() => runScript(null, 1, null, false, null);

    public virtual object? runScript(Seq<object?>? script) => runScript(script, 1, null, false, null);

    /// <summary>
    /// Runs a script, or the loaded one, from an instruction or a label on; returns the register when it ends, sleeps or pauses.
    /// </summary>
    /// <param name="callAsFunction">
    /// Whether the current run continues afterwards as if nothing had happened. Otherwise this run replaces it.
    /// </param>
    public virtual object? runScript(Seq<object?>? script, object start, object? thisObj, bool callAsFunction, Array? args)
    {
        var (depth, run) = (_depth, _runNumber);
        var isInterrupting = callAsFunction && depth >= 0;
        var hasFailed = true;
        try
        {
            if (script is not null && WideCast.ToBoolean(AssembledScript.Meta(script)["usePrivateVarStack"]))
                throw new Error("DEZE使用错误，此脚本userPrivateVarStack==true，应使用私有堆栈DEZE");
            script ??= _script ?? throw new NullReferenceException();
            // If the script is rejected, a live run goes on, while an idle machine keeps the script.
            if (running && script != _script)
                optimizeScript(script);
            else
                setScript(script);
            CheckVersion(script);
            var entry = start is string label ? Entry(script, label) : WideCast.ToInt(start);
            var result = isInterrupting ? CallReentrant(script, entry, thisObj, args) : Start(script, entry, thisObj, args);
            hasFailed = false;
            return result;
        }
        finally
        {
            // Not caught and thrown again: that takes up the program's stack for each script inside another one.
            if (hasFailed)
            {
                failedAt = (_position, getCurrentLine(), getPrevLine());
                if (isInterrupting && _runNumber == run && _depth > depth)
                    Unwind(depth);
            }
        }
    }

    public virtual bool hasLabel(string label) => _script is not null && ScriptHasLabel(_script, label);

    public static bool ScriptHasLabel(Seq<object?> script, string label) => WideCast.ToBoolean(AssembledScript.Labels(script)[label]);

    public virtual int getPtrByLabel(string label, Seq<object?>? script = null) =>
        WideCast.ToInt(AssembledScript.Labels(script ?? _script!)[label]);

    public virtual int getPtr() => _position;

    public virtual void setPtr(int position) => _position = position;

    /// <summary>The source line of the next instruction, -1 if it is unknown.</summary>
    public virtual int getCurrentLine() => LineOf(_position);

    /// <summary>The source line of the instruction that ran last.</summary>
    public virtual int getPrevLine() => LineOf(_position - 1);

    public virtual string toVersionString(int version) => $"{version / 1000000}.{version / 1000 % 1000}.{version % 1000}";

    private int LineOf(int instruction) =>
        _script?[AssembledScript.Lines] is Seq<int> lines && instruction >= 0 && lines.Length > instruction ? lines[instruction] : -1;

    private static int Entry(Seq<object?> script, string label) => ScriptHasLabel(script, label)
        ? WideCast.ToInt(AssembledScript.Labels(script)[label])
        : throw new Error("GSVirtualMachine::找不到代码开始标签" + label);

    private void CheckVersion(Seq<object?> script)
    {
        var version = AssembledScript.Meta(script)["version"];
        if (!WideCast.ToBoolean(version) || WideCast.ToDouble(version) < Version / 1000 * 1000)
            throw new Error($"DEZE版本{toVersionString(Version)}无法执行较老版本脚本{toVersionString(WideCast.ToInt(version))}");
    }

    // A new run replaces the current one.
    private object? Start(Seq<object?> script, int entry, object? thisObj, Array? args)
    {
        LeaveFunctions();
        _depth = 0;
        NewRun();
        Enter(script, entry, thisObj, args);
        OEFEfficientOptimized();
        return reg;
    }

    private void Enter(Seq<object?> script, int entry, object? thisObj, Array? args)
    {
        setScript(script);
        localStack.Length = System.Math.Max(localStack.Length, Meta.getInt("stackSize"));
        _position = entry;
        if (thisObj is not null)
        {
            this.thisObj = thisObj;
            setMem("$this", thisObj);
        }
        if (args is not null)
            setParamsWithArray(args);
        running = true;
        paused = false;
        sleepTimer = 0;
        if (_pendingVariables is { } cached)
        {
            _pendingVariables = null;
            foreach (var key in cached.Keys)
                setMem((string)key, cached.getObject(key));
        }
        MarkEntered();
    }
}
