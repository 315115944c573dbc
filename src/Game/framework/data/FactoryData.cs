using System.Xml;
using LoomC.DataStruct.Binary;

namespace R;

/// <summary>The loaded data of one factory: its rows or binary sections, found by id and by name.</summary>
public class FactoryData
{
    private XmlDocument? _xmlDocument;

    /// <summary>The text of the factory's XML file, when it was loaded from one.</summary>
    public string? xmlText;

    public BinarySection? binaryRoot;

    /// <summary>Every record's id, and its place in the text; null for a record in a binary section.</summary>
    public Dictionary<int, ConfigPlace?> dataDic = [];

    public Dictionary<string, int> idCN2IdDic = [];

    /// <summary>Only with binary data.</summary>
    public Dictionary<int, BinarySection>? binaryDataDic;

    /// <summary>The whole file as a document; editors change and save it.</summary>
    public XmlDocument? Xmldoc
    {
        get
        {
            if (_xmlDocument is null && xmlText is not null)
            {
                _xmlDocument = new XmlDocument { XmlResolver = null };
                _xmlDocument.LoadXml(xmlText);
            }
            return _xmlDocument;
        }
        set => _xmlDocument = value;
    }

    /// <summary>Replaces a record's row by one that an editor has written. The document is updated only if the record's name has changed.</summary>
    public void TakeRow(int id, XmlElement item)
    {
        dataDic[id] = new(item.OuterXml, 0, item.OuterXml.Length);
        var name = item.GetAttribute("idCN");
        if (idCN2IdDic.TryGetValue(name, out var owner) && owner == id)
            return;
        foreach (var (old, _) in idCN2IdDic.Where(pair => pair.Value == id).ToArray())
            idCN2IdDic.Remove(old);
        idCN2IdDic[name] = id;
        if (Xmldoc?.SelectSingleNode("/root/items") is not { } items)
            return;
        if (items.SelectSingleNode($"*[@id='{id}']") is { } before)
            items.RemoveChild(before);
        items.AppendChild(Xmldoc.ImportNode(item, true));
    }
}
