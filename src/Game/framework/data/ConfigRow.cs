using System.Xml;

namespace R;

/// <summary>An element of a config file: a record, a row of a list, or a single value.</summary>
public sealed class ConfigRow
{
    private static readonly XmlReaderSettings Settings = new()
    {
        ConformanceLevel = ConformanceLevel.Fragment,
        NameTable = new NameTable(),
        IgnoreComments = true,
        DtdProcessing = DtdProcessing.Prohibit,
    };

    private List<ConfigRow>? _children;
    private Dictionary<string, ConfigRow>? _byName;

    private ConfigRow(string name) => Name = name;

    public string Name { get; }

    /// <summary>A record's global id.</summary>
    public int Id { get; private set; }

    /// <summary>A record's own name.</summary>
    public string IdCN { get; private set; } = "";

    /// <summary>The element's own text.</summary>
    public string InnerText { get; private set; } = "";

    public IReadOnlyList<ConfigRow> Children => _children ?? (IReadOnlyList<ConfigRow>)[];

    /// <summary>Reads a record's element from its text.</summary>
    public static ConfigRow Read(string xml)
    {
        using var reader = XmlReader.Create(new StringReader(xml), Settings);
        reader.MoveToContent();
        var row = new ConfigRow(reader.Name) { Id = int.Parse(reader.GetAttribute("id") ?? ""), IdCN = reader.GetAttribute("idCN") ?? "" };
        row.Fill(reader);
        return row;
    }

    /// <summary>The first child of a name, or none.</summary>
    public ConfigRow? Child(string name)
    {
        if (_children is null)
            return null;
        if (_byName is null)
        {
            _byName = new(_children.Count);
            foreach (var child in _children)
                _byName.TryAdd(child.Name, child);
        }
        return _byName.GetValueOrDefault(name);
    }

    /// <summary>The text of a child, or none.</summary>
    public string? Text(string name) => Child(name)?.InnerText;

    // The reader stands on this element's start; afterwards on its end.
    private void Fill(XmlReader reader)
    {
        if (reader.IsEmptyElement)
            return;
        while (reader.Read())
        {
            switch (reader.NodeType)
            {
                case XmlNodeType.Element:
                    var child = new ConfigRow(reader.Name);
                    (_children ??= []).Add(child);
                    child.Fill(reader);
                    break;
                case XmlNodeType.Text or XmlNodeType.CDATA or XmlNodeType.SignificantWhitespace:
                    InnerText = InnerText == "" ? reader.Value : InnerText + reader.Value;
                    break;
                case XmlNodeType.Whitespace when _children is null:
                    InnerText += reader.Value;
                    break;
                case XmlNodeType.EndElement:
                    if (_children is not null)
                        InnerText = InnerText.Trim();
                    return;
            }
        }
    }
}
