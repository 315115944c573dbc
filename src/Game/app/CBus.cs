using Pool.Control;
using Scenes.Control;
using Scenes.Data;
using Scenes.Protocol;

/// <summary>
/// The service bus: every manager and factory is registered here by name, together with what a scene change does to it. The bus
/// also owns the Lua environment and changes scenes.
/// </summary>
public partial class CBus : IShared
{
    public static string _SCENE_NAME_BATTLE = "Battle";

    private static CBus? _instance;

    /// <summary>Iterated by index, since Lua may register factories during an iteration.</summary>
    private readonly OrderedDictionary<string, FactoryBase> _factories = [];
    private readonly OrderedDictionary<string, ManagerBase> _managers = [];

    public string currentScene = "";
    public SceneObject? mainGO;
    public LuaEnvironment? luaEnv;

    /// <summary>Kept for Lua only.</summary>
    public bool isInitGMTool;

    /// <summary>Numbers the products of one step; reset in each step.</summary>
    public int produceIndex;

    /// <summary>The current bus, created on first use.</summary>
    public static CBus Instance
    {
        get
        {
            if (_instance is null)
            {
                _instance = new CBus();
                _instance.Init();
            }
            return _instance;
        }
    }

    /// <summary>Incremented whenever a manager or factory is added or removed.</summary>
    internal static int Changes { get; private set; }

    /// <summary>Whether there is a bus; never creates one.</summary>
    internal static bool Exists => _instance is not null;

    /// <summary>Set from the end of a scene until <see cref="InitParams"/> runs for the next one.</summary>
    public bool IsDestroying { get; private set; }

    /// <summary>Whether a battle is running or loading; its root replaces the scene's name by its own.</summary>
    public bool IsInBattle => currentScene == _SCENE_NAME_BATTLE || currentScene == nameof(BattleMain);

    public int currentFrame => OEF.Instance.currentFrame;

    public GameSetting gameSetting => GameSetting.Instance;

    public OrderedDictionary<string, FactoryBase> FactoryDic => _factories;

    public OrderedDictionary<string, FactoryBase> GetFactoryDic() => _factories;

    public List<string> factoryNameList => [.. _factories.Keys];

    public void RegManager(string name, ManagerBase manager, Enum_System.OperationType operation)
    {
        manager.alias = name;
        manager.changeSceneOperation = operation;
        _managers[name] = manager;
        Changes++;
    }

    public void RegFactory(string name, FactoryBase factory, Enum_System.OperationType operation)
    {
        factory.alias = name;
        factory.changeSceneOperation = operation;
        _factories[name] = factory;
        Changes++;
    }

    public ManagerBase? GetManager(string name, bool allowNull = false)
    {
        if (RUZUManager.HasBDID("CBus") && RUZUManager.BDBreak("CBus", "beforeGetManager", this, name))
            return (ManagerBase?)RUZUManager.Instance!.saveRt.Target;
        if (!_managers.TryGetValue(name, out var manager))
            return allowNull ? null : throw new KeyNotFoundException("未注册的管理器：" + name);
        if (RUZUManager.HasBDID("CBus"))
            RUZUManager.BDBreak("CBus", "afterGetManager", this, manager);
        return manager;
    }

    private T? Find<T>() where T : ManagerBase => GetManager(typeof(T).Name, true) as T;

    public FactoryBase? GetFactory(string name, bool disableAutoLoad = false, bool allowNull = false)
    {
        if (RUZUManager.HasBDID("CBus") && RUZUManager.BDBreak("CBus", "beforeGetFactory", this, name))
            return (FactoryBase?)RUZUManager.Instance!.saveRt.Target;
        if (_factories.TryGetValue(name, out var factory))
            return factory;
        if (!allowNull)
            throw new KeyNotFoundException("未注册的工厂:" + name);
        Log.Error("未注册的工厂:" + name);
        return null;
    }

    public bool HasFactory(string name) => _factories.ContainsKey(name);

    /// <summary>The record of a global id, or none.</summary>
    public CABase? GetCA(int metaId) =>
        Find<DataManager>() is { } data ? GetFactory(data.GetFactoryNameById(metaId), false, true)?.GetCA(metaId, false) : null;

    /// <summary>Registers a factory that is defined in Lua.</summary>
    public void RegFactoryOutside(string name, string nameCN, int id)
    {
        var factory = new FactoryBase { nameCN = nameCN };
        RegFactory(name, factory, Enum_System.OperationType.None);
        Partner.Manager<DataManager>().RegFactoryIdOutside(name, id);
        InitParamsOf(factory.alias, factory, factory.InitParams);
    }

    public void RegFactoryProperties()
    {
        for (var index = 0; index < _factories.Count; index++)
        {
            var factory = _factories.GetAt(index).Value;
            factory.InitRegProperty();
            RUZUManager.BDBreak(factory.alias, "afterInitRegProperty", this, factory);
        }
    }

    /// <summary>The second set-up phase: every factory, then every manager.</summary>
    public void InitParams()
    {
        IsDestroying = false;
        // The dispatcher drops this callback whenever it is cleared.
        CountProducts();
        for (var index = 0; index < _factories.Count; index++)
        {
            var factory = _factories.GetAt(index).Value;
            InitParamsOf(factory.alias, factory, factory.InitParams);
        }
        for (var index = 0; index < _managers.Count; index++)
        {
            var manager = _managers.GetAt(index).Value;
            InitParamsOf(manager.alias, manager, manager.InitParams);
        }
    }

    /// <summary>Ends a scene: keeps, clears or destroys each factory and manager, as its registration says.</summary>
    public void Clear()
    {
        // Products recycled in the last step must release their resources while the managers still exist.
        OEF.Instance.RecycleProducts();
        if (RUZUManager.BDBreak("CBus", "beforeClear", this, this) || IsDestroying)
            return;
        IsDestroying = true;
        Leave(_factories, factory => factory.changeSceneOperation, factory => factory.Clear(), factory => factory.Destroy());
        Leave(_managers, manager => manager.changeSceneOperation, manager => manager.Clear(), manager => manager.Destroy());
        Tweens.KillAll();
    }

    /// <summary>Destroys the bus with all factories and managers.</summary>
    public void Destroy()
    {
        if (IsDestroying)
            return;
        // Products recycled in the last step must release their resources while the managers still exist.
        OEF.Instance.RecycleProducts();
        IsDestroying = true;
        for (var index = 0; index < _factories.Count; index++)
            _factories.GetAt(index).Value.Destroy();
        scenePool?.Dispose();
        scenePool = null;
        _nextChange = null;
        _factories.Clear();
        Changes++;
        _errorHandle.Clear();
        for (var index = 0; index < _managers.Count; index++)
            _managers.GetAt(index).Value.Destroy();
        _managers.Clear();
        Changes++;
        OEF.Instance.Destory();
        _instance = null;
        Tweens.KillAll();
        CodeAhead.Stop();
        luaEnv?.Dispose();
        luaEnv = null;
        EntitiesPool<SceneInfo>.Clear();
        RUZUManager.BDBreak("CBus", "afterClear", this, this);
    }

    public void ThrowException(string msg) => throw new InvalidOperationException(msg);

    /// <summary>Runs a command that was registered with the Lua manager.</summary>
    public void ExecuteLuaCommand(string cmd, object? args)
    {
        if (RUZUManager.BDBreak("CBus", "beforeExecuteLuaCommand", cmd, args))
            return;
        Partner.Manager<LuaManager>().ExecuteLuaCommand(cmd, args);
        RUZUManager.BDBreak("CBus", "afterExecuteLuaCommand", cmd, args);
    }

    private void Init()
    {
        RUZUManager.InitInstance();
        EntitiesPool<SceneInfo>.Generate(10, true, 0.3f, 0.05f);
        luaEnv = new LuaEnvironment();
        CountProducts();
        scenePool = ScenePool.Create(null);
        scenePool.Init();
    }

    private void CountProducts() => OEF.Instance.AddCantPauseLink(this, () => produceIndex = 0);

    private void InitParamsOf(string alias, object registered, Action initParams)
    {
        if (RUZUManager.BDBreak(alias, "beforeInitParam", this, registered))
            return;
        initParams();
        RUZUManager.BDBreak(alias, "afterInitParam", this, registered);
    }

    private static void Leave<T>(OrderedDictionary<string, T> registered, Func<T, Enum_System.OperationType> operation, Action<T> clear, Action<T> destroy)
    {
        var leaving = new List<string>();
        for (var index = 0; index < registered.Count; index++)
        {
            var (name, item) = registered.GetAt(index);
            if (operation(item) == Enum_System.OperationType.Clear)
                clear(item);
            else if (operation(item) == Enum_System.OperationType.Destroy)
            {
                destroy(item);
                leaving.Add(name);
            }
        }
        foreach (var name in leaving)
            registered.Remove(name);
        Changes++;
    }
}
