using System.Text;
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;
using Authoring.Build;

namespace Authoring.Steps;

/// <summary>Lets templates call the texts of "config" by their names: the game wants to hear their ids.</summary>
internal sealed partial class TextNames
{
    private readonly Dictionary<string, string> ids = [];

    public TextNames(ContentFolder content)
    {
        foreach (var file in content.In("config", ".xml"))
            foreach (var text in Read(file))
                if ((string?)text.Attribute("idCN") is { } name && (string?)text.Attribute("id") is { } id)
                    ids[name] = id;
    }

    /// <summary>The names in a template with their ids: when one changes, the template is made again.</summary>
    public string UsedIn(SourceFile template) => string.Join('\n', Name().Matches(template.Text).Select(name => name.Value + ids.GetValueOrDefault(name.Groups[1].Value)));

    /// <exception cref="InvalidDataException">There is no text of a name.</exception>
    public byte[] Resolve(SourceFile template) => Encoding.UTF8.GetBytes(Name().Replace(template.Text, name =>
        ids.TryGetValue(name.Groups[1].Value, out var id) ? $"_txtId=\"{id}\"" : throw new InvalidDataException($"there is no text '{name.Groups[1].Value}'")));

    // The build of the config data names what is wrong in a file.
    private static IEnumerable<XElement> Read(SourceFile file)
    {
        try
        {
            return XDocument.Load(new MemoryStream(file.Bytes)).Root!.Elements("TextFactory");
        }
        catch (XmlException)
        {
            return [];
        }
    }

    [GeneratedRegex("_txtId=\"([^\"0-9][^\"]*)\"")]
    private static partial Regex Name();
}
