namespace LoomC.DataStruct.Binary;

public partial class BinarySection
{
    /// <summary>Writes the body, prefixed with its length.</summary>
    public void WriteData(BinaryWriter writer)
    {
        if (data is null)
            ReadData();
        writer.Write(0);
        var start = writer.BaseStream.Position;
        foreach (var line in table)
            WriteLine(line, writer);
        var end = writer.BaseStream.Position;
        size = (int)(end - start);
        writer.BaseStream.Position = start - sizeof(int);
        writer.Write(size);
        writer.BaseStream.Position = end;
    }

    public void WriteLine(VO_BinarySectionPropertyLine line, BinaryWriter writer)
    {
        if (!line.IsList)
        {
            WriteSingleProperty(line, writer, data![line.key]);
            return;
        }
        var count = line.isRelativeLength ? GetValue<int>(line.length) : line.length;
        if (count < 1)
            return;
        var list = (System.Collections.IList)data![line.key]!;
        for (var index = 0; index < count; index++)
            WriteSingleProperty(line, writer, list[index]);
    }

    public void WriteSingleProperty(VO_BinarySectionPropertyLine line, BinaryWriter writer, object? value)
    {
        var type = LineType(line);
        if (type is null)
            return;
        if (type.IsAssignableTo(typeof(BinarySectionPropertyTable)))
        {
            ((BinarySection)value!).WriteData(writer);
            return;
        }
        if (type == typeof(StringPoolOffset))
        {
            writer.Write(context.AddStringToPool((string)value!));
            return;
        }
        switch (Type.GetTypeCode(type))
        {
            case TypeCode.Int32: writer.Write((int)value!); break;
            case TypeCode.Double: writer.Write((double)value!); break;
            case TypeCode.String: writer.Write((string)value!); break;
            case TypeCode.Boolean: writer.Write((bool)value!); break;
            case TypeCode.Byte: writer.Write((byte)value!); break;
            case TypeCode.Int64: writer.Write((long)value!); break;
            case TypeCode.Int16: writer.Write((short)value!); break;
            case TypeCode.UInt32: writer.Write((uint)value!); break;
            case TypeCode.SByte: writer.Write((sbyte)value!); break;
            case TypeCode.Single: writer.Write((float)value!); break;
            case TypeCode.UInt64: writer.Write((ulong)value!); break;
            case TypeCode.UInt16: writer.Write((ushort)value!); break;
            default: throw new InvalidDataException($"BinaryStruct::发现不支持读取的类型{type.Name}");
        }
    }
}
