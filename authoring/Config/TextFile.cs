using System.Xml.Linq;
using Authoring.Build;

namespace Authoring.Config;

/// <summary>Texts that belong to no record, written in all languages. The game reads one file per language, with a name and a text on each line.</summary>
internal static class TextFile
{
    public static string Read(SourceFile file, string language, Faults faults)
    {
        var lines = new List<string>();
        foreach (var text in file.ReadXml().Elements())
        {
            var name = (string?)text.Attribute("name") ?? "";
            var own = (string?)text.Attribute("text") ?? "";
            var translation = (string?)text.Attribute("text" + RowWriter.Suffix) ?? "";
            if (name == "" || name.Contains('#'))
                faults.Add(WrittenRecord.PlaceOf(file.Name, text), $"'{name}' is no name for a text");
            if (own == "" != (translation == ""))
                faults.Add(WrittenRecord.PlaceOf(file.Name, text), $"'{name}' must have both 'text' and 'text{RowWriter.Suffix}'");
            lines.Add($"{name}#{(language == RowWriter.BaseLanguage ? own : (string?)text.Attribute("text." + language) ?? translation)}");
        }
        return string.Join('\n', lines);
    }
}
