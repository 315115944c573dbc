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

/// <summary>All records of a config file.</summary>
public class DataSectionTable : BinarySectionPropertyTable
{
    public DataSectionTable()
    {
        var count = addLine("numCAs", typeof(int));
        addLine("caData", typeof(PropertyMapTable), count, true);
    }
}

/// <summary>Finds records by id and name without reading them.</summary>
public class MenuSectionTable : BinarySectionPropertyTable
{
    public MenuSectionTable()
    {
        var count = addLine("numCAs", typeof(int));
        addLine("caIndexes", typeof(CAIndexTable), count, true);
    }
}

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

/// <summary>One record, or one row of an array.</summary>
public class PropertyMapTable : BinarySectionPropertyTable
{
    public PropertyMapTable()
    {
        var count = addLine("numProperties", typeof(int));
        addLine("propertyLines", typeof(CAPropertyTable), count, true);
    }
}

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
