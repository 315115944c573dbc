using LoomC.DataStruct.Binary;

namespace Resource.AllBin;

/// <summary>One property: its name, its type and a value of that type.</summary>
public class CAPropertyTable : BinarySectionPropertyTable
{
    public CAPropertyTable()
    {
        sectionType = typeof(CAPropertyBinarySection);
        addLine("key", typeof(StringPoolOffset));
        addLine("type", typeof(byte));
        addDynamicTypeLine("value");
    }

    /// <summary>The class that a property type is stored as.</summary>
    public static Type TypeOf(byte type) => (Enum_System.PropertyType)type switch
    {
        Enum_System.PropertyType.Int or Enum_System.PropertyType.Factory => typeof(int),
        Enum_System.PropertyType.Double => typeof(double),
        Enum_System.PropertyType.SafeNumber or Enum_System.PropertyType.Long => typeof(long),
        Enum_System.PropertyType.Bool => typeof(bool),
        Enum_System.PropertyType.Array or Enum_System.PropertyType.Tree => typeof(ArrayInfoTable),
        > Enum_System.PropertyType.Long => throw new InvalidDataException($"BinaryStruct::发现不支持读取的类型{type}"),
        _ => typeof(StringPoolOffset),
    };

    public override Type? GetLineTypeRealTime(VO_BinarySectionPropertyLine line, BinarySection section) => TypeOf(section.GetValue<byte>("type"));
}
