using System.Text.RegularExpressions;
using Authoring.Build;

namespace Authoring.Steps;

/// <summary>Lets templates name texts and sounds as "config" does, and replaces the names by the ids that the game expects.</summary>
internal sealed partial class RecordNames
{
    private const string Texts = "TextFactory";
    private const string Sounds = "SoundFactory";

    private readonly Dictionary<(string Factory, string Name), string> _ids = [];

    public RecordNames(ContentFolder content)
    {
        foreach (var file in content.In("config", ".xml"))
            foreach (var record in file.Records())
                if (record.Name.LocalName is Texts or Sounds && (string?)record.Attribute("idCN") is { } name && (string?)record.Attribute("id") is { } id)
                    _ids[(record.Name.LocalName, name)] = id;
    }

    /// <summary>The names in a template with their ids: when one changes, the template is made again.</summary>
    public string UsedIn(SourceFile template) => string.Join('\n', Setting().Matches(template.Text).Select(setting => setting.Value + Find(setting)));

    /// <exception cref="AggregateException">Some names belong to no text or sound.</exception>
    public string Resolve(SourceFile template)
    {
        var missing = new List<Exception>();
        var text = Setting().Replace(template.Text, setting =>
        {
            if (Find(setting) is { } id)
                return $"{setting.Groups["key"]}=\"{id}\"";
            missing.Add(new FileFault(template.Name, $"line {template.LineAt(setting.Index)}: there is no {(FactoryOf(setting) == Texts ? "text" : "sound")} '{setting.Groups["name"]}'"));
            return setting.Value;
        });
        return missing.Count == 0 ? text : throw new AggregateException(missing);
    }

    private string? Find(Match setting) => _ids.GetValueOrDefault((FactoryOf(setting), setting.Groups["name"].Value));

    private static string FactoryOf(Match setting) => setting.Groups["key"].Value == "_txtId" ? Texts : Sounds;

    [GeneratedRegex("\\b(?<key>_txtId|\\w*[sS]oundI[dD])=\"(?<name>[^\"0-9-][^\"]*)\"")]
    private static partial Regex Setting();
}
