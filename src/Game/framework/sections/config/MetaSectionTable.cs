using LoomC.DataStruct.Binary;

namespace Resource.AllBin;

/// <summary>Who made a config file and when.</summary>
public class MetaSectionTable : BinarySectionPropertyTable
{
    public MetaSectionTable()
    {
        addLine("author", typeof(string));
        addLine("date", typeof(long));
        addLine("etc", typeof(string));
    }
}
