using System.Globalization;
using System.Xml;
using System.Xml.Linq;

namespace Engine;

/// <summary>
/// Builds a template's tree from its text. "Object" is an object, "Use" a copy of another template, every other element a component of
/// that class; attributes are settings. Inside a component, elements are settings with parts: records, and lists with an element for
/// each item. Below "Use" an element changes the object or component that is already there, or adds a new one.
/// </summary>
internal sealed class TemplateReader(string file, AssetFinder find)
{
    private readonly List<Action> references = [];
    private readonly List<string> faults = [];

    // False once a part couldn't be made: references to it would then be reported as further faults.
    private bool isWhole = true;

    /// <exception cref="InvalidDataException">The text is damaged; the message has a line for each fault.</exception>
    public SceneObject Read(string text, string name)
    {
        SceneObject? root = null;
        try
        {
            var document = XDocument.Parse(text, LoadOptions.SetLineInfo);
            root = ReadTop(document.Root!, null, name);
            if (isWhole)
                foreach (var reference in references)
                    reference();
            return faults.Count == 0 ? root : throw new InvalidDataException(string.Join('\n', faults));
        }
        catch (Exception failure)
        {
            root?.DestroyNow();
            if (failure is XmlException broken)
                throw new InvalidDataException($"{file}, line {broken.LineNumber}: {broken.Message}", failure);
            throw;
        }
    }

    private SceneObject ReadTop(XElement element, SceneObject? parent, string? name) => element.Name.LocalName switch
    {
        "Object" => ReadObject(element, SceneObject.MakeAsleep(name ?? "Object", parent)),
        "Use" => ReadUse(element, parent),
        _ => throw new InvalidDataException(Describe(element, "a template begins with 'Object' or 'Use'")),
    };

    private SceneObject ReadUse(XElement element, SceneObject? parent)
    {
        var path = element.Attribute("template")?.Value;
        if (path is not null && find(path, typeof(Template)) is Template template)
        {
            var copy = template.Root.CopyAsleep();
            copy.PutAsleep(parent);
            return ReadObject(element, copy);
        }
        Lack(element, path is null ? "'Use' names no template" : $"there is no template '{path}'");
        return ReadObject(element, SceneObject.MakeAsleep("Use", parent));
    }

    private SceneObject ReadObject(XElement element, SceneObject thing)
    {
        // The rectangle's other settings keep its pivot in mind.
        if (element.Attribute("pivot") is { } pivot)
            Try(pivot, element, () => RectOf(thing).Pivot = (Vector2)TextValue.Parse(pivot.Value, typeof(Vector2)));
        foreach (var attribute in element.Attributes())
            Try(attribute, element, () => SetObject(thing, attribute));
        var seen = new Dictionary<Type, int>();
        foreach (var child in element.Elements())
        {
            if (child.Attribute("repeat") is { } repeat)
                Try(repeat, child, () => ReadRow(child, thing, int.Parse(repeat.Value, CultureInfo.InvariantCulture)));
            else if (child.Name.LocalName is "Use" or "Object")
                ReadChild(child, thing);
            else
                ReadComponent(child, thing, seen);
        }
        return thing;
    }

    private SceneObject ReadChild(XElement child, SceneObject thing) => child.Name.LocalName == "Use"
        ? ReadUse(child, thing)
        : ReadObject(child, Known(thing, child) ?? SceneObject.MakeAsleep(child.Attribute("name")?.Value ?? "Object", thing));

    // The cells of a grid differ only in their numbers.
    private void ReadRow(XElement child, SceneObject thing, int count)
    {
        for (var number = 1; number <= count; number++)
            ReadChild(child, thing).Name += FormattableString.Invariant($"_{number:000}");
    }

    // Only copies of other templates have children before their own elements are read; two new ones may share a name.
    private static SceneObject? Known(SceneObject thing, XElement child) =>
        child.Parent!.AncestorsAndSelf("Use").Any() && child.Attribute("name") is { } name
        && !child.ElementsBeforeSelf("Object").Any(other => other.Attribute("name")?.Value == name.Value)
            ? thing.Find(name.Value)
            : null;

    private void SetObject(SceneObject thing, XAttribute attribute)
    {
        var text = attribute.Value;
        switch (attribute.Name.LocalName)
        {
            case "template" or "pivot" or "repeat":
                break;
            case "name":
                thing.Name = text[(text.LastIndexOf('/') + 1)..];
                break;
            case "active":
                thing.SetActiveAsleep(bool.Parse(text));
                break;
            case "tag":
                thing.Tag = text;
                break;
            case "layer":
                thing.Layer = Layers.Number(text) is >= 0 and var layer ? layer : int.TryParse(text, out var number) ? number : throw new FormatException($"there is no layer '{text}'");
                break;
            case "position":
                thing.LocalPosition = text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Length == 2
                    ? (Vector2)TextValue.Parse(text, typeof(Vector2))
                    : (Vector3)TextValue.Parse(text, typeof(Vector3));
                break;
            case "rotation":
                thing.LocalEulerAngles = TextValue.Angles(text);
                break;
            case "scale":
                thing.LocalScale = (Vector3)TextValue.Parse(text, typeof(Vector3));
                break;
            case "rect":
                RectText.Apply(RectOf(thing), text);
                break;
            default:
                throw new FormatException($"an object has no '{attribute.Name.LocalName}'");
        }
    }

    private void ReadComponent(XElement element, SceneObject thing, Dictionary<Type, int> seen)
    {
        if (ComponentTypes.Find(element.Name.LocalName) is not { } type)
        {
            Lack(element, $"there is no component '{element.Name.LocalName}'");
            return;
        }
        var place = seen.GetValueOrDefault(type);
        seen[type] = place + 1;
        var component = thing.Components.Where(component => component.GetType() == type).ElementAtOrDefault(place);
        if (component is null)
        {
            component = TypeShape.Of(type).New<Component>();
            thing.Attach(component);
        }
        ReadSettings(element, component, thing);
    }

    private void ReadSettings(XElement element, object owner, SceneObject thing)
    {
        var shape = TypeShape.Of(owner.GetType());
        foreach (var attribute in element.Attributes())
        {
            if (shape.Find(attribute.Name.LocalName) is { } member)
                SetText(element, attribute, owner, member, attribute.Value, thing);
            else
                faults.Add(Describe(element, Lacking(owner, shape, attribute.Name), attribute));
        }
        foreach (var child in element.Elements())
        {
            if (shape.Find(child.Name.LocalName) is not { } member)
                faults.Add(Describe(child, Lacking(owner, shape, child.Name)));
            else if (!child.HasElements && !child.HasAttributes && !child.IsEmpty)
                SetText(child, child, owner, member, child.Value, thing);
            else
                Later(TextValue.ItemType(member.Type), () => Try(child, child, () => SetPart(child, owner, member, thing)));
        }
    }

    private void SetPart(XElement element, object owner, TypeMember member, SceneObject thing)
    {
        var present = member.Get(owner);
        var part = ReadPart(element, member.Type, thing, present);
        if (part != present)
            member.Set(owner, part);
    }

    // What a setting points to may still have to be read.
    private void Later(Type? type, Action set)
    {
        if (type is not null && TypeShape.IsReference(type))
            references.Add(set);
        else
            set();
    }

    private object? ReadPart(XElement element, Type type, SceneObject thing, object? present)
    {
        if (TextValue.ItemType(type) is { } item)
        {
            var items = new List<object?>();
            var list = element.Elements().ToArray();
            foreach (var entry in list)
                items.Add(entry.HasElements || entry.HasAttributes || entry.IsEmpty ? ReadPart(entry, item, thing, null) : Convert(entry, item, entry.Value, thing));
            return TextValue.MakeList(type, item, items);
        }
        // In a list of several classes the element says which one it is.
        var record = type.IsAbstract || type.Name != element.Name.LocalName
            ? type.Assembly.GetTypes().FirstOrDefault(other => other.Name == element.Name.LocalName && type.IsAssignableFrom(other) && !other.IsAbstract) ?? type
            : type;
        var made = present is not null && present.GetType() == record ? present : TypeShape.Of(record).New<object>();
        ReadSettings(element, made, thing);
        return made;
    }

    private void SetText(XElement element, XObject at, object owner, TypeMember member, string text, SceneObject thing) =>
        Later(TextValue.ItemType(member.Type) ?? member.Type, () => Try(at, element, () => member.Set(owner, Convert(element, member.Type, text, thing))));

    private object? Convert(XElement element, Type type, string text, SceneObject thing)
    {
        if (typeof(Asset).IsAssignableFrom(type))
            return FindAsset(element, type, text);
        if (TypeShape.IsReference(type))
            return text == "" ? null : FindPart(thing, type, text);
        if (TextValue.ItemType(type) is { } item && (typeof(Asset).IsAssignableFrom(item) || TypeShape.IsReference(item)))
            return TextValue.MakeList(type, item, [.. text.Split(',', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).Select(part => Convert(element, item, part, thing))]);
        return TextValue.Parse(text, type);
    }

    // A missing picture or sound shows as nothing; the rest of the template still works.
    private Asset? FindAsset(XElement element, Type type, string path)
    {
        if (path == "")
            return null;
        var asset = find(path, type);
        if (asset is null)
            Log.Warning(Describe(element, $"there is no {type.Name} '{path}'"));
        return asset;
    }

    /// <summary>Finds "Label" below the object itself, "../Title" beside it, "/Panel/Title" below the template's top, "." is itself.</summary>
    private static object FindPart(SceneObject from, Type type, string path)
    {
        SceneObject? place = from;
        if (path.StartsWith('/'))
            while (place.Parent is { Parent: not null })
                place = place.Parent;
        foreach (var part in path.Split('/', StringSplitOptions.RemoveEmptyEntries))
            place = part switch { "." => place, ".." => place?.Parent, _ => place?.Find(part) };
        if (place is null)
            throw new FormatException($"there is no object '{path}'");
        return type == typeof(SceneObject) ? place : place.Get(type) ?? throw new FormatException($"object '{path}' has no {type.Name}");
    }

    private static RectLayout RectOf(SceneObject thing)
    {
        if (thing.Rect is null)
            thing.Attach(new RectLayout());
        return thing.Rect!;
    }

    private void Try(XObject at, XElement element, Action action)
    {
        try
        {
            action();
        }
        catch (Exception failure)
        {
            var cause = failure is System.Reflection.TargetInvocationException { InnerException: { } inner } ? inner : failure;
            faults.Add(Describe(element, cause.Message, at));
        }
    }

    private void Lack(XElement element, string what)
    {
        isWhole = false;
        faults.Add(Describe(element, what));
    }

    private static string Lacking(object owner, TypeShape shape, XName name) =>
        $"{owner.GetType().Name} has no setting '{name.LocalName}', only {string.Join(", ", shape.Members.Select(static member => char.ToLowerInvariant(member.Name[0]) + member.Name[1..]))}";

    private string Describe(XElement element, string what, XObject? at = null)
    {
        var place = string.Join('/', element.AncestorsAndSelf().Reverse().Select(part => part.Attribute("name")?.Value ?? part.Name.LocalName));
        if (at is XAttribute attribute)
            place += "/" + attribute.Name.LocalName;
        return $"{file}, line {((IXmlLineInfo)(at ?? element)).LineNumber}, {place}: {what}";
    }
}
