using System.Xml;

namespace R;

/// <summary>Gives every factory its data, knows which factory an id belongs to, and holds the global records.</summary>
public partial class DataManager : ManagerBase
{
    /// <summary>The bus's data manager, which every reference between records needs.</summary>
    internal static DataManager Current => Partner.Manager<DataManager>();

    public string pid = "undefined pid";
    public int serverTimeOffset;

    /// <summary>The run id of the current level.</summary>
    public string levelUid = "";

    public ConfigFactory? _configFactory;
    public DefaultConfig? defaultConfig;
    public BattleConfig? battleConfig;
    public DamageFormulaConstantConfig? damageConfig;
    public UIBgmConfig? uiBgmConfig;
    public ExpConfig? roleExpConfig;
    public GuideConfig? guideConfig;
    public TranslateConfig? translateConfig;
    public HomeConfig? homeConfig;
    public TrainConfig? trainConfig;
    public TrainCameraConfig? trainCameraConfig;

    private Dictionary<string, FactoryData> _factoryData = null!;
    private FactorySetting _factorySetting = null!;

    public override void Init()
    {
        base.Init();
        _factoryData = [];
        _factorySetting = new FactorySetting();
        sceneConfig = [];
        textIconConfig = [];
        _originTextList = [];
    }

    public override void InitParams()
    {
        _configFactory = Partner.Factory<ConfigFactory>();
        base.InitParams();
    }

    public override void Clear()
    {
        base.Clear();
        _factoryData.Clear();
        _configFactory = null;
    }

    public override void Destroy()
    {
        base.Destroy();
        textIconConfig.Clear();
        sceneConfig.Clear();
        _originTextList.Clear();
        defaultConfig = null;
        battleConfig = null;
        damageConfig = null;
        uiBgmConfig = null;
        roleExpConfig = null;
        guideConfig = null;
        translateConfig = null;
        homeConfig = null;
        trainConfig = null;
        trainCameraConfig = null;
    }

    public void Load(List<string> loadingList, bool useCache)
    {
        foreach (var name in loadingList)
            LoadFactory(name, useCache, null);
    }

    /// <summary>Finds the records of a factory in the form of data that the settings name.</summary>
    internal void LoadFactory(string factoryName, bool useCache, FactoryBase? factory)
    {
        if (GameSetting.Instance.factoryDataType == "xml")
            loadSingleFactoryXML(factoryName, useCache, factory);
        else if (GameSetting.Instance.factoryDataType == "bin")
            loadSingleFactoryBIN(factoryName, useCache, factory);
    }

    /// <summary>Finds the records of a factory's XML file.</summary>
    public void loadSingleFactoryXML(string factoryName, bool useCache, FactoryBase? factory)
    {
        if (RUZUManager.BDBreak(alias, "beforeLoadSingleFactoryXML", this, factoryName))
            return;
        if (useCache && _factoryData.ContainsKey(factoryName))
        {
            Log.Info($"DataManager/loadSingleFactoryXML::{factoryName}的XML使用缓存数据，没有重新加载");
            return;
        }
        var data = new FactoryData();
        List<(int, string, ConfigPlace)> records;
        try
        {
            data.xmlText = XMLTool.LoadText(factoryName);
            records = ConfigText.Index(data.xmlText);
        }
        catch (Exception failure) when (failure is not OutOfMemoryException)
        {
            throw new InvalidDataException($"正在加载工厂{factoryName}发生XML丢失或格式错误", failure);
        }
        if (factory is null)
            CBus.Instance.GetFactory(factoryName, false, false);
        foreach (var (id, idCN, place) in records)
        {
            data.dataDic[id] = place;
            data.idCN2IdDic[idCN] = id;
        }
        if (_factoryData.ContainsKey(factoryName))
            Log.Info($"DataManager/loadSingleFactoryXML::强制重新加载，覆盖{factoryName}的XML数据，除需要热响应的配置编辑外，此步骤通常是多余且高耗的");
        _factoryData[factoryName] = data;
        RUZUManager.BDBreak(alias, "afterLoadSingleFactoryXML", this, factoryName);
    }

    /// <summary>Finds the records of a factory's binary file, or of its XML file when there is none.</summary>
    public void loadSingleFactoryBIN(string factoryName, bool useCache, FactoryBase? factory)
    {
        if (RUZUManager.BDBreak(alias, "beforeLoadSingleFactoryBIN", this, factoryName))
            return;
        if (useCache && _factoryData.ContainsKey(factoryName))
        {
            Log.Info($"DataManager/loadSingleFactoryBIN::{factoryName}的XML使用缓存数据，没有重新加载");
            return;
        }
        var path = GameSetting.Instance.binConfigFileAddress + factoryName + ".bin";
        if (!File.Exists(path))
        {
            if (factoryName != "ProtocolFactory")
                Log.Error($"二进制数据文件不存在!(Bin:{Path.GetFullPath(path)})。改读取Xml备用信息!");
            loadSingleFactoryXML(factoryName, false, null);
            return;
        }
        var data = new FactoryData();
        Resource.AllBin.ConfigBinary.Index(factoryName, File.ReadAllBytes(path), data);
        if (factory is null)
            CBus.Instance.GetFactory(factoryName, false, false);
        _factoryData[factoryName] = data;
        RUZUManager.BDBreak(alias, "afterLoadSingleFactoryBIN", this, factoryName);
    }

    public bool HasData(List<string> loadingList, bool useCache) => loadingList.All(_factoryData.ContainsKey);

    public FactoryData? GetFactoryData(string factoryName) => _factoryData.Get(factoryName);

    /// <summary>Gives every factory its loaded data.</summary>
    public void SetFactoryData()
    {
        foreach (var (name, factory) in CBus.Instance.GetFactoryDic())
            factory.SetData(GetFactoryData(name));
    }

    public void PrepareAllCA()
    {
        foreach (var factory in CBus.Instance.GetFactoryDic().Values.ToArray())
            factory.PrepareAllCA();
    }

    /// <summary>The first id of a factory.</summary>
    public int GetStartID(string factoryName) => _factorySetting.GetIdHead(factoryName) * _factorySetting.factoryItemMax;

    /// <summary>The factory of a global id, or empty text.</summary>
    public string GetFactoryNameById(int id) => _factorySetting.GetFactoryName(id);

    /// <summary>Registers the head of a factory defined in Lua: 800 to 899.</summary>
    public void RegFactoryIdOutside(string name, int id)
    {
        if (id is >= 800 and <= 899)
            _factorySetting.Reg(name, id);
    }

    /// <summary>Starts the translation of the config texts.</summary>
    public void LoadLanguage() => Partner.Manager<LanguageManager>().LoadLanguage(true);
}
