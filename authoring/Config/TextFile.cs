using System.Xml.Linq;
using Authoring.Build;

namespace Authoring.Config;

/// <summary>Texts that belong to no record, written in both languages. The game reads one file per language, with a name and a text on each line.</summary>
internal static class TextFile
{
    public static (string Chinese, string English) Read(SourceFile file, Faults faults)
    {
        var chinese = new List<string>();
        var english = new List<string>();
        foreach (var text in file.ReadXml().Elements())
        {
            var name = (string?)text.Attribute("name") ?? "";
            var own = (string?)text.Attribute("text") ?? "";
            var translation = (string?)text.Attribute("text" + RowWriter.Suffix) ?? "";
            if (name == "" || name.Contains('#'))
                faults.Add(WrittenRecord.PlaceOf(file.Name, text), $"'{name}' is no name for a text");
            if (own == "" != (translation == ""))
                faults.Add(WrittenRecord.PlaceOf(file.Name, text), $"'{name}' must have both 'text' and 'text{RowWriter.Suffix}'");
            chinese.Add($"{name}#{own}");
            english.Add($"{name}#{translation}");
        }
        return (string.Join('\n', chinese), string.Join('\n', english));
    }
}
