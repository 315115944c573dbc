/// <summary>Texts that are replaced in the data.</summary>
public class TextReplaceConfigCA : ConfigCA
{
    public List<FactoryConfigFVO> factoryDataList = [];
    public List<KeyValueConfigFVO> textReplaceList = [];
}
