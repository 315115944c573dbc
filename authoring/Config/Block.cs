using System.Runtime.CompilerServices;
using System.Xml.Linq;
using Authoring.Build;
using R;

namespace Authoring.Config;

/// <summary>The properties that a record, or a row of one of its lists, may have, by name.</summary>
internal sealed class Block
{
    private static readonly ConditionalWeakTable<ModVO, Block> Known = [];

    private Block(FactoryBase factory, ModVO mod, int start, int end)
    {
        for (var index = start; index < end; index++)
        {
            var property = mod.propertyList[index];
            var kind = (Enum_System.PropertyType)property.type;
            if (property.name is "" or "id" or "idCN" or "mod" && start == 0 || kind > Enum_System.PropertyType.Long)
                continue;
            Block? rows = null;
            if (kind is Enum_System.PropertyType.Array or Enum_System.PropertyType.Tree)
            {
                var last = factory.FindArrayEnd(mod, index, end);
                if (last < 0)
                    throw new FileFault($"lua/{GameFactories.Registration}PropertyRegister.lua", $"{factory.alias}: nothing closes the block '{property.name}'");
                rows = new(factory, mod, index + 1, last);
                index = last;
            }
            Fields[property.name] = new(property, kind, rows);
        }
    }

    public Dictionary<string, Field> Fields { get; } = [];

    /// <summary>The values of a record or row, and those in its lists and trees.</summary>
    public IEnumerable<(XAttribute Written, Field Field)> ValuesOf(XElement element)
    {
        foreach (var attribute in element.Attributes())
            if (Fields.TryGetValue(attribute.Name.LocalName, out var field))
                yield return (attribute, field);
        foreach (var child in element.Elements())
            if (Fields.TryGetValue(child.Name.LocalName, out var list) && list.Rows is { } rows)
                foreach (var value in child.Descendants().SelectMany(rows.ValuesOf))
                    yield return value;
    }

    public static Block Of(FactoryBase factory, ModVO mod) => Known.GetValue(mod, _ => new(factory, mod, 0, mod.propertyList.Count));
}

/// <summary>A property as authors write it.</summary>
/// <param name="Rows">What the rows of a list, or the nodes of a tree, may have.</param>
internal sealed record Field(ModPropertyVO Property, Enum_System.PropertyType Kind, Block? Rows)
{
    public bool IsTranslated => Kind is Enum_System.PropertyType.StringT or Enum_System.PropertyType.TextT;
}
