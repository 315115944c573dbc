/// <summary>The languages that the game speaks.</summary>
public class TranslateConfig(TranslateConfigCA ca) : ConfigBase<TranslateConfigCA>(ca)
{
    /// <summary>The pack of resources that look different in a language, or -1.</summary>
    public int FindTranslateResListIdByLanguage(string? languageType) =>
        string.IsNullOrEmpty(languageType) ? -1 : ca.list.Find(language => language.languageType == languageType)?.translateResListId.id ?? -1;
}

/// <summary>The languages that the game speaks.</summary>
public class TranslateConfigCA : ConfigCA
{
    public List<TranslateConfigFVO> list = [];
}

/// <summary>One language.</summary>
public class TranslateConfigFVO
{
    public string languageType = "";
    public string languageDetail = "";
    public FactoryOrder translateResListId = new();
}
