using System.IO;
using System.Runtime.CompilerServices;
using as3.flash.utils;

namespace as3.loomMVC.dataStructs.lmf;

/// <summary>Serialises script values: a tag, then the value in the stream's byte order.</summary>
public partial class LMFEncoder : AirObject
{
    private static LMFEncoder? _instance;

    public static LMFEncoder getInstance() => _instance ??= new();

    public virtual ByteArray encodeToBa(object? root, ByteArray? output)
    {
        // A value that contains itself throws here instead of ending the process with a stack overflow.
        RuntimeHelpers.EnsureSufficientExecutionStack();
        output ??= new();
        switch (root)
        {
            case null:
                output.writeByte(Tag.Null);
                break;
            case bool value:
                output.writeByte(Tag.Boolean);
                output.writeBoolean(value);
                break;
            case int value:
                output.writeByte(Tag.Int);
                output.writeInt(value);
                break;
            case uint value:
                output.writeByte(Tag.Uint);
                output.writeUnsignedInt(value);
                break;
            case double value:
                output.writeByte(Tag.Double);
                output.writeDouble(value);
                break;
            case float value:
                WriteFloats(output, Tag.Float, value);
                break;
            case Vector2 value:
                WriteFloats(output, Tag.Vector2, value.x, value.y);
                break;
            case Vector3 value:
                WriteFloats(output, Tag.Vector3, value.x, value.y, value.z);
                break;
            case Quaternion value:
                WriteFloats(output, Tag.Quaternion, value.x, value.y, value.z, value.w);
                break;
            case string value:
                output.writeByte(Tag.Text);
                output.writeUTF(value);
                break;
            case Array array:
                WriteCounted(output, Tag.Array, () =>
                {
                    for (var i = 0; i < array.Length; i++)
                        encodeToBa(Defined(array[i]), output);
                });
                break;
            case ByteArray bytes:
                output.writeByte(Tag.Bytes);
                output.writeInt(bytes.length);
                output.writeBytes(bytes);
                break;
            case AS3DynamicObject dynamic:
                WriteCounted(output, Tag.Object, () =>
                {
                    foreach (var key in dynamic.Keys)
                    {
                        output.writeUTF((string)key);
                        encodeToBa(Defined(dynamic[key]), output);
                    }
                });
                break;
            default:
                throw new Error("LMFEncoder::不支持的类型" + root.GetType().FullName);
        }
        return output;
    }

    public virtual object? decodeFromBa(ByteArray input) => Decode(new FromBytes(this, input));

    /// <summary>The same from any stream, with little-endian numbers.</summary>
    public virtual object? DecodeFromStream(BinaryReader reader) => Decode(new FromStream(this, reader));

    private static object? Decode<T>(T source) where T : struct, ISource
    {
        RuntimeHelpers.EnsureSufficientExecutionStack();
        var tag = source.Byte();
        switch (tag)
        {
            case Tag.Boolean:
                return source.Byte() != 0;
            case Tag.Int:
                return source.Int();
            case Tag.Uint:
                return unchecked((uint)source.Int());
            case Tag.Double:
                return source.Double();
            case Tag.Text:
                return source.Text();
            case Tag.Array:
                var array = new Array();
                for (var end = source.Int() + source.Position; source.Position < end;)
                    array.push([source.Value()]);
                return array;
            case Tag.Object:
                var made = FlashCore.createObject();
                for (var end = source.Int() + source.Position; source.Position < end;)
                {
                    var key = source.Text();
                    made[key] = source.Value();
                }
                return made;
            case Tag.Null:
                return null;
            case Tag.Reserved:
                throw new Exception(Error.Unsupported);
            case Tag.Bytes:
                return source.Int() is > 0 and var count ? source.Bytes(count) : new ByteArray();
            case Tag.Float:
                return source.Float();
            case Tag.Vector2:
                return new Vector2(source.Float(), source.Float());
            case Tag.Vector3:
                return new Vector3(source.Float(), source.Float(), source.Float());
            case Tag.Quaternion:
                return new Quaternion(source.Float(), source.Float(), source.Float(), source.Float());
            default:
                throw new Error("LMFEncoder::不支持的序列化类型：" + tag);
        }
    }

    private static object? Defined(object? value) => value is Undefined ? null : value;

    private static void WriteFloats(ByteArray output, int tag, params ReadOnlySpan<float> values)
    {
        output.writeByte(tag);
        foreach (var value in values)
            output.writeFloat(value);
    }

    // The length comes first, but is known only once the value is written.
    private static void WriteCounted(ByteArray output, int tag, Action write)
    {
        output.writeByte(tag);
        var start = output.position;
        output.writeInt(0);
        write();
        var end = output.position;
        output.position = start;
        output.writeInt(end - start - 4);
        output.position = end;
    }

    private static class Tag
    {
        public const int Boolean = 1, Int = 2, Uint = 3, Double = 4, Text = 5, Array = 6, Object = 7, Null = 8, Reserved = 9, Bytes = 10;
        public const int Float = 101, Vector2 = 202, Vector3 = 203, Quaternion = 204;
    }
}
