using LoomC.DataStruct.Binary;

namespace Resource.AllBin;

/// <summary>All records of a config file.</summary>
public class DataSectionTable : BinarySectionPropertyTable
{
    public DataSectionTable()
    {
        var count = addLine("numCAs", typeof(int));
        addLine("caData", typeof(PropertyMapTable), count, true);
    }
}
