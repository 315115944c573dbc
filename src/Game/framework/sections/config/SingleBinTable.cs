using LoomC.DataStruct.Binary;

namespace Resource.AllBin;

/// <summary>A config file: who made it, where each record is, and the records.</summary>
public class SingleBinTable : BinarySectionPropertyTable
{
    public SingleBinTable()
    {
        addLine("metaSection", typeof(MetaSectionTable));
        addLine("menuSection", typeof(MenuSectionTable));
        addLine("dataSection", typeof(DataSectionTable));
    }
}
