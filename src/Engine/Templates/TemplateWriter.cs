using System.Collections;
using System.Xml.Linq;

namespace Engine;

/// <summary>Serialises an object tree as a template's text, for tools. Default values are left out.</summary>
public static class TemplateWriter
{
    /// <param name="pathOf">Returns the path under which a template finds an asset; with none, the setting is left out.</param>
    public static string Write(SceneObject root, Func<Asset, string?> pathOf) => Write(root, root, pathOf).ToString() + "\n";

    private static XElement Write(SceneObject thing, SceneObject root, Func<Asset, string?> pathOf)
    {
        var element = new XElement("Object", new XAttribute("name", thing.Name));
        if (!thing.ActiveSelf)
            element.SetAttributeValue("active", "false");
        if (thing.Tag != "Untagged")
            element.SetAttributeValue("tag", thing.Tag);
        if (thing.Layer != 0)
            element.SetAttributeValue("layer", thing.Layer);
        if (thing.Rect is { } rect)
        {
            if (rect.Pivot != new Vector2(0.5f, 0.5f))
                element.SetAttributeValue("pivot", TextValue.Format(rect.Pivot));
            if (RectText.Write(rect) is { } text)
                element.SetAttributeValue("rect", text);
        }
        else if (thing.LocalPosition != Vector3.Zero)
        {
            element.SetAttributeValue("position", TextValue.Format(thing.LocalPosition));
        }
        if (thing.LocalRotation != Quaternion.Identity)
            element.SetAttributeValue("rotation", TextValue.Format(thing.LocalEulerAngles));
        if (thing.LocalScale != Vector3.One)
            element.SetAttributeValue("scale", TextValue.Format(thing.LocalScale));
        foreach (var component in thing.Components)
            if (!(component is RectLayout layout && element.Attribute("rect") is not null && layout.Enabled))
                element.Add(WriteSettings(new XElement(component.GetType().Name), component, thing, root, pathOf));
        foreach (var child in thing.Children)
            element.Add(Write(child, root, pathOf));
        return element;
    }

    private static XElement WriteSettings(XElement element, object owner, SceneObject thing, SceneObject root, Func<Asset, string?> pathOf)
    {
        var shape = TypeShape.Of(owner.GetType());
        var fresh = shape.CanMake ? shape.New<object>() : null;
        foreach (var member in shape.Members)
        {
            if (Read(member, owner) is not { } value || fresh is not null && Equals(value, Read(member, fresh)))
                continue;
            if (Text(value, thing, root, pathOf) is { } text)
                element.SetAttributeValue(Lower(member.Name), text);
            else if (value is IList { Count: > 0 } list)
                element.Add(new XElement(Lower(member.Name), list.Cast<object>().Select(item => Item(item, thing, root, pathOf))));
            else if (value is not (IList or Living) && TypeShape.Of(value.GetType()).CanMake)
                element.Add(NotEmpty(WriteSettings(new XElement(Lower(member.Name)), value, thing, root, pathOf)));
        }
        return element;
    }

    private static XElement? NotEmpty(XElement part) => part.HasAttributes || part.HasElements ? part : null;

    private static XElement Item(object item, SceneObject thing, SceneObject root, Func<Asset, string?> pathOf) =>
        Text(item, thing, root, pathOf) is { } text
            ? new XElement("Item", text)
            : WriteSettings(new XElement(item.GetType().Name), item, thing, root, pathOf);

    private static string? Text(object value, SceneObject thing, SceneObject root, Func<Asset, string?> pathOf) => value switch
    {
        Asset asset => pathOf(asset),
        SceneObject other => PathTo(other, root),
        Component component => PathTo(component.Owner, root),
        _ => TextValue.Format(value),
    };

    // Objects outside the tree have no path.
    private static string? PathTo(SceneObject target, SceneObject root)
    {
        var path = "";
        for (var place = target; place != root; place = place.Parent)
        {
            if (place?.Parent is null)
                return null;
            path = "/" + place.Name + path;
        }
        return path == "" ? "/" : path;
    }

    // Some properties can only be read while the object is active.
    private static object? Read(TypeMember member, object owner)
    {
        try
        {
            return member.Get(owner);
        }
        catch (System.Reflection.TargetInvocationException)
        {
            return null;
        }
    }

    private static string Lower(string name) => char.ToLowerInvariant(name[0]) + name[1..];
}
