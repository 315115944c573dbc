/// <summary>The translations of the config data.</summary>
public class LanguageManager : ManagerBase
{
    public bool IsChineseSimplified() => true;

    public string GetValue(string factoryName, int id, string propertyName, string arrayName, int arrayIndex) => "";

    public void LoadLanguage(bool useCache) { }
}
