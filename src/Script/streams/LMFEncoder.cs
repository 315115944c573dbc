using System.IO;
using System.Runtime.CompilerServices;
using as3.flash.utils;

namespace as3.loomMVC.dataStructs.lmf;

/// <summary>Turns script values into bytes and back: a tag, then the value in the stream's byte order.</summary>
public class LMFEncoder : AirObject
{
    private static LMFEncoder? instance;

    public static LMFEncoder getInstance() => instance ??= new();

    public virtual ByteArray encodeToBa(object? root, ByteArray? ba)
    {
        // Something that holds itself fails here instead of taking the program with it.
        RuntimeHelpers.EnsureSufficientExecutionStack();
        ba ??= new();
        switch (root)
        {
            case null:
                ba.writeByte(Tag.Null);
                break;
            case bool value:
                ba.writeByte(Tag.Boolean);
                ba.writeBoolean(value);
                break;
            case int value:
                ba.writeByte(Tag.Int);
                ba.writeInt(value);
                break;
            case uint value:
                ba.writeByte(Tag.Uint);
                ba.writeUnsignedInt(value);
                break;
            case double value:
                ba.writeByte(Tag.Double);
                ba.writeDouble(value);
                break;
            case float value:
                WriteFloats(ba, Tag.Float, value);
                break;
            case Vector2 value:
                WriteFloats(ba, Tag.Vector2, value.x, value.y);
                break;
            case Vector3 value:
                WriteFloats(ba, Tag.Vector3, value.x, value.y, value.z);
                break;
            case Quaternion value:
                WriteFloats(ba, Tag.Quaternion, value.x, value.y, value.z, value.w);
                break;
            case string value:
                ba.writeByte(Tag.Text);
                ba.writeUTF(value);
                break;
            case Array array:
                WriteCounted(ba, Tag.Array, () =>
                {
                    for (var i = 0; i < array.Length; i++)
                        encodeToBa(Defined(array[i]), ba);
                });
                break;
            case ByteArray bytes:
                ba.writeByte(Tag.Bytes);
                ba.writeInt(bytes.length);
                ba.writeBytes(bytes);
                break;
            case AS3DynamicObject dynamic:
                WriteCounted(ba, Tag.Object, () =>
                {
                    foreach (var key in dynamic.Keys)
                    {
                        ba.writeUTF((string)key);
                        encodeToBa(Defined(dynamic[key]), ba);
                    }
                });
                break;
            default:
                throw new Error("LMFEncoder::不支持的类型" + root.GetType().FullName);
        }
        return ba;
    }

    public virtual object? decodeFromBa(ByteArray ba)
    {
        RuntimeHelpers.EnsureSufficientExecutionStack();
        var tag = ba.readByte();
        switch (tag)
        {
            case Tag.Boolean:
                return ba.readBoolean();
            case Tag.Int:
                return ba.readInt();
            case Tag.Uint:
                return ba.readUnsignedInt();
            case Tag.Double:
                return ba.readDouble();
            case Tag.Text:
                return ba.readUTF();
            case Tag.Array:
                var array = new Array();
                for (var end = ba.readInt() + ba.position; ba.position < end;)
                    array.push([decodeFromBa(ba)]);
                return array;
            case Tag.Object:
                var made = FlashCore.createObject();
                for (var end = ba.readInt() + ba.position; ba.position < end;)
                {
                    var key = ba.readUTF();
                    made[key] = decodeFromBa(ba);
                }
                return made;
            case Tag.Null:
                return null;
            case Tag.Reserved:
                throw new Exception("TODO");
            case Tag.Bytes:
                var bytes = new ByteArray();
                if (ba.readInt() is > 0 and var count)
                    ba.readBytes(bytes, 0, (uint)count);
                return bytes;
            case Tag.Float:
                return ba.readFloat();
            case Tag.Vector2:
                return new Vector2(ba.readFloat(), ba.readFloat());
            case Tag.Vector3:
                return new Vector3(ba.readFloat(), ba.readFloat(), ba.readFloat());
            case Tag.Quaternion:
                return new Quaternion(ba.readFloat(), ba.readFloat(), ba.readFloat(), ba.readFloat());
            default:
                throw new Error("LMFEncoder::不支持的序列化类型：" + tag);
        }
    }

    /// <summary>The same from any source of bytes, whose numbers start with the least significant one.</summary>
    public virtual object? DecodeFromStream(BinaryReader reader)
    {
        RuntimeHelpers.EnsureSufficientExecutionStack();
        var tag = reader.ReadByte();
        switch (tag)
        {
            case Tag.Boolean:
                return reader.ReadByte() != 0;
            case Tag.Int:
                return reader.ReadInt32();
            case Tag.Uint:
                return reader.ReadUInt32();
            case Tag.Double:
                return reader.ReadDouble();
            case Tag.Text:
                return ReadText(reader);
            case Tag.Array:
                var array = new Array();
                for (var end = reader.ReadInt32() + reader.BaseStream.Position; reader.BaseStream.Position < end;)
                    array.push([DecodeFromStream(reader)]);
                return array;
            case Tag.Object:
                var made = FlashCore.createObject();
                for (var end = reader.ReadInt32() + reader.BaseStream.Position; reader.BaseStream.Position < end;)
                {
                    var key = ReadText(reader);
                    made[key] = DecodeFromStream(reader);
                }
                return made;
            case Tag.Null:
                return null;
            case Tag.Reserved:
                throw new Exception("TODO");
            case Tag.Bytes:
                return reader.ReadInt32() is > 0 and var count ? new ByteArray(reader.ReadBytes(count), Endian.BIG_ENDIAN) : new ByteArray();
            case Tag.Float:
                return reader.ReadSingle();
            case Tag.Vector2:
                return new Vector2(reader.ReadSingle(), reader.ReadSingle());
            case Tag.Vector3:
                return new Vector3(reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle());
            case Tag.Quaternion:
                return new Quaternion(reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle());
            default:
                throw new Error("LMFEncoder::不支持的序列化类型：" + tag);
        }
    }

    private static string ReadText(BinaryReader reader) => Encoding.UTF8.GetString(reader.ReadBytes(reader.ReadUInt16()));

    private static object? Defined(object? value) => value is Undefined ? null : value;

    private static void WriteFloats(ByteArray ba, int tag, params ReadOnlySpan<float> values)
    {
        ba.writeByte(tag);
        foreach (var value in values)
            ba.writeFloat(value);
    }

    // The number of bytes stands in front of what is only measured by writing it.
    private static void WriteCounted(ByteArray ba, int tag, Action write)
    {
        ba.writeByte(tag);
        var start = ba.position;
        ba.writeInt(0);
        write();
        var end = ba.position;
        ba.position = start;
        ba.writeInt(end - start - 4);
        ba.position = end;
    }

    private static class Tag
    {
        public const int Boolean = 1, Int = 2, Uint = 3, Double = 4, Text = 5, Array = 6, Object = 7, Null = 8, Reserved = 9, Bytes = 10;
        public const int Float = 101, Vector2 = 202, Vector3 = 203, Quaternion = 204;
    }
}
