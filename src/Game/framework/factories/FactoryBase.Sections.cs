using System.Collections;
using LoomC.DataStruct.Binary;
using Resource.AllBin;

namespace R;

public partial class FactoryBase
{
    /// <summary>Reads a record from the sections of its properties, by name. A record's own section is read faster as a whole.</summary>
    public CABase Deserialize(Dictionary<string, BinarySection> sections, ModVO mod)
    {
        var ca = (CABase)New(mod.caType);
        var properties = mod.propertyList;
        for (var index = 0; index < properties.Count; index++)
        {
            var property = properties[index];
            if (property.name != "")
                ca.SetValue(property.name, DeserializeValue(property, sections, mod, ref index, properties.Count, "ca"));
        }
        ca.modVO = mod;
        ca.factory = this;
        return ca;
    }

    /// <summary>The value of one property from its section; moves past the block of an array or tree. Texts are not translated.</summary>
    public object? DeserializeValue(ModPropertyVO property, Dictionary<string, BinarySection> sections, ModVO mod, ref int index, int endIndex, string targetType)
    {
        var values = new Dictionary<string, object?>();
        if (sections.TryGetValue(property.name, out var section))
            values.Add(property.name, section.Value);
        return TarnBinarySection.DeserializeValueShortCut(this, property, mod, ref index, endIndex, values);
    }

    /// <summary>Fills a list from an array's section: with objects of the row class, or with maps when there is none.</summary>
    public void DeserializeArray(BinarySection section, IList list, ModVO mod, int start, int end, string targetType) =>
        ((TarnBinarySection)section).DeserializeArrayShortCut(this, list, mod, start, end);

    public void DeserializeArrayTypeless(BinarySection section, List<Dictionary<string, object?>> list, ModVO mod, int start, int end, string targetType) =>
        DeserializeArray(section, list, mod, start, end, targetType);

    public TreeNodeBase? DeserializeTree(BinarySection section, Type nodeType, ModVO mod, int start, int end, string targetType) =>
        ((TarnBinarySection)section).DeserializeBuffTreeShortCut(nodeType);
}
