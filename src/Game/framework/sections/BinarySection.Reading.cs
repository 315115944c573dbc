namespace LoomC.DataStruct.Binary;

public partial class BinarySection
{
    /// <summary>Reads the whole body; the reader ends up after the last value.</summary>
    public virtual Dictionary<string, object?> ReadData()
    {
        data = new(table.Count);
        dicCache = null;
        context.reader!.BaseStream.Position = globalPositionOffset;
        foreach (var line in table)
            data[line.key] = ReadLine(line);
        return data;
    }

    public virtual object? ReadLine(VO_BinarySectionPropertyLine line)
    {
        if (!line.IsList)
            return ReadSingleProperty(line);
        var count = line.isRelativeLength ? GetValue<int>(line.length) : line.length;
        var list = new List<object?>();
        for (; count > 0; count--)
            list.Add(ReadSingleProperty(line));
        return list;
    }

    public virtual object? ReadSingleProperty(VO_BinarySectionPropertyLine line)
    {
        var type = LineType(line);
        if (type is null)
            return null;
        if (type.IsAssignableTo(typeof(BinarySectionPropertyTable)))
            return ReadChild(MakeChild(type));
        return ReadPlain(type);
    }

    /// <summary>Places a child, and reads it now or on first access.</summary>
    protected BinarySection ReadChild(BinarySection child)
    {
        var reader = context.reader!;
        child.parent = this;
        child.size = reader.ReadInt32();
        child.globalPositionOffset = reader.BaseStream.Position;
        if (context.lazyExpend && !debuging)
            reader.BaseStream.Position += child.size;
        else
            child.ReadData();
        return child;
    }

    private object ReadPlain(Type type)
    {
        var reader = context.reader!;
        if (type == typeof(StringPoolOffset))
            return context.GetStringFromPool(reader, reader.ReadInt32());
        return Type.GetTypeCode(type) switch
        {
            TypeCode.Int32 => reader.ReadInt32(),
            TypeCode.Double => reader.ReadDouble(),
            TypeCode.String => BinarySectionContext.ReadText(reader),
            TypeCode.Boolean => reader.ReadBoolean(),
            TypeCode.Byte => reader.ReadByte(),
            TypeCode.Int64 => reader.ReadInt64(),
            TypeCode.Int16 => reader.ReadInt16(),
            TypeCode.UInt32 => reader.ReadUInt32(),
            TypeCode.SByte => reader.ReadSByte(),
            TypeCode.Single => reader.ReadSingle(),
            TypeCode.UInt64 => reader.ReadUInt64(),
            TypeCode.UInt16 => reader.ReadUInt16(),
            _ => throw new InvalidDataException($"BinaryStruct::发现不支持读取的类型{type.Name}"),
        };
    }
}
