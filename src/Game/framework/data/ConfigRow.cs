using System.Runtime.InteropServices;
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

    // Each XML reader allocates 8 KB, many times the size of a record, so that all records share one.
    private static readonly Feed Records = new();
    private static XmlReader? _reader;

    private List<ConfigRow>? _children;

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
    public static ConfigRow Read(ReadOnlyMemory<char> xml)
    {
        Records.Rest = xml;
        var reader = _reader ?? XmlReader.Create(Records, Settings);
        // After an exception the reader can't be used again.
        _reader = null;
        while (reader.Read() && reader.NodeType != XmlNodeType.Element)
            continue;
        var row = new ConfigRow(reader.Name) { Id = int.Parse(reader.GetAttribute("id") ?? ""), IdCN = reader.GetAttribute("idCN") ?? "" };
        row.Fill(reader);
        _reader = reader;
        return row;
    }

    /// <summary>The first child of a name, or none.</summary>
    public ConfigRow? Child(string name)
    {
        foreach (var child in CollectionsMarshal.AsSpan(_children))
            if (child.Name == name)
                return child;
        return null;
    }

    /// <summary>The text of a child, or none.</summary>
    public string? Text(string name) => Child(name)?.InnerText;

    // Expects the reader at this element's start tag, and leaves it at the end tag.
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

    /// <summary>Hands the reader one record's text after the other.</summary>
    private sealed class Feed : TextReader
    {
        public ReadOnlyMemory<char> Rest { get; set; }

        public override int Read(char[] buffer, int index, int count)
        {
            count = Math.Min(count, Rest.Length);
            Rest[..count].CopyTo(buffer.AsMemory(index));
            Rest = Rest[count..];
            return count;
        }
    }
}
