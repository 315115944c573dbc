namespace as3.loomMVC.gs;

/// <summary>Runs assembled scripts, one instruction after the other, until they end, sleep or pause.</summary>
public partial class GSVirtualMachine : AirObject
{
    /// <summary>The oldest scripts that it still runs have this version's first two parts.</summary>
    internal const int Version = 4002003;

    /// <summary>Classes by the names under which scripts asked for them.</summary>
    public static readonly AS3Dictionary definitionDic = new();

    /// <summary>The machine that was made last.</summary>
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
    internal int _ptr = 1;

    /// <summary>What the last instruction that gives a value gave.</summary>
    public object? reg = FlashCore.undefined;

    /// <summary>The object whose script this is.</summary>
    public object? thisObj = FlashCore.undefined;

    /// <summary>How many operands the running instruction has.</summary>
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

    /// <summary>Makes this machine's own set of instructions; a kind of machine of its own may replace some.</summary>
    public virtual void initCommandSet() => commandSet = InstructionSet.For(this);

    /// <summary>Puts another function in an instruction's place, for the scripts that are loaded from now on.</summary>
    public virtual void addTempFunctionPatch(int code, MethodClosure func) => commandSet![code] = func;

    public virtual void setScript(Seq<object?> newScript)
    {
        if (newScript == _script)
            return;
        _script = newScript;
        stringPool = AssembledScript.NamesOf(newScript);
        globalStringPool = stringPool.getElement<AS3DynamicObject>(0);
        typesList = (Seq<object?>)newScript[AssembledScript.Fills]!;
        argLengthList = (Seq<int>)newScript[AssembledScript.Counts]!;
        argsList = (Seq<object?>)newScript[AssembledScript.Operands]!;
        optimizeScript(newScript);
        optimizedCommandList = (Seq<MethodClosure?>)newScript[AssembledScript.Handlers]!;
    }

    /// <summary>Looks up this machine's function for every instruction, so that running them needs no search.</summary>
    public virtual void optimizeScript(Seq<object?> script)
    {
        var meta = AssembledScript.Meta(script);
        if (meta["vm"] == this)
            return;
        meta["vm"] = this;
        var codes = AssembledScript.CodesOf(script);
        var handlers = new Seq<MethodClosure?>(null, codes.Length);
        for (var i = 1; i < codes.Length; i++)
            handlers[i] = commandSet![codes[i]] ?? throw new Error($"DEZE未注册对应#{i} code={codes[i]}的回调");
        script[AssembledScript.Handlers] = handlers;
    }

    public virtual object? runScript() => runScript(null, 1, null, false, null);

    public virtual object? runScript(Seq<object?>? script) => runScript(script, 1, null, false, null);

    /// <summary>
    /// Runs a script, or the loaded one, from an instruction or a label on; gives the register when it ends, sleeps or pauses.
    /// </summary>
    public virtual object? runScript(Seq<object?>? script, object ptr, object? thisObj, bool callAsFunction, Array? args)
    {
        if (script is not null)
        {
            if (WideCast.ToBoolean(AssembledScript.Meta(script)["usePrivateVarStack"]))
                throw new Error("DEZE使用错误，此脚本userPrivateVarStack==true，应使用私有堆栈DEZE");
            setScript(script);
        }
        CheckVersion();
        var entry = ptr is string label ? Entry(label) : WideCast.ToInt(ptr);
        EnterFrame(callAsFunction);
        _ptr = entry;
        if (thisObj is not null)
        {
            this.thisObj = thisObj;
            setMem("$this", thisObj);
        }
        if (args is not null)
            setParamsWithArray(args);
        (running, paused, sleepTimer) = (true, false, 0);
        if (cachedVars_oneOff is { } cached)
        {
            cachedVars_oneOff = null;
            foreach (var key in cached.Keys)
                setMem((string)key, cached.getObject(key));
        }
        MarkEntered();
        OEFEfficientOptimized();
        return reg;
    }

    public virtual bool hasLabel(string label) => _script is not null && ScriptHasLabel(_script, label);

    public static bool ScriptHasLabel(Seq<object?> script, string label) => WideCast.ToBoolean(AssembledScript.Labels(script)[label]);

    public virtual int getPtrByLabel(string label, Seq<object?>? sc = null) =>
        WideCast.ToInt(AssembledScript.Labels(sc ?? _script!)[label]);

    public virtual int getPtr() => _ptr;

    public virtual void setPtr(int ptr) => _ptr = ptr;

    /// <summary>The source line of the next instruction, -1 if nobody knows.</summary>
    public virtual int getCurrentLine() => LineOf(_ptr);

    /// <summary>The source line of the instruction that ran last.</summary>
    public virtual int getPrevLine() => LineOf(_ptr - 1);

    public virtual string toVersionString(int version) => $"{version / 1000000}.{version / 1000 % 1000}.{version % 1000}";

    private int LineOf(int instruction) =>
        _script?[AssembledScript.Lines] is Seq<int> lines && instruction >= 0 && lines.Length > instruction ? lines[instruction] : -1;

    private int Entry(string label) => WideCast.ToBoolean(labelObj[label])
        ? WideCast.ToInt(labelObj[label])
        : throw new Error("GSVirtualMachine::找不到代码开始标签" + label);

    private void CheckVersion()
    {
        var version = Meta["version"];
        if (!WideCast.ToBoolean(version) || WideCast.ToDouble(version) < Version / 1000 * 1000)
            throw new Error($"DEZE版本{toVersionString(Version)}无法执行较老版本脚本{toVersionString(WideCast.ToInt(version))}");
    }
}
