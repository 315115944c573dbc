using System.Text;
using System.Xml.Linq;

namespace Authoring.Config;

/// <summary>Writes rows as an XML file: one record per line, with nothing but elements in it, as the reader of translations expects.</summary>
internal static class RowFile
{
    public static byte[] Write(IEnumerable<XElement> rows)
    {
        var text = new StringBuilder("<?xml version=\"1.0\" encoding=\"utf-8\"?>\n<root><items>\n");
        foreach (var row in rows)
            text.Append(row.ToString(SaveOptions.DisableFormatting)).Append('\n');
        return Encoding.UTF8.GetBytes(text.Append("</items></root>\n").ToString());
    }
}
