using System.IO;
using as3.flash.utils;

namespace as3.loomMVC.dataStructs.lmf;

/// <summary>The two sources for decoding. Neither allocates more memory than its data can fill.</summary>
public partial class LMFEncoder
{
    private interface ISource
    {
        long Position { get; }
        int Byte();
        int Int();
        float Float();
        double Double();
        string Text();
        ByteArray Bytes(int count);

        /// <summary>Decodes a nested value.</summary>
        object? Value();
    }

    private readonly struct FromBytes(LMFEncoder encoder, ByteArray bytes) : ISource
    {
        public long Position => bytes.position;
        public int Byte() => bytes.readByte();
        public int Int() => bytes.readInt();
        public float Float() => bytes.readFloat();
        public double Double() => bytes.readDouble();
        public string Text() => bytes.readUTF();

        public ByteArray Bytes(int count)
        {
            var part = new ByteArray();
            bytes.readBytes(part, 0, (uint)count);
            return part;
        }

        public object? Value() => encoder.decodeFromBa(bytes);
    }

    // If the data ends early, texts and byte arrays are truncated.
    private readonly struct FromStream(LMFEncoder encoder, BinaryReader reader) : ISource
    {
        private const int Portion = 65536;

        public long Position => reader.BaseStream.Position;
        public int Byte() => reader.ReadByte();
        public int Int() => reader.ReadInt32();
        public float Float() => reader.ReadSingle();
        public double Double() => reader.ReadDouble();
        public string Text() => Encoding.UTF8.GetString(reader.ReadBytes(reader.ReadUInt16()));

        public ByteArray Bytes(int count)
        {
            var part = new ByteArray();
            while (count > 0 && reader.ReadBytes(System.Math.Min(count, Portion)) is { Length: > 0 } bytes)
            {
                part.writeBytes(bytes);
                count -= bytes.Length;
            }
            return part;
        }

        public object? Value() => encoder.DecodeFromStream(reader);
    }
}
