using System.Xml;

namespace R;

/// <summary>An element of a config file. A record's element is only read when somebody asks for what is in it.</summary>
public sealed class ConfigRow
{
    private static readonly NameTable Names = new();

    private static readonly XmlReaderSettings Settings = new()
    {
        ConformanceLevel = ConformanceLevel.Fragment,
        NameTable = Names,
        IgnoreComments = true,
        DtdProcessing = DtdProcessing.Prohibit,
    };

    private string? source;
    private int start;
    private int end;
    private List<ConfigRow>? children;
    private Dictionary<string, ConfigRow>? byName;
    private string text = "";

    private ConfigRow(string name) => Name = name;

    public string Name { get; private set; }

    public int Id { get; private set; }

    public string IdCN { get; private set; } = "";

    /// <summary>The element's own text.</summary>
    public string InnerText
    {
        get
        {
            Open();
            return text;
        }
    }

    public IReadOnlyList<ConfigRow> Children
    {
        get
        {
            Open();
            return children ?? (IReadOnlyList<ConfigRow>)[];
        }
    }

    /// <summary>The first child of a name, or none.</summary>
    public ConfigRow? Child(string name)
    {
        Open();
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

    /// <summary>A record that lies in a file's text and is read later.</summary>
    internal static ConfigRow Later(string source, int start, int end, int id, string idCN) =>
        new("") { source = source, start = start, end = end, Id = id, IdCN = idCN };

    /// <summary>Reads an element from its text.</summary>
    public static ConfigRow Read(string xml)
    {
        var row = new ConfigRow("");
        row.Read(xml, 0, xml.Length);
        if (row.attributeId is not null)
            row.Id = int.Parse(row.attributeId);
        return row;
    }

    private string? attributeId;

    private void Open()
    {
        if (source is null)
            return;
        var from = source;
        source = null;
        Read(from, start, end);
    }

    private void Read(string from, int first, int last)
    {
        using var reader = XmlReader.Create(new StringReader(from.Substring(first, last - first)), Settings);
        reader.MoveToContent();
        Name = reader.Name;
        attributeId = reader.GetAttribute("id");
        IdCN = reader.GetAttribute("idCN") ?? "";
        Fill(reader);
    }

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
                    text = text == "" ? reader.Value : text + reader.Value;
                    break;
                case XmlNodeType.Whitespace when children is null:
                    text += reader.Value;
                    break;
                case XmlNodeType.EndElement:
                    if (children is not null)
                        text = text.Trim();
                    return;
            }
        }
    }
}
