using LoomC.DataStruct.Binary;

namespace Resource.AllBin;

/// <summary>Finds the records of a binary config file without reading what is in them.</summary>
internal static class ConfigBinary
{
    public static void Index(byte[] file, FactoryData data)
    {
        var context = TarnBinarySectionContext.CreateContext(new SingleBinTable(), false);
        var root = context.ReadData(new MemoryStream(file, writable: false), null, lazyExpend: true);
        data.binaryRoot = root;
        data.binaryDataDic ??= [];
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
        var records = new List<TarnBinarySection>(count);
        for (; count > 0; count--)
        {
            var size = reader.ReadInt32();
            records.Add(new TarnBinarySection(table, context) { parent = dataSection, size = size, globalPositionOffset = reader.BaseStream.Position });
            reader.BaseStream.Position += size;
        }
        return records;
    }
}
