using LoomC.DataStruct.Binary;

namespace Resource.AllBin;

/// <summary>One menu entry, read into fields.</summary>
public class CAIndexBinarySection(BinarySectionPropertyTable propertyTable, BinarySectionContext? context) : TarnBinarySection(propertyTable, context)
{
    public int id;
    public int idCN_spIndex;
    public int index;

    public override Dictionary<string, object?> ReadData()
    {
        var reader = context.reader!;
        reader.BaseStream.Position = globalPositionOffset;
        id = reader.ReadInt32();
        idCN_spIndex = reader.ReadInt32();
        index = reader.ReadInt32();
        return data ??= [];
    }
}
