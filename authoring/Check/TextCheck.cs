using System.Xml.Linq;
using Authoring.Build;
using Authoring.Config;

namespace Authoring.Check;

/// <summary>Finds texts in templates that would stay Chinese in every language. Texts of records are checked while they are built.</summary>
internal static class TextCheck
{
    // Only developers read these texts, which stay in one language.
    private const string ToolsFolder = "templates/OriginPack/UI/Console/";

    public static void Run(ContentFolder content, Faults faults)
    {
        foreach (var template in content.In("templates", ".xml").Where(static template => !template.Name.StartsWith(ToolsFolder)))
            foreach (var attribute in template.TryReadXml()?.DescendantsAndSelf().Attributes("text") ?? [])
                if (attribute.Value.Any(RowWriter.IsChinese))
                    faults.Add(WrittenRecord.PlaceOf(template.Name, attribute), $"'{attribute.Value}' has no English; it belongs to the texts in 'config'");
    }
}
