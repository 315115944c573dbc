using System.Text.RegularExpressions;
using System.Xml;

/// <summary>The player's language and the config data's texts in it. The data itself is written in Chinese.</summary>
public partial class LanguageManager : ManagerBase
{
    private const string BuiltIn = "zh";
    private const string Preference = "LanguageType";

    /// <summary>The language code, which is also the name of the folder with its translations.</summary>
    public string languageType = "";

    /// <summary>The loaded translations, one entry for each factory.</summary>
    public Dictionary<string, LanguageBase> languageFactoryDic = [];

    public string? currentLoadedLanguage;

    public override void Init() => languageType = GameSetting.Instance.defaultLanguage;

    public override void Clear()
    {
        foreach (var texts in languageFactoryDic.Values)
            texts.Clear();
        base.Clear();
    }

    public override void Destroy()
    {
        base.Destroy();
        languageFactoryDic.Clear();
    }

    public bool IsChineseSimplified() => languageType is null or "" or BuiltIn;

    /// <summary>Loads the translations of the language that the player has chosen.</summary>
    public void LoadLanguage(bool useCache)
    {
        languageType = Preferences.GetText(Preference, languageType);
        if (IsChineseSimplified())
            return;
        if (useCache && currentLoadedLanguage == languageType)
        {
            Log.Info($"LanguageManager::重复加载语言{languageType}，可能在其他流程已执行加载，跳过了此次执行");
            return;
        }
        currentLoadedLanguage = languageType;
        languageFactoryDic.Clear();
        if (!PlainName().IsMatch(languageType))
        {
            Log.Error($"LanguageManager: '{languageType}' can't be the name of a language.");
            return;
        }
        var folder = $"{GameSetting.Instance.translateFileAddress}{languageType}/Config/";
        if (File.Exists(folder + "List.txt"))
            foreach (var name in File.ReadAllText(folder + "List.txt").Split('#'))
                LoadFile(folder, name);
        ForgetRecords();
    }

    /// <summary>The translation of a property, or of a field in a list's row; empty text when there is none.</summary>
    /// <param name="listName">The list's name.</param>
    public string GetValue(string factoryName, int id, string propertyName, string? listName, int arrayIndex)
    {
        if (languageFactoryDic.Get(factoryName)?.GetFactoryData(id) is not { } record)
            return "";
        return arrayIndex < 0 || string.IsNullOrEmpty(listName)
            ? record.Get(propertyName)?.GetValue("", -1) ?? ""
            : record.Get(listName)?.GetValue(propertyName, arrayIndex) ?? "";
    }

    // A damaged file must not keep the others from loading.
    private void LoadFile(string folder, string name)
    {
        if (!PlainName().IsMatch(name))
        {
            Log.Error($"LanguageManager: {folder}List.txt has '{name}' in the place of a file's name.");
            return;
        }
        try
        {
            languageFactoryDic[name] = LoadXML(folder, name);
        }
        catch (Exception failure) when (failure is XmlException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"LanguageManager: {folder}{name}.xml can't be read: {failure.Message}");
        }
    }

    private static LanguageBase LoadXML(string folderPath, string fileName)
    {
        var texts = new LanguageBase(fileName);
        if (XMLTool.Load(folderPath, fileName, true)["root"] is { } root)
            texts.Deserialize(root);
        return texts;
    }

    /// <summary>Records that were read in another language are read again when they are next used.</summary>
    private static void ForgetRecords()
    {
        foreach (var factory in CBus.Instance.FactoryDic.Values)
            factory.ForgetReadRecords();
        DataManager.ForgetLuaRecords();
    }

    [GeneratedRegex("^[A-Za-z0-9_-]+$")]
    private static partial Regex PlainName();
}
