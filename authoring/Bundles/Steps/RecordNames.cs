using System.Xml;
using System.Xml.Linq;
using Authoring.Build;

namespace Authoring.Steps;

/// <summary>Lets templates name texts and sounds as "config" does, and replaces the names by the ids that the game expects.</summary>
internal sealed class RecordNames
{
    private const string Texts = "TextFactory";
    private const string Sounds = "SoundFactory";

    /// <summary>The attribute that names a text; those of sounds end in "soundId".</summary>
    private const string Text = "_txtId";

    private readonly Dictionary<(string Factory, string Name), string> _ids = [];

    public RecordNames(ContentFolder content)
    {
        foreach (var file in content.In("config", ".xml"))
            foreach (var record in file.Records())
                if (record.Name.LocalName is Texts or Sounds && (string?)record.Attribute("idCN") is { } name && (string?)record.Attribute("id") is { } id)
                    _ids[(record.Name.LocalName, name)] = id;
    }

    /// <summary>The names in a template with their ids: when one changes, the template is made again.</summary>
    public string UsedIn(SourceFile template) => string.Join('\n', NamesIn(template.TryReadXml()).Select(name => name.Value + Find(name)));

    /// <exception cref="AggregateException">Some names belong to no text or sound.</exception>
    public void Resolve(XElement template, string file)
    {
        var missing = new List<Exception>();
        foreach (var name in NamesIn(template))
            if (Find(name) is { } id)
                name.Value = id;
            else
                missing.Add(new FileFault(file, $"line {((IXmlLineInfo)name).LineNumber}: there is no {(FactoryOf(name) == Texts ? "text" : "sound")} '{name.Value}'"));
        if (missing.Count > 0)
            throw new AggregateException(missing);
    }

    private string? Find(XAttribute name) => _ids.GetValueOrDefault((FactoryOf(name), name.Value));

    private static string FactoryOf(XAttribute name) => name.Name == Text ? Texts : Sounds;

    // What begins like a number is an id already.
    private static IEnumerable<XAttribute> NamesIn(XElement? template) => template?.DescendantsAndSelf().Attributes()
        .Where(static one => (one.Name == Text || one.Name.LocalName.EndsWith("soundId", StringComparison.OrdinalIgnoreCase)) && one.Value is [not ('-' or >= '0' and <= '9'), ..]) ?? [];
}
