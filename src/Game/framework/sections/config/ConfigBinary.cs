using LoomC.DataStruct.Binary;

namespace Resource.AllBin;

/// <summary>Finds the records of a binary config file without reading what is in them.</summary>
internal static class ConfigBinary
{
    /// <exception cref="InvalidDataException">The file is damaged; the message says where.</exception>
    public static void Index(string name, byte[] file, FactoryData data)
    {
        var context = TarnBinarySectionContext.CreateContext(new SingleBinTable(), false);
        try
        {
            Index(context, file, data);
        }
        catch (Exception failure) when (failure is not (InvalidDataException or OutOfMemoryException))
        {
            throw new InvalidDataException($"{name}.bin is damaged at byte {context.reader!.BaseStream.Position}: {failure.Message}", failure);
        }
    }

    private static void Index(BinarySectionContext context, byte[] file, FactoryData data)
    {
        var root = context.ReadData(new MemoryStream(file, writable: false), null, lazyExpend: true);
        data.binaryRoot = root;
        data.binaryDataDic = [];
        var records = Records(context, root.GetChild("dataSection")!);
        var reader = context.reader!;
        reader.BaseStream.Position = root.GetChild("menuSection")!.globalPositionOffset;
        var count = reader.ReadInt32();
        for (var index = 0; index < count; index++)
        {
            reader.ReadInt32();
            var id = reader.ReadInt32();
            var idCN = context.GetStringFromPool(reader, reader.ReadInt32());
            reader.ReadInt32();
            data.binaryDataDic[id] = records[index];
            data.idCN2IdDic[idCN] = id;
            data.dataDic[id] = null;
        }
    }

    private static List<TarnBinarySection> Records(BinarySectionContext context, BinarySection dataSection)
    {
        var reader = context.reader!;
        reader.BaseStream.Position = dataSection.globalPositionOffset;
        var table = context.GetTableByType(typeof(PropertyMapTable))!;
        var count = reader.ReadInt32();
        var records = new List<TarnBinarySection>();
        for (; count > 0; count--)
        {
            var size = reader.ReadInt32();
            // A negative size would cause an endless loop.
            ArgumentOutOfRangeException.ThrowIfNegative(size);
            records.Add(new TarnBinarySection(table, context) { parent = dataSection, size = size, globalPositionOffset = reader.BaseStream.Position });
            reader.BaseStream.Position += size;
        }
        return records;
    }
}
