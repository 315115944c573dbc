/// <summary>Texts that are replaced in the data.</summary>
public class TextReplaceConfig(TextReplaceConfigCA ca) : ConfigBase<TextReplaceConfigCA>(ca);

/// <summary>Texts that are replaced in the data.</summary>
public class TextReplaceConfigCA : ConfigCA
{
    [Obsolete, Property("工厂信息", Columns = "factoryName#propertyName")] public List<FactoryConfigFVO> factoryDataList = [];
    [Obsolete, Property("文本替换", Columns = "key#value")] public List<KeyValueConfigFVO> textReplaceList = [];
}

/// <summary>A factory property whose texts are replaced.</summary>
public class FactoryConfigFVO
{
    [Obsolete, Property("工厂")] public string factoryName = "";
    [Obsolete, Property("属性|array类型用‘/’隔开")] public string propertyName = "";
}

/// <summary>One replacement of a text.</summary>
public class KeyValueConfigFVO
{
    [Property("替换前")] public string key = "";
    [Property("替换后")] public string value = "";
}
