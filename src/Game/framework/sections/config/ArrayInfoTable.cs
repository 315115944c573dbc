using LoomC.DataStruct.Binary;

namespace Resource.AllBin;

/// <summary>The rows of an array, or the nodes of a tree.</summary>
public class ArrayInfoTable : BinarySectionPropertyTable
{
    public ArrayInfoTable()
    {
        addLine("itemType", typeof(byte));
        var count = addLine("numItems", typeof(int));
        addDynamicTypeLine("items", count, true);
    }

    public override Type? GetLineTypeRealTime(VO_BinarySectionPropertyLine line, BinarySection section) => typeof(PropertyMapTable);
}
