using LoomC.DataStruct.Binary;

namespace Resource.AllBin;

/// <summary>Finds records by id and name without reading them.</summary>
public class MenuSectionTable : BinarySectionPropertyTable
{
    public MenuSectionTable()
    {
        var count = addLine("numCAs", typeof(int));
        addLine("caIndexes", typeof(CAIndexTable), count, true);
    }
}
