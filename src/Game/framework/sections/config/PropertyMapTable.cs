using LoomC.DataStruct.Binary;

namespace Resource.AllBin;

/// <summary>One record, or one row of an array.</summary>
public class PropertyMapTable : BinarySectionPropertyTable
{
    public PropertyMapTable()
    {
        var count = addLine("numProperties", typeof(int));
        addLine("propertyLines", typeof(CAPropertyTable), count, true);
    }
}
