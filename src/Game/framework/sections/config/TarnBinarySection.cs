using LoomC.DataStruct.Binary;

namespace Resource.AllBin;

/// <summary>A section of a binary config file; a record's section is deserialised directly into the record.</summary>
public partial class TarnBinarySection(BinarySectionPropertyTable propertyTable, BinarySectionContext? context) : BinarySection(propertyTable, context)
{
    protected override BinarySection MakeChild(Type type)
    {
        var childTable = context.tableDic[type]!;
        if (childTable.sectionType is null)
            return new TarnBinarySection(childTable, context);
        if (childTable.sectionType == typeof(CAPropertyBinarySection))
            return new CAPropertyBinarySection(childTable, context);
        if (childTable.sectionType == typeof(CAIndexBinarySection))
            return new CAIndexBinarySection(childTable, context);
        throw new InvalidDataException($"tarn项目不支持的BinarySection数据类型{childTable.sectionType}");
    }
}
