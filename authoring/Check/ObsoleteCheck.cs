using System.Reflection;
using System.Xml.Linq;
using Authoring.Config;
using R;

namespace Authoring.Check;

/// <summary>Finds the properties that records set and the program never reads. Other holders of the data may read them, so this is no fault.</summary>
internal static class ObsoleteCheck
{
    public static IEnumerable<string> Run(RecordReader records) =>
        records.All.SelectMany(static record => Find(record.Element, record.Mod.caType!).Select(found => $"{record.PlaceOf(found.Part)}: {found.Hint}"));

    private static IEnumerable<(XObject Part, string Hint)> Find(XElement element, Type holder)
    {
        foreach (var attribute in element.Attributes())
            if (HintOf(holder, attribute.Name) is { } hint)
                yield return (attribute, hint);
        foreach (var list in element.Elements())
            if (HintOf(holder, list.Name) is { } hint)
                yield return (list, hint);
            else if (CABase.GetField(holder, list.Name.LocalName)?.FieldType is { IsGenericType: true } type)
                foreach (var found in list.Elements().SelectMany(row => Find(row, type.GenericTypeArguments[0])))
                    yield return found;
    }

    private static string? HintOf(Type holder, XName name) =>
        CABase.GetField(holder, name.LocalName)?.GetCustomAttribute<ObsoleteAttribute>() is not { } mark ? null
            : $"{name} does nothing" + (mark.Message is null ? "" : $": {mark.Message}");
}
