using LoomC.DataStruct.Binary;

namespace Resource.AllBin;

/// <summary>Where one record is.</summary>
public class CAIndexTable : BinarySectionPropertyTable
{
    public CAIndexTable()
    {
        sectionType = typeof(CAIndexBinarySection);
        addLine("id", typeof(int));
        addLine("idCN", typeof(StringPoolOffset));
        addLine("index", typeof(int));
    }
}
