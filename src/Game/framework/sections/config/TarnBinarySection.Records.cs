using System.Collections;
using LoomC.DataStruct.Binary;

namespace Resource.AllBin;

public partial class TarnBinarySection
{
    /// <summary>A pool of dictionaries for the values of the record that is being read.</summary>
    private static readonly Stack<Dictionary<string, object?>> ValuesPool = [];

    private static readonly ArrayInfoTable SharedArrayInfoTable = new();

    /// <summary>Deserialises the record of this section.</summary>
    /// <exception cref="InvalidDataException">The file is damaged; the message says where.</exception>
    /// <exception cref="KeyNotFoundException">The factory has no such kind of record.</exception>
    public CABase DeserializeCAShortCut(FactoryBase factory)
    {
        try
        {
            return ReadRecord(factory);
        }
        catch (Exception failure) when (failure is not (InvalidDataException or KeyNotFoundException or OutOfMemoryException))
        {
            throw new InvalidDataException($"{factory.alias}.bin is damaged at byte {context.reader!.BaseStream.Position}: {failure.Message}", failure);
        }
    }

    private CABase ReadRecord(FactoryBase factory)
    {
        var reader = context.reader!;
        reader.BaseStream.Position = globalPositionOffset;
        var count = reader.ReadInt32();
        // The three lines of the identity come first, each with a value of four bytes.
        var id = Identity(reader);
        var idCN = context.GetStringFromPool(reader, Identity(reader));
        var modName = context.GetStringFromPool(reader, Identity(reader));
        var mod = factory.GetMod(modName) ?? throw new KeyNotFoundException($"{factory.alias}.bin {id}: there is no kind '{modName}'.");
        var ca = (CABase)FactoryBase.New(mod.caType);
        var values = Borrow();
        ReadLines(reader, count - 3, values);
        ca.id = id;
        ca.idCN = idCN;
        SetValues(ca, factory, mod, values);
        ca.mod = modName;
        ca.modVO = mod;
        ca.factory = factory;
        GiveBack(values);
        return ca;
    }

    // The first three properties are the identity.
    private static void SetValues(CABase ca, FactoryBase factory, ModVO mod, Dictionary<string, object?> values)
    {
        var properties = mod.propertyList;
        var index = 3;
        try
        {
            for (; index < properties.Count; index++)
            {
                var property = properties[index];
                if (property.name != "")
                    ca.SetValue(property.name, DeserializeValueShortCut(factory, property, mod, ref index, properties.Count, values));
            }
        }
        catch (Exception failure) when (failure is InvalidCastException or FormatException or ArgumentException)
        {
            throw new FormatException($"{factory.alias}.bin {ca.DebugName()} {properties[index].name}: {failure.Message}", failure);
        }
    }

    /// <summary>One property's value by its type byte; arrays and trees stay sections until they are needed.</summary>
    public object ReadCAPropertyShortcut(BinaryReader reader, byte bType)
    {
        switch ((Enum_System.PropertyType)bType)
        {
            case Enum_System.PropertyType.Int or Enum_System.PropertyType.Factory:
                return reader.ReadInt32();
            case Enum_System.PropertyType.Double:
                return reader.ReadDouble();
            case Enum_System.PropertyType.SafeNumber or Enum_System.PropertyType.Long:
                return reader.ReadInt64();
            case Enum_System.PropertyType.Bool:
                return reader.ReadBoolean();
            case Enum_System.PropertyType.Array or Enum_System.PropertyType.Tree:
                return ReadChild(new TarnBinarySection(SharedArrayInfoTable, context));
            case > Enum_System.PropertyType.Long:
                throw new InvalidDataException($"BinaryStruct::发现不支持读取的类型{bType}");
            default:
                return context.GetStringFromPool(reader, reader.ReadInt32());
        }
    }

    /// <summary>The value of one schema property from what was read; moves past the block of an array or tree.</summary>
    public static object? DeserializeValueShortCut(FactoryBase factory, ModPropertyVO property, ModVO mod, ref int index, int endIndex, Dictionary<string, object?> values)
    {
        var isThere = values.TryGetValue(property.name, out var value);
        switch ((Enum_System.PropertyType)property.type)
        {
            case Enum_System.PropertyType.Int:
                return isThere ? (int)value! : FactoryBase.GetDefaultValue(property);
            case Enum_System.PropertyType.Double:
                return isThere ? (double)value! : FactoryBase.GetDefaultValue(property);
            case Enum_System.PropertyType.SafeNumber or Enum_System.PropertyType.Long:
                return isThere ? (long)value! : FactoryBase.GetDefaultValue(property);
            case Enum_System.PropertyType.Bool:
                return isThere ? (bool)value! : FactoryBase.GetDefaultValue(property);
            case Enum_System.PropertyType.Factory:
                return isThere ? new FactoryOrder { id = (int)value! } : new FactoryOrder();
            case Enum_System.PropertyType.Array:
                var start = index;
                index = factory.FindArrayEnd(mod, start, endIndex);
                var list = (IList)FactoryBase.New(property.arg0 as Type ?? typeof(List<Dictionary<string, object?>>));
                if (isThere)
                    ((TarnBinarySection)value!).DeserializeArrayShortCut(factory, list, mod, start, index);
                return list;
            case Enum_System.PropertyType.Tree:
                var first = index;
                index = factory.FindArrayEnd(mod, first, endIndex);
                return isThere ? ((TarnBinarySection)value!).DeserializeBuffTreeShortCut((Type)property.arg0!) : null;
            case > Enum_System.PropertyType.Long:
                return FactoryBase.GetDefaultValue(property);
            default:
                return isThere ? (string)value! : FactoryBase.GetDefaultValue(property);
        }
    }

    /// <summary>Fills a list with the rows of this array section: objects of the row class, or maps without one.</summary>
    public void DeserializeArrayShortCut(FactoryBase factory, IList list, ModVO mod, int start, int end)
    {
        var reader = context.reader!;
        reader.BaseStream.Position = globalPositionOffset + 1;
        var rowType = mod.propertyList[start].arg1 as Type;
        var values = Borrow();
        for (var count = reader.ReadInt32(); count > 0; count--)
        {
            var size = reader.ReadInt32();
            // A negative size would cause an endless loop.
            if (size < 0)
                throw new InvalidDataException($"A row has {size} bytes.");
            var itemEnd = reader.BaseStream.Position + size;
            ReadLines(reader, reader.ReadInt32(), values);
            var row = rowType is null ? new Dictionary<string, object?>(end - start) : FactoryBase.New(rowType);
            for (var index = start + 1; index < end; index++)
            {
                var property = mod.propertyList[index];
                if (property.name != "")
                    factory.setValueToVO(row, property.name, DeserializeValueShortCut(factory, property, mod, ref index, end, values));
            }
            values.Clear();
            list.Add(row);
            // Inner arrays have moved the reader.
            reader.BaseStream.Position = itemEnd;
        }
        GiveBack(values);
    }

    /// <summary>Builds the tree of this section; an item without lines closes the node that is open.</summary>
    public TreeNodeBase? DeserializeBuffTreeShortCut(Type nodeType)
    {
        var reader = context.reader!;
        reader.BaseStream.Position = globalPositionOffset + 1;
        TreeNodeBase? root = null;
        TreeNodeBase? current = null;
        for (var count = reader.ReadInt32(); count > 0; count--)
        {
            reader.ReadInt32();
            var lines = reader.ReadInt32();
            if (lines == 0)
            {
                current = current is null ? throw new InvalidDataException("a tree closes more nodes than it opens") : current.parent;
                continue;
            }
            var node = (TreeNodeBase)FactoryBase.New(nodeType);
            for (; lines > 0; lines--)
            {
                reader.ReadInt32();
                var key = context.GetStringFromPool(reader, reader.ReadInt32());
                var value = ReadCAPropertyShortcut(reader, reader.ReadByte());
                // Whatever else a line is called, it names the node's buff.
                Dynamic.SetValue(node, key == "targetType" ? key : "buffId", value is int id ? new FactoryOrder { id = id } : value);
            }
            root ??= node;
            current?.childList.Add(node);
            node.parent = current;
            current = node;
        }
        return root;
    }

    private void ReadLines(BinaryReader reader, int count, Dictionary<string, object?> into)
    {
        for (; count > 0; count--)
        {
            reader.ReadInt32();
            var key = context.GetStringFromPool(reader, reader.ReadInt32());
            into[key] = ReadCAPropertyShortcut(reader, reader.ReadByte());
        }
    }

    private static int Identity(BinaryReader reader)
    {
        reader.BaseStream.Position += 9;
        return reader.ReadInt32();
    }

    private static Dictionary<string, object?> Borrow() => ValuesPool.TryPop(out var spare) ? spare : new(64);

    private static void GiveBack(Dictionary<string, object?> values)
    {
        values.Clear();
        ValuesPool.Push(values);
    }
}
