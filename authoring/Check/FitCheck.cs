using System.Runtime.Serialization.Json;
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;
using Authoring.Build;
using Authoring.Config;
using Engine;
using Simple.BehaviorTree;

namespace Authoring.Check;

/// <summary>Checks that templates, records, behaviours and materials use nothing that an older program lacks. <see cref="ScriptCalls"/> does the same for scripts.</summary>
internal sealed partial class FitCheck(ContentBuild build, ProgramNames older)
{
    public void Run(RecordReader records)
    {
        foreach (var template in build.Content.In("templates", ".xml").Concat(build.Content.In("scenes", ".xml")))
            if (template.TryReadXml() is { } root)
                Follow(template.Name, root, typeof(SceneObject));
        foreach (var record in records.All)
        {
            foreach (var attribute in record.Element.DescendantsAndSelf().Attributes())
                if (older.FaultOf(record.Factory, attribute.Name.LocalName, attribute.Value) is { } fault)
                    build.Faults.Add(PlaceOf(record.File, attribute), fault);
            Follow(record.File, record.Element, Known(record.File, record.Element, record.Mod.caType)!);
        }
        foreach (var behaviour in build.Content.In("resources/ai", ".json"))
            Follow(behaviour.Name, XElement.Load(JsonReaderWriterFactory.CreateJsonReader(behaviour.Bytes, XmlDictionaryReaderQuotas.Max)), typeof(BehaviorTreeFileCfg));
        foreach (var material in build.Content.In("templates", ".mat"))
            if (older.FaultOfShader(Shader().Match(material.Text).Value) is { } fault)
                build.Faults.Add(material.Name, fault);
    }

    // An element is an object of a type, or one of its settings with a record or a list in it.
    private void Follow(string file, XElement element, Type type)
    {
        foreach (var attribute in element.Attributes())
            Member(file, attribute, type, attribute.Name.LocalName);
        foreach (var child in element.Elements())
        {
            var named = ScriptTypes.Find((string?)child.Attribute("__type") ?? child.Name.LocalName);
            Follow(file, child, Known(file, child, named) ?? Member(file, child, type, child.Name.LocalName) ?? type);
        }
    }

    private Type? Known(string file, XElement element, Type? type)
    {
        if (type is not null && older.FaultOf(type) is { } fault)
            build.Faults.Add(PlaceOf(file, element), fault);
        return type;
    }

    /// <returns>What the member holds, or a list in it.</returns>
    private Type? Member(string file, XObject place, Type type, string name)
    {
        if (ScriptTypes.Setting(type, name) is not { } member)
            return null;
        if (older.FaultOf(type, member.Name) is { } fault)
            build.Faults.Add(PlaceOf(file, place), fault);
        // The options of a choice are members of its type.
        if (member.Type.IsEnum && member.Type != type && place is XAttribute { Value: var option })
            Member(file, place, member.Type, option);
        return member.Type.IsArray ? member.Type.GetElementType() : member.Type.IsGenericType ? member.Type.GetGenericArguments()[0] : member.Type;
    }

    // What was read from JSON knows no lines.
    private static string PlaceOf(string file, XObject part) => ((IXmlLineInfo)part).HasLineInfo() ? WrittenRecord.PlaceOf(file, part) : file;

    [GeneratedRegex(@"(?<=^\s*shader\s+)\w+", RegexOptions.Multiline)]
    private static partial Regex Shader();
}
