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

    private List<ConfigRow>? children;
    private Dictionary<string, ConfigRow>? byName;

    private ConfigRow(string name) => Name = name;

    public string Name { get; }

    /// <summary>A record's global id.</summary>
    public int Id { get; private set; }

    /// <summary>A record's own name.</summary>
    public string IdCN { get; private set; } = "";

    /// <summary>The element's own text.</summary>
    public string InnerText { get; private set; } = "";

    public IReadOnlyList<ConfigRow> Children => children ?? (IReadOnlyList<ConfigRow>)[];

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
        if (children is null)
            return null;
        if (byName is null)
        {
            byName = new(children.Count);
            foreach (var child in children)
                byName.TryAdd(child.Name, child);
        }
        return byName.GetValueOrDefault(name);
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
                    (children ??= []).Add(child);
                    child.Fill(reader);
                    break;
                case XmlNodeType.Text or XmlNodeType.CDATA or XmlNodeType.SignificantWhitespace:
                    InnerText = InnerText == "" ? reader.Value : InnerText + reader.Value;
                    break;
                case XmlNodeType.Whitespace when children is null:
                    InnerText += reader.Value;
                    break;
                case XmlNodeType.EndElement:
                    if (children is not null)
                        InnerText = InnerText.Trim();
                    return;
            }
        }
    }
}
