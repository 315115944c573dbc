using System.Xml;

namespace R;

/// <summary>Finds the records in the text of a config file without reading what is in them.</summary>
internal static class ConfigText
{
    private static readonly XmlReaderSettings Settings = new() { IgnoreComments = true, IgnoreWhitespace = true, DtdProcessing = DtdProcessing.Prohibit };

    /// <summary>The records in the order of the file: the children of "items", or of "root" when there is no "items".</summary>
    public static List<(int Id, string IdCN, ConfigPlace Place)> Index(string text)
    {
        using var reader = XmlReader.Create(new StringReader(text), Settings);
        var places = new Places(text, reader, (IXmlLineInfo)reader);
        reader.MoveToContent();
        if (reader.Name != "root")
            throw new XmlException($"The document element is '{reader.Name}', not 'root'.");
        var rows = new List<(int, string, ConfigPlace)>();
        if (reader.IsEmptyElement)
            return rows;
        List<(int, string, ConfigPlace)>? items = null;
        FormatException? unnumbered = null;
        reader.Read();
        // There is only whitespace between records; anything else is the rest of a damaged one.
        while (reader.NodeType != XmlNodeType.EndElement)
        {
            if (reader.Name == "items" && items is null)
            {
                items = [];
                if (!reader.IsEmptyElement)
                {
                    reader.Read();
                    while (reader.NodeType != XmlNodeType.EndElement)
                        items.Add(Row(reader, places));
                }
                reader.Read();
            }
            else
                try
                {
                    rows.Add(Row(reader, places));
                }
                catch (FormatException failure)
                {
                    // Beside "items", elements needn't be records.
                    unnumbered ??= failure;
                    reader.Skip();
                }
        }
        return items ?? (unnumbered is null ? rows : throw unnumbered);
    }

    private static (int, string, ConfigPlace) Row(XmlReader reader, Places places)
    {
        var idText = reader.GetAttribute("id");
        if (!int.TryParse(idText, out var id))
            throw new FormatException($"Line {places.Line}: a record's id must be a whole number, not '{idText}'.");
        var idCN = reader.GetAttribute("idCN") ?? "";
        var start = places.Here;
        reader.Skip();
        return (id, idCN, new(places.Text, start, places.Here));
    }

    /// <summary>Converts the reader's line and column to an offset in the text.</summary>
    private sealed class Places(string text, XmlReader reader, IXmlLineInfo info)
    {
        private int _line = 1;
        private int _lineStart;

        public string Text => text;

        public int Line => info.LineNumber;

        /// <summary>The offset of the current tag; the reader reports the column of its name, after the opening bracket.</summary>
        public int Here
        {
            get
            {
                for (; _line < info.LineNumber; _line++)
                {
                    var end = text.AsSpan(_lineStart).IndexOfAny('\n', '\r');
                    _lineStart += end + (text[_lineStart + end] == '\r' && _lineStart + end + 1 < text.Length && text[_lineStart + end + 1] == '\n' ? 2 : 1);
                }
                return Math.Max(0, _lineStart + info.LinePosition - (reader.NodeType == XmlNodeType.EndElement ? 3 : 2));
            }
        }
    }
}
