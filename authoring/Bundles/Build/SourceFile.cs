using System.Security.Cryptography;
using System.Text.Json;
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;

namespace Authoring.Build;

/// <summary>A file of the content folder.</summary>
/// <param name="Name">Its path in the content folder, with "/".</param>
public sealed partial record SourceFile(string Name, byte[] Bytes)
{
    public string Hash { get; } = Convert.ToHexString(SHA256.HashData(Bytes));

    public string Extension => Path.GetExtension(Name).ToLowerInvariant();

    public string Text => System.Text.Encoding.UTF8.GetString(Bytes);

    /// <summary>The lines that say something, as words; "#" begins a comment.</summary>
    public IEnumerable<(int Number, string[] Words)> Lines => Text.Split('\n')
        .Select(static (line, index) => (Number: index + 1, Words: line.Split('#')[0].Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries)))
        .Where(static line => line.Words.Length > 0);

    /// <summary>The line number of an index in the text.</summary>
    public int LineAt(int index) => Text.AsSpan(0, index).Count('\n') + 1;

    /// <summary>The root element with line information.</summary>
    /// <exception cref="InvalidDataException">The file is damaged; the message says where.</exception>
    public XElement ReadXml()
    {
        try
        {
            return XDocument.Load(new MemoryStream(Bytes), LoadOptions.SetLineInfo).Root!;
        }
        catch (XmlException damage)
        {
            throw new InvalidDataException(damage.Describe(), damage);
        }
    }

    /// <summary>The root element, or none when the file is damaged.</summary>
    public XElement? TryReadXml(Action<string>? onDamage = null)
    {
        try
        {
            return ReadXml();
        }
        catch (InvalidDataException damage)
        {
            onDamage?.Invoke(damage.Message);
            return null;
        }
    }

    /// <exception cref="InvalidDataException">The file is damaged; the message says where.</exception>
    public JsonDocument ReadJson()
    {
        try
        {
            return JsonDocument.Parse(Bytes);
        }
        catch (JsonException damage)
        {
            throw new InvalidDataException($"line {damage.LineNumber + 1}: it is damaged", damage);
        }
    }

    /// <summary>The records in the file, which may also be a single one. Of a damaged file, those whose start tags can be read, with their names only: references to them are no faults.</summary>
    public IEnumerable<XElement> Records(Action<string>? onDamage = null) => TryReadXml(onDamage) switch
    {
        null => RecordStart().Matches(Text).Select(static start =>
            new XElement(start.Groups["factory"].Value, NameInRecord().Matches(start.Value).DistinctBy(KeyOf).Select(static name => new XAttribute(KeyOf(name), name.Groups["value"].Value)))),
        var root => root.Name == "config" ? root.Elements() : [root],
    };

    private static string KeyOf(Match name) => name.Groups["key"].Value;

    /// <summary>The path below a folder of the content, without extension: what the game calls it.</summary>
    public string PathBelow(string folder) => Path.ChangeExtension(Name[(folder.Length + 1)..], null);

    [GeneratedRegex("""<(?<factory>\w+Factory)\s[^<>]*""")]
    private static partial Regex RecordStart();

    [GeneratedRegex("""\b(?<key>id|idCN|mod)="(?<value>[^"]*)""")]
    private static partial Regex NameInRecord();
}
