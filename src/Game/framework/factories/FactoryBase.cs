namespace R;

/// <summary>
/// The base of every config factory: it declares its record kinds and their properties, reads records on first use, and
/// creates and pools the products of these records.
/// </summary>
public partial class FactoryBase : IShared
{
    /// <summary>The name on the bus; also the name of the data file and of the break points.</summary>
    public string alias = "";

    public bool exportTableForQ3 = true;
    public string nameCN = "默认";
    public CBus? _cbus;
    public Enum_System.OperationType changeSceneOperation;

    public DataManager? _dataManager;
    public LanguageManager? _languageManager;

    private readonly Dictionary<int, CABase> _records = [];
    private readonly Dictionary<string, ModVO> _modsByName = [];
    private readonly List<string> _modNames = [];
    private FactoryData? _factoryData;

    // Subclasses set up their own state in Init and RegMods, which run before their constructor's body.
    public FactoryBase()
    {
        Init();
        RegMods();
        changeSceneOperation = Enum_System.OperationType.None;
    }

    /// <summary>The names of the record kinds, in order of registration.</summary>
    public IReadOnlyList<string> ModNames => _modNames;

    public bool hasData => _factoryData is not null;

    /// <summary>Whether a fight loads the records of this factory that others refer to.</summary>
    internal virtual bool IsForBattle => false;

    /// <summary>Records that are created in code can be added here; look-ups then need no data row.</summary>
    protected Dictionary<int, CABase> CADic => _records;

    /// <summary>Whether the records come from a file, and not only from code.</summary>
    internal virtual bool HasFile => true;

    public virtual void Init()
    {
        _cbus = CBus.Instance;
        _memoryPoolCapacityEach = 0;
        _memoryPoolCapacityTotal = 0;
    }

    /// <summary>Fetches partners; runs after all registrations, and again for every new scene.</summary>
    public virtual void InitParams()
    {
        _isCleared = false;
        _dataManager = Partner.ManagerOrNone<DataManager>();
        _languageManager = Partner.ManagerOrNone<LanguageManager>();
    }

    /// <summary>Recycles all products in use and destroys the pooled ones; records and data stay.</summary>
    public virtual void Clear()
    {
        _isCleared = true;
        RecycleAll();
        ClearMemoryPool();
        _dataManager = null;
    }

    public virtual void Destroy()
    {
        Clear();
        _records.Clear();
        _modsByName.Clear();
        _modNames.Clear();
        _factoryData = null;
    }

    /// <summary>Registers the record kinds.</summary>
    public virtual void RegMods() { }

    public void SetData(FactoryData? data) => _factoryData = data;

    public FactoryData GetFactoryData()
    {
        LoadData();
        return _factoryData!;
    }

    /// <summary>Loads the factory's data, unless it is loaded already.</summary>
    public virtual void LoadData()
    {
        if (hasData)
            return;
        if (!HasFile)
        {
            _factoryData = new();
            return;
        }
        var data = Partner.Manager<DataManager>();
        data.LoadFactory(alias, true, this);
        _factoryData = data.GetFactoryData(alias);
    }

    /// <summary>Nothing is preloaded by whole factories.</summary>
    public List<string> GetPreloadList() => [];
}
