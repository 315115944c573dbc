using as3;

/// <summary>The break points around the framework's steps: a patch can skip a step or replace its result.</summary>
public partial class RUZUManager
{
    public static int PATCH_TYPE_LOCAL_REFLECT = 1;
    public static int PATCH_TYPE_DLL = 2;
    public static int PATCH_TYPE_RAW_GS = 3;
    public static int PATCH_TYPE_COM_GS = 4;
    public static int PATCH_TYPE_LUA = 5;
    public static int PATCH_TYPE_FUNC = 6;
    public static int PATCH_TYPE_CLOSURE = 7;
    public static int PATCH_TYPE_PH_BREAK = 10;
    public static int PATCH_TYPE_PH_CONTINUE = 11;
    public static int PATCH_CMD_LOAD_DLL = -2;
    public static int PATCH_ZIP_ENC_LMF = -3;
    public static int PATCH_ZIP_ENC_LMF_B64 = -4;
    public static int PATCH_FILE = -5;

    /// <summary>Break points run patches only while this is set.</summary>
    public static bool enabled;

    public static RUZUManager? Instance;

    // Checked thousands of times a step, mostly when there are no patches.
    private static bool _hasPatches;

    public Dictionary<string, Dictionary<string, object?>> phDataBase = [];
    public Dictionary<string, BDPatch> patchDic = [];
    public Dictionary<string, string> rawScriptDataBase = [];
    public Dictionary<string, Func<string, string, object?, object?, object?>> funcDataBase = [];

    public bool breakFlag;
    public bool inited;

    /// <summary>Whether patches that are shipped with the game are loaded, too.</summary>
    public bool loadFromStreaming;

    /// <summary>The result of the last patch that a break point ran; callers read it right after the break point.</summary>
    public WeakReference saveRt = new(null);

    // Keeps the result alive until its caller has read it; the next break point replaces it.
    private object? _lastResult;

    /// <summary>Creates the manager on first use.</summary>
    public static void InitInstance()
    {
        if (Instance is not null)
            return;
        enabled = true;
        ScriptClock.Start();
        Instance = new RUZUManager();
        Instance.Init();
    }

    /// <summary>Runs the patch of a break point, if there is one, and returns whether the caller must skip its step.</summary>
    public static bool BDBreak(string id, string label, object? from, object? args) =>
        _hasPatches && HasBDID(id) && Instance!.Break(id, label, from, args);

    /// <summary>Whether a patch is registered: to be checked before arguments are built.</summary>
    public static bool HasBDID(string id) => _hasPatches && enabled && Instance!.patchDic.ContainsKey(id);

    public virtual void Init()
    {
        if (inited)
            return;
        inited = true;
        Log.Info("RUZU::初始化");
        loadFromStreaming = true;
        TryLoadFrom(PersistentFolder, false, null);
        if (HasBDID(ConsoleId))
            ShowStartUpConsole();
        else
            StartGame(null);
    }

    /// <summary>Continues a scene that a patch has blocked.</summary>
    public virtual object? StartGame(Queue<string>? words)
    {
        if (loadFromStreaming)
            TryLoadFrom(Folders.Installed + "/RUZU", false, null);
        if (SceneBase.bdBlockedScene is not { } held)
            return null;
        SceneBase.bdBlockedScene = null;
        held.Awake_inner();
        if (ZNConsoleBase.Inst is { } console && ZNConsoleBase.curStatus != ConsoleStatus.Close)
            console.ChangeStatus(ConsoleStatus.Close);
        return ZNConsoleBase.Inst?.reg;
    }

    public virtual void AddPatch(string? id, int type, string name)
    {
        if (id is null)
            throw new ArgumentNullException(nameof(id), "RUZU::添加补丁失败，不能传递空补丁名");
        var patch = patchDic.GetNewIfNo(id);
        patch.type = type;
        patch.bdid = id;
        patch.name = name;
        _hasPatches = true;
    }

    public virtual void RemovePatch(string id)
    {
        patchDic.Remove(id);
        _hasPatches = patchDic.Count > 0;
    }

    /// <summary>Stores a script's text; an empty one removes it.</summary>
    public virtual void PushRawScript(string? name, string? text)
    {
        if (name is null)
            Log.Error("RUZU::添加脚本失败，脚本名称不能为空");
        else if (text is null)
            Log.Error($"RUZU::添加脚本失败，{name}脚本内容不能为空");
        else if (text == "")
            rawScriptDataBase.Remove(name);
        else
            rawScriptDataBase[name] = text;
    }

    public virtual void PushFunc(string name, Func<string, string, object?, object?, object?> function) => funcDataBase[name] = function;

    public virtual void PushPlaceHolder(string id, string label, object? value) => phDataBase.GetNewIfNo(id)[label] = value;

    /// <summary>Called by a patch: the running break point's step is skipped.</summary>
    public virtual void SetBreakFlag(object? from = null) => breakFlag = true;

    public virtual void Clear()
    {
        ClearDataBase(-1);
        patchDic.Clear();
        _hasPatches = false;
        _deze?.destroy();
        _deze = null;
    }

    /// <summary>Clears the patches of one type, or all of them for 0 and below.</summary>
    public virtual void ClearDataBase(int type)
    {
        if (type <= 0 || type == PATCH_TYPE_RAW_GS || type == PATCH_TYPE_LUA)
            rawScriptDataBase.Clear();
        if (type <= 0 || type == PATCH_TYPE_COM_GS)
            comGSDataBase.Clear();
        if (type <= 0 || type == PATCH_TYPE_CLOSURE)
            closureDataBase.Clear();
        if (type <= 0 || type == PATCH_TYPE_FUNC)
            funcDataBase.Clear();
        if (type <= 0 || type == PATCH_TYPE_PH_BREAK || type == PATCH_TYPE_PH_CONTINUE)
            phDataBase.Clear();
    }

    public virtual bool IsUndefined(object? value) => value is Undefined;

    /// <summary>Runs the patch of an id and returns its result.</summary>
    public virtual object? RunPatch(string id, string label, object? from, object? args)
    {
        if (!patchDic.TryGetValue(id, out var patch))
            return FlashCore.undefined;
        if (patch.type == PATCH_TYPE_PH_BREAK || patch.type == PATCH_TYPE_PH_CONTINUE)
            return RunPlaceHolder(patch, label);
        if (patch.type == PATCH_TYPE_LOCAL_REFLECT || patch.type == PATCH_TYPE_DLL)
            return RunModule(patch.name, label, from, args);
        if (patch.type == PATCH_TYPE_RAW_GS || patch.type == PATCH_TYPE_COM_GS)
            return RunScript(patch, label, from, args);
        if (patch.type == PATCH_TYPE_FUNC && funcDataBase.TryGetValue(patch.name, out var function))
            function(patch.name, label, from, args);
        else if (patch.type == PATCH_TYPE_LUA && CBus.Exists && rawScriptDataBase.TryGetValue(patch.name, out var text))
            CBus.Instance.luaEnv?.Run(text);
        else if (patch.type == PATCH_TYPE_CLOSURE && closureDataBase.TryGetValue(patch.name, out var closure))
            closure.call(closure.saveSelf, closure.Length switch
            {
                0 => [],
                1 => [args],
                2 => [from, args],
                _ => [label, from, args],
            });
        return FlashCore.undefined;
    }

    private object? RunPlaceHolder(BDPatch patch, string label)
    {
        if (!phDataBase.TryGetValue(patch.bdid, out var values) || !values.TryGetValue(label, out var value))
            return FlashCore.undefined;
        breakFlag |= patch.type == PATCH_TYPE_PH_BREAK;
        return value;
    }

    private bool Break(string id, string label, object? from, object? args)
    {
        // A patch may itself pass break points, also after it has decided.
        var outer = breakFlag;
        breakFlag = false;
        try
        {
            _lastResult = RunPatch(id, label, from, args);
            saveRt = new WeakReference(_lastResult);
            return breakFlag;
        }
        finally
        {
            breakFlag = outer;
        }
    }
}
