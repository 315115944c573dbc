using LoomC.DataStruct.Binary;

namespace Resource.AllBin;

/// <summary>One property line; its value is read by the type byte before it.</summary>
public class CAPropertyBinarySection(BinarySectionPropertyTable propertyTable, BinarySectionContext? context) : TarnBinarySection(propertyTable, context)
{
    public override Dictionary<string, object?> ReadData()
    {
        var reader = context.reader!;
        reader.BaseStream.Position = globalPositionOffset;
        data = new(3)
        {
            ["key"] = context.GetStringFromPool(reader, reader.ReadInt32()),
            ["type"] = reader.ReadByte(),
        };
        data["value"] = ReadSingleProperty(table["value"]);
        return data;
    }
}
