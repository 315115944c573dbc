using System.Security.Cryptography;
using System.Xml;
using System.Xml.Linq;

namespace Authoring.Build;

/// <summary>A file of the content folder.</summary>
/// <param name="Name">Its path in the content folder, with "/".</param>
public sealed record SourceFile(string Name, byte[] Bytes)
{
    public string Hash { get; } = Convert.ToHexString(SHA256.HashData(Bytes));

    public string Extension => Path.GetExtension(Name).ToLowerInvariant();

    public string Text => System.Text.Encoding.UTF8.GetString(Bytes);

    /// <summary>The line of a place in the text.</summary>
    public int LineAt(int index) => Text.AsSpan(0, index).Count('\n') + 1;

    /// <summary>The file's top element with its lines, or none when it is damaged.</summary>
    public XElement? TryReadXml()
    {
        try
        {
            return XDocument.Load(new MemoryStream(Bytes), LoadOptions.SetLineInfo).Root;
        }
        catch (XmlException)
        {
            return null;
        }
    }

    /// <summary>The path below a folder of the content, without extension: what the game calls it.</summary>
    public string PathBelow(string folder) => Path.ChangeExtension(Name[(folder.Length + 1)..], null);
}
