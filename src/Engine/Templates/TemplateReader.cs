using System.Collections.Concurrent;
using System.Globalization;

namespace Engine;

/// <summary>
/// Builds a template's tree from its elements. "Object" is an object, "Use" a copy of another template, every other element a component of
/// that class; attributes are settings. Inside a component, elements are settings with parts: records, and lists with an element for
/// each item. Below "Use" an element changes the object or component that is already there, or adds a new one.
/// </summary>
internal sealed class TemplateReader(string file, AssetFinder find)
{
    // Cached, since searching an assembly takes about as long as reading a whole template.
    private static readonly ConcurrentDictionary<Type, Type[]> Classes = new();

    private readonly List<Setting> _references = [];
    private readonly List<string> _faults = [];

    // False once a part couldn't be created: errors in references are then not reported, since they may only be a consequence.
    private bool _isWhole = true;

    /// <exception cref="InvalidDataException">The template is damaged; the message has a line for each fault.</exception>
    public SceneObject Read(TemplateElement top, string name)
    {
        SceneObject? root = null;
        try
        {
            root = ReadTop(top, name);
            if (_isWhole)
                foreach (var reference in _references)
                    Set(reference);
            return _faults.Count == 0 ? root : throw new InvalidDataException(string.Join('\n', _faults));
        }
        catch
        {
            root?.DestroyNow();
            throw;
        }
    }

    private SceneObject ReadTop(TemplateElement element, string name) => element.Name switch
    {
        "Object" => ReadObject(element, SceneObject.MakeAsleep(name, null)),
        "Use" => ReadUse(element, null),
        _ => throw new InvalidDataException(Describe(element, "a template begins with 'Object' or 'Use'")),
    };

    private SceneObject ReadUse(TemplateElement element, SceneObject? parent)
    {
        var path = element["template"];
        if (path is not null && find(path, typeof(Template)) is Template template)
        {
            var copy = template.Root.CopyAsleep();
            copy.PutAsleep(parent);
            return ReadObject(element, copy);
        }
        Lack(element, path is null ? "'Use' names no template" : $"there is no template '{path}'");
        return ReadObject(element, SceneObject.MakeAsleep("Use", parent));
    }

    private SceneObject ReadObject(TemplateElement element, SceneObject thing)
    {
        // The pivot comes first, since the rectangle's other settings depend on it.
        foreach (var attribute in element.Attributes)
            if (attribute.Name == "pivot")
                TrySetObject(thing, element, attribute);
        foreach (var attribute in element.Attributes)
            if (attribute.Name != "pivot")
                TrySetObject(thing, element, attribute);
        var read = new List<Component>();
        foreach (var child in element.Elements)
        {
            if (child["repeat"] is { } count)
                ReadRow(child, thing, count);
            else if (child.Name is "Use" or "Object")
                ReadChild(child, thing);
            else
                ReadComponent(child, thing, read);
        }
        return thing;
    }

    private SceneObject ReadChild(TemplateElement child, SceneObject thing) => child.Name == "Use"
        ? ReadUse(child, PlaceOf(child, thing))
        : ReadObject(child, Known(thing, child) ?? SceneObject.MakeAsleep(child["name"] ?? "Object", PlaceOf(child, thing)));

    // The parent of a new child, whose name may be a path.
    private SceneObject PlaceOf(TemplateElement child, SceneObject thing)
    {
        var name = child["name"] ?? "";
        if (name.LastIndexOf('/') is not (> 0 and var end))
            return thing;
        if (thing.Find(name[..end]) is { } place)
            return place;
        Lack(child, $"there is no object '{name[..end]}'");
        return thing;
    }

    // Repeats an object with a number behind its name, such as the cells of a grid.
    private void ReadRow(TemplateElement child, SceneObject thing, string count)
    {
        try
        {
            var last = int.Parse(count, CultureInfo.InvariantCulture);
            for (var number = 1; number <= last; number++)
                ReadChild(child, thing).Name += FormattableString.Invariant($"_{number:000}");
        }
        catch (Exception failure)
        {
            Fail(failure, child, child.Attributes.First(static attribute => attribute.Name == "repeat"));
        }
    }

    // Only copies of other templates have existing children to modify. Two new children may have the same name.
    private static SceneObject? Known(SceneObject thing, TemplateElement child)
    {
        if (!child.Parent!.IsInUse || child["name"] is not { } name)
            return null;
        foreach (var before in child.Parent.Elements)
        {
            if (before == child)
                break;
            if (before.Name == "Object" && before["name"] == name)
                return null;
        }
        return thing.Find(name);
    }

    private void TrySetObject(SceneObject thing, TemplateElement element, TemplateAttribute attribute)
    {
        try
        {
            SetObject(thing, attribute);
        }
        catch (Exception failure)
        {
            Fail(failure, element, attribute);
        }
    }

    private void SetObject(SceneObject thing, TemplateAttribute attribute)
    {
        var text = attribute.Value;
        switch (attribute.Name)
        {
            case "template" or "repeat":
                break;
            case "pivot":
                RectOf(thing).Pivot = (Vector2)TextValue.Parse(text, typeof(Vector2));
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
                throw new FormatException($"an object has no '{attribute.Name}'");
        }
    }

    /// <param name="read">The components that earlier elements of the object have configured.</param>
    private void ReadComponent(TemplateElement element, SceneObject thing, List<Component> read)
    {
        if (ComponentTypes.Find(element.Name) is not { } type)
        {
            Lack(element, $"there is no component '{element.Name}'");
            return;
        }
        Component? component = null;
        foreach (var present in thing.Components)
            if (present.GetType() == type && !read.Contains(present))
            {
                component = present;
                break;
            }
        if (component is null)
        {
            component = TypeShape.Of(type).New<Component>();
            thing.Attach(component);
        }
        read.Add(component);
        ReadSettings(element, component, thing);
    }

    private void ReadSettings(TemplateElement element, object owner, SceneObject thing)
    {
        var shape = TypeShape.Of(owner.GetType());
        foreach (var attribute in element.Attributes)
        {
            if (shape.Find(attribute.Name) is { } member)
                SetOrWait(new(owner, member, thing, element, attribute));
            else
                _faults.Add(Describe(element, Lacking(owner, shape, attribute.Name), attribute));
        }
        foreach (var child in element.Elements)
        {
            if (shape.Find(child.Name) is { } member)
                SetOrWait(new(owner, member, thing, child, null));
            else
                _faults.Add(Describe(child, Lacking(owner, shape, child.Name)));
        }
    }

    // References are resolved at the end, since their target may not have been read yet.
    private void SetOrWait(in Setting setting)
    {
        var type = TextValue.ItemType(setting.Member.Type) ?? (setting.Text is null ? null : setting.Member.Type);
        if (type is not null && TypeShape.IsReference(type))
            _references.Add(setting);
        else
            Set(setting);
    }

    private void Set(in Setting setting)
    {
        var (owner, member, thing, element, attribute) = setting;
        try
        {
            if (setting.Text is { } text)
            {
                member.Set(owner, Convert(element, member.Type, text, thing));
                return;
            }
            var present = member.Get(owner);
            var part = ReadPart(element, member.Type, thing, present);
            if (part != present)
                member.Set(owner, part);
        }
        catch (Exception failure)
        {
            Fail(failure, element, attribute);
        }
    }

    private object? ReadPart(TemplateElement element, Type type, SceneObject thing, object? present)
    {
        if (TextValue.ItemType(type) is { } item)
            return TextValue.MakeList(type, item, [.. element.Elements.Select(entry => entry.Text is { } text ? Convert(entry, item, text, thing) : ReadPart(entry, ClassOf(entry, item), thing, null))]);
        var made = present is not null && present.GetType() == type ? present : TypeShape.Of(type).New<object>();
        ReadSettings(element, made, thing);
        return made;
    }

    // In a list whose items can be of several classes, the element's name is the class.
    private static Type ClassOf(TemplateElement entry, Type type)
    {
        var classes = Classes.GetOrAdd(type, static type => [.. type.Assembly.GetTypes().Where(other => type.IsAssignableFrom(other) && !other.IsAbstract)]);
        return Array.Find(classes, other => other.Name == entry.Name) ?? type;
    }

    private object? Convert(TemplateElement element, Type type, string text, SceneObject thing)
    {
        if (typeof(Asset).IsAssignableFrom(type))
            return FindAsset(element, type, text);
        if (TypeShape.IsReference(type))
            return text == "" ? null : FindPart(thing, type, text);
        if (TextValue.ItemType(type) is { } item && (typeof(Asset).IsAssignableFrom(item) || TypeShape.IsReference(item)))
            return ConvertList(element, type, item, text, thing);
        return TextValue.Parse(text, type);
    }

    private object ConvertList(TemplateElement element, Type type, Type item, string text, SceneObject thing) =>
        TextValue.MakeList(type, item, [.. text.Split(',', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).Select(part => Convert(element, item, part, thing))]);

    // A missing asset is reported and left out; the rest of the template still works.
    private Asset? FindAsset(TemplateElement element, Type type, string path)
    {
        if (path == "")
            return null;
        var asset = find(path, type);
        if (asset is null)
            Log.Warning(Describe(element, $"there is no {type.Name} '{path}'"));
        return asset;
    }

    /// <summary>Resolves a path: "Label" is a child, "../Title" a sibling, "/Panel/Title" is relative to the template's root, "." is the object itself.</summary>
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

    private void Fail(Exception failure, TemplateElement element, TemplateAttribute? attribute)
    {
        var cause = failure is System.Reflection.TargetInvocationException { InnerException: { } inner } ? inner : failure;
        _faults.Add(Describe(element, cause.Message, attribute));
    }

    private void Lack(TemplateElement element, string what)
    {
        _isWhole = false;
        _faults.Add(Describe(element, what));
    }

    private static string Lacking(object owner, TypeShape shape, string name) =>
        $"{owner.GetType().Name} has no setting '{name}', only {string.Join(", ", shape.Members.Select(static member => char.ToLowerInvariant(member.Name[0]) + member.Name[1..]))}";

    private string Describe(TemplateElement element, string what, TemplateAttribute? attribute = null)
    {
        var place = attribute?.Name;
        for (var part = element; part is not null; part = part.Parent)
            place = (part["name"] ?? part.Name) + (place is null ? "" : "/" + place);
        return $"{file}, line {attribute?.Line ?? element.Line}, {place}: {what}";
    }

    /// <summary>A member's value in a template: an attribute, or an element of its own.</summary>
    private readonly record struct Setting(object Owner, TypeMember Member, SceneObject Thing, TemplateElement Element, TemplateAttribute? Attribute)
    {
        /// <summary>None when it has child elements.</summary>
        public string? Text => Attribute is null ? Element.Text : Attribute.Value;
    }
}
