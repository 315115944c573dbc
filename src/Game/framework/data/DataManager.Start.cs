using System.Text;

namespace R;

public partial class DataManager
{
    /// <summary>The icons that can appear in text, by their code.</summary>
    public Dictionary<string, TextIconConfig> textIconConfig = null!;

    /// <summary>The bundle that holds each scene.</summary>
    public Dictionary<string, string> sceneConfig = null!;

    private List<string> _originTextList = null!;

    /// <summary>Builds the schemas of all factories; Lua adds its factories and kinds before, its properties after.</summary>
    public void RegFactoryProperty()
    {
        if (RUZUManager.BDBreak(alias, "beforeRegFactoryProperty", this, this))
            return;
        var bus = CBus.Instance;
        bus.luaEnv!.Run("require('FactoryRegister/FactoryRegister')");
        bus.luaEnv.Run("require('FactoryRegister/ModRegister')");
        bus.RegFactoryProperties();
        bus.luaEnv.Run("require('FactoryRegister/PropertyRegister')");
        RUZUManager.BDBreak(alias, "afterRegFactoryProperty", this, this);
    }

    /// <summary>Creates the global records and reads the tables of text icons and scenes.</summary>
    public void CreateDefaultConfig(bool useCache)
    {
        if (RUZUManager.BDBreak(alias, "beforeCreateDefaultConfig", this, useCache))
            return;
        if (useCache && defaultConfig is not null)
        {
            Log.Warning("DataManager/CreateDefaultConfig::默认配置重复创建，可能在其他流程已创建过，跳过了此次操作");
            return;
        }
        var factory = _configFactory!;
        defaultConfig = factory.Produce(99900001) as DefaultConfig;
        battleConfig = factory.Produce(99900008) as BattleConfig;
        damageConfig = factory.Produce(99900024) as DamageFormulaConstantConfig;
        homeConfig = factory.Produce(99900014) as HomeConfig;
        uiBgmConfig = factory.Produce(99900002) as UIBgmConfig;
        roleExpConfig = factory.Produce(99900003) as ExpConfig;
        guideConfig = factory.Produce(99900035) as GuideConfig;
        translateConfig = factory.Produce(99900026) as TranslateConfig;
        trainConfig = factory.Produce(99900037) as TrainConfig;
        trainCameraConfig = factory.Produce(99900054) as TrainCameraConfig;
        var setting = GameSetting.Instance;
        setting.uiOpenStartAlpha = (float)defaultConfig!.ca.startAlpha;
        setting.uiOpenTweenTime = (float)defaultConfig.ca.alphaTime;
        setting.uiCloseEndAlpha = (float)defaultConfig.ca.endAlpha;
        setting.uiCloseTweenTime = (float)defaultConfig.ca.alphaTime;
        setting.uiTxtPerCharSpeed = (float)battleConfig!.ca.perCharSpeed;
        ReadTextIcons(Partner.ManagerOrNone<ResManager>()?.GetRes<TextAsset>("TextIcon/Data/Icon_Data")?.Text ?? "");
        Label.FindIcon = Plume.TextIcons.Find;
        ReadScenes();
        RUZUManager.BDBreak(alias, "afterCreateDefaultConfig", this, useCache);
    }

    /// <summary>The texts that are needed before the data is there.</summary>
    public void LoadOriginPackText()
    {
        var language = Preferences.GetText("LanguageType");
        var path = GameSetting.Instance.translateFileAddress + (language == "" ? "zh" : language) + "/OriginPackTxt";
        _originTextList.Clear();
        if (!File.Exists(path))
            return;
        foreach (var line in File.ReadAllText(path).Split('\n'))
            if (line.IndexOf('#') is > 0 and var mark)
                _originTextList.Add(line[(mark + 1)..].TrimEnd('\r'));
    }

    public string GetOriginPackText(int index) => _originTextList.Get(index) ?? "";

    /// <summary>Reads the table of text icons: a header, then a line for each with its code, name, position and size.</summary>
    internal void ReadTextIcons(string table)
    {
        textIconConfig = [];
        foreach (var line in table.Split('\n').Skip(1))
        {
            if (line.Trim() == "")
                continue;
            if (line.Split('\t') is not [var code, _, var x, var y, var size, ..] || ReadTextIcon(x, y, size) is not { } icon || !textIconConfig.TryAdd(code, icon))
                Log.Warning($"Icon_Data: the line '{line}' is no icon, or one that is there already.");
        }
    }

    private static TextIconConfig? ReadTextIcon(string x, string y, string size) =>
        float.TryParse(x, out var left) && float.TryParse(y, out var bottom) && float.TryParse(size, out var side)
            ? new() { x = left, y = bottom, size = side }
            : null;

    internal void ReadScenes()
    {
        var path = GameSetting.Instance.sceneDataPath;
        if (!File.Exists(path))
            return;
        foreach (var line in File.ReadAllText(path, Encoding.UTF8).Split('\n'))
            if (line.TrimEnd('\r').Split('#') is [var scene, var bundle, ..])
                sceneConfig[scene] = bundle;
    }
}
