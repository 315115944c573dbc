using System.Text;
using System.Xml;
using System.Xml.Linq;

namespace Engine;

/// <summary>An attribute in a template's text.</summary>
internal sealed record TemplateAttribute(string Name, string Value, int Line);

/// <summary>
/// An element of a template. Bundles contain templates in a binary form, since parsing XML would take more time, and most of the memory that
/// loading a template needs.
/// </summary>
internal sealed class TemplateElement
{
    // The first byte of the binary form; no text starts with it.
    private const byte Packed = 0;

    private TemplateElement(TemplateElement? parent, string name, int line) => (Parent, Name, Line) = (parent, name, line);

    public TemplateElement? Parent { get; }

    public string Name { get; }

    public int Line { get; }

    /// <summary>The text content; none when it is a self-closing tag or has attributes or child elements.</summary>
    public string? Text { get; private init; }

    public TemplateAttribute[] Attributes { get; private set; } = [];

    public TemplateElement[] Elements { get; private set; } = [];

    /// <summary>Whether it changes a copy of another template.</summary>
    public bool IsInUse => Name == "Use" || Parent is { IsInUse: true };

    /// <summary>The value of an attribute, or none.</summary>
    public string? this[string name]
    {
        get
        {
            foreach (var attribute in Attributes)
                if (attribute.Name == name)
                    return attribute.Value;
            return null;
        }
    }

    /// <summary>Reads a template from its text or from the output of <see cref="Pack"/>.</summary>
    /// <exception cref="XmlException">The text is no XML.</exception>
    public static TemplateElement Read(byte[] bytes)
    {
        if (bytes is not [Packed, ..])
            return Read(Encoding.UTF8.GetString(bytes));
        using var from = new BinaryReader(new MemoryStream(bytes, 1, bytes.Length - 1));
        var words = new string[from.Checked(from.Read7BitEncodedInt())];
        for (var index = 0; index < words.Length; index++)
            words[index] = from.ReadString();
        return Read(from, words, null);
    }

    /// <exception cref="XmlException">The text is no XML.</exception>
    public static TemplateElement Read(string text) => Read(XDocument.Parse(text, LoadOptions.SetLineInfo).Root!);

    public static TemplateElement Read(XElement tree) => Of(tree, null);

    public byte[] Pack()
    {
        var words = new OrderedDictionary<string, int>();
        using var tree = new MemoryStream();
        using (var to = new BinaryWriter(tree, Encoding.UTF8, leaveOpen: true))
            Write(to, words);
        using var all = new MemoryStream();
        using (var to = new BinaryWriter(all))
        {
            to.Write(Packed);
            to.Write7BitEncodedInt(words.Count);
            foreach (var word in words.Keys)
                to.Write(word);
            to.Write(tree.ToArray());
        }
        return all.ToArray();
    }

    private static TemplateElement Of(XElement from, TemplateElement? parent)
    {
        var element = new TemplateElement(parent, from.Name.LocalName, LineOf(from)) { Text = from.HasElements || from.HasAttributes || from.IsEmpty ? null : from.Value };
        element.Attributes = [.. from.Attributes().Select(static attribute => new TemplateAttribute(attribute.Name.LocalName, attribute.Value, LineOf(attribute)))];
        element.Elements = [.. from.Elements().Select(child => Of(child, element))];
        return element;
    }

    private static int LineOf(IXmlLineInfo place) => place.LineNumber;

    private void Write(BinaryWriter to, OrderedDictionary<string, int> words)
    {
        WriteWord(Name);
        to.Write7BitEncodedInt(Line);
        to.Write(Text is not null);
        if (Text is not null)
            WriteWord(Text);
        to.Write7BitEncodedInt(Attributes.Length);
        foreach (var (name, value, line) in Attributes)
        {
            WriteWord(name);
            WriteWord(value);
            to.Write7BitEncodedInt(line);
        }
        to.Write7BitEncodedInt(Elements.Length);
        foreach (var element in Elements)
            element.Write(to, words);

        void WriteWord(string word)
        {
            words.TryAdd(word, words.Count);
            to.Write7BitEncodedInt(words[word]);
        }
    }

    private static TemplateElement Read(BinaryReader from, string[] words, TemplateElement? parent)
    {
        var element = new TemplateElement(parent, Word(), from.Read7BitEncodedInt()) { Text = from.ReadBoolean() ? Word() : null };
        if (from.Read7BitEncodedInt() is > 0 and var attributes)
            element.Attributes = new TemplateAttribute[from.Checked(attributes)];
        for (var index = 0; index < element.Attributes.Length; index++)
            element.Attributes[index] = new(Word(), Word(), from.Read7BitEncodedInt());
        if (from.Read7BitEncodedInt() is > 0 and var elements)
            element.Elements = new TemplateElement[from.Checked(elements)];
        for (var index = 0; index < element.Elements.Length; index++)
            element.Elements[index] = Read(from, words, element);
        return element;

        string Word() => words[from.Read7BitEncodedInt()];
    }
}
