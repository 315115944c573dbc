using System.Xml;

namespace Engine;

/// <summary>Finds what a template names by path, or none.</summary>
public delegate Asset? AssetFinder(string path, Type type);

/// <summary>An object tree with its settings, ready to be copied into a scene.</summary>
public sealed class Template : Asset
{
    /// <summary>Makes a template of a tree that lies in no scene.</summary>
    internal Template(SceneObject root, string name)
    {
        Root = root;
        Name = name;
    }

    /// <summary>The tree itself, which is never active. Changes to it show in all later copies.</summary>
    public SceneObject Root { get; }

    /// <summary>Copies the tree as it is now under a parent or to the scene's roots; its callbacks run before this returns.</summary>
    public SceneObject Instantiate(SceneObject? parent = null) =>
        Alive(this) ? Root.Clone(parent) : throw new InvalidOperationException($"Template '{Name}' has been unloaded.");

    /// <summary>Reads a template's text.</summary>
    /// <param name="file">Names the text in messages.</param>
    /// <exception cref="InvalidDataException">The text is damaged; the message says where.</exception>
    public static Template Read(string text, string file, AssetFinder find) => Read(() => TemplateElement.Read(text), file, find);

    /// <summary>Reads what <see cref="Pack"/> has made of a template's text, or the text itself.</summary>
    /// <exception cref="InvalidDataException">The template is damaged; the message says where.</exception>
    internal static Template Read(byte[] bytes, string file, AssetFinder find) => Read(() => TemplateElement.Read(bytes), file, find);

    /// <summary>The template as bundles hold it: reading XML takes most of the memory that a template needs, and more time.</summary>
    /// <exception cref="XmlException">The text is no XML.</exception>
    public static byte[] Pack(string text) => TemplateElement.Read(text).Pack();

    /// <summary>Reads a template's text; a damaged one gives none and one line in the log.</summary>
    public static Template? TryRead(string text, string file, AssetFinder find)
    {
        try
        {
            return Read(text, file, find);
        }
        catch (InvalidDataException failure)
        {
            Log.Error($"A template can't be read: {failure.Message}");
            return null;
        }
    }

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
