using System.Xml;
using System.Xml.Linq;

namespace Engine;

/// <summary>Finds an asset that a template refers to by path, or none.</summary>
public delegate Asset? AssetFinder(string path, Type type);

/// <summary>A prototype of an object tree that can be copied into scenes.</summary>
public sealed class Template : Asset
{
    /// <summary>Makes a template of a tree that is in no scene.</summary>
    internal Template(SceneObject root, string name)
    {
        Root = root;
        Name = name;
    }

    /// <summary>The prototype, which is never active. Changes to it apply to all later copies.</summary>
    public SceneObject Root { get; }

    /// <summary>Copies the tree as it is now under a parent or to the scene's roots; its callbacks run before this returns.</summary>
    public SceneObject Instantiate(SceneObject? parent = null) =>
        Alive(this) ? Root.Clone(parent) : throw new InvalidOperationException($"Template '{Name}' has been unloaded.");

    /// <summary>Reads a template's text.</summary>
    /// <param name="file">The file name for error messages.</param>
    /// <exception cref="InvalidDataException">The text is damaged; the message says where.</exception>
    public static Template Read(string text, string file, AssetFinder find) => Read(() => TemplateElement.Read(text), file, find);

    /// <summary>Reads a template from its text or from the output of <see cref="Pack"/>.</summary>
    /// <exception cref="InvalidDataException">The template is damaged; the message says where.</exception>
    internal static Template Read(byte[] bytes, string file, AssetFinder find) => Read(() => TemplateElement.Read(bytes), file, find);

    /// <summary>Serialises a template's text for bundles: parsing XML would take more time, and most of the memory that loading a template needs.</summary>
    /// <exception cref="XmlException">The text is no XML.</exception>
    public static byte[] Pack(string text) => TemplateElement.Read(text).Pack();

    /// <param name="tree">The template's text; faults name its lines only if it was read with line information.</param>
    public static byte[] Pack(XElement tree) => TemplateElement.Read(tree).Pack();

    protected override void OnUnload() => Root.DestroyNow();

    private static Template Read(Func<TemplateElement> read, string file, AssetFinder find)
    {
        var name = Path.GetFileNameWithoutExtension(file);
        try
        {
            return new(new TemplateReader(file, find).Read(read(), name), name);
        }
        catch (XmlException broken)
        {
            throw new InvalidDataException($"{file}, line {broken.LineNumber}: {broken.Message}", broken);
        }
    }
}
