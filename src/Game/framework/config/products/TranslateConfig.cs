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
    [Property("语言表", Columns = "languageType#languageDetail#translateResListId")] public List<TranslateConfigFVO> list = [];
}

/// <summary>One language.</summary>
public class TranslateConfigFVO
{
    [Property("语言类型，缩写")] public string languageType = "";
    [Property("显示语言")] public string languageDetail = "";
    [Reference<TranslateFactory>("翻译素材", "语言资源表")] public FactoryOrder translateResListId = new();
}
