/// <summary>Texts that are replaced in the data.</summary>
public class TextReplaceConfig(TextReplaceConfigCA ca) : ConfigBase<TextReplaceConfigCA>(ca);

/// <summary>Texts that are replaced in the data.</summary>
public class TextReplaceConfigCA : ConfigCA
{
    public List<FactoryConfigFVO> factoryDataList = [];
    public List<KeyValueConfigFVO> textReplaceList = [];
}

/// <summary>A factory property whose texts are replaced.</summary>
public class FactoryConfigFVO
{
    public string factoryName = "";
    public string propertyName = "";
}

/// <summary>One replacement of a text.</summary>
public class KeyValueConfigFVO
{
    public string key = "";
    public string value = "";
}
