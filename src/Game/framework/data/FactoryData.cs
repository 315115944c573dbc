using System.Xml;
using LoomC.DataStruct.Binary;

namespace R;

/// <summary>The loaded data of one factory: its rows or binary sections, found by id and by name.</summary>
public class FactoryData
{
    private XmlDocument? _xmldoc;

    /// <summary>The text of the factory's XML file, when it was loaded from one.</summary>
    public string? xmlText;

    public BinarySection? binaryRoot;

    /// <summary>Every record's id, and where it lies in the text; none for a record in a binary section.</summary>
    public Dictionary<int, ConfigPlace?> dataDic = [];

    public Dictionary<string, int> idCN2IdDic = [];

    /// <summary>Only with binary data.</summary>
    public Dictionary<int, BinarySection>? binaryDataDic;

    public FactoryData()
    {
        if (GameSetting.Instance.factoryDataType == "bin")
            binaryDataDic = [];
    }

    /// <summary>The whole file as a document; editors change and save it.</summary>
    public XmlDocument? Xmldoc
    {
        get
        {
            if (_xmldoc is null && xmlText is not null)
            {
                _xmldoc = new XmlDocument { XmlResolver = null };
                _xmldoc.LoadXml(xmlText);
            }
            return _xmldoc;
        }
        set => _xmldoc = value;
    }
}
