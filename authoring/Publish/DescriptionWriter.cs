using System.IO.Compression;
using System.Text;
using as3;
using as3.flash.utils;
using as3.loomMVC.dataStructs.lmf;
using QV.Core.Utils;

namespace Authoring.Publish;

/// <summary>Describes the packs of a version and all files in them, as the updater reads it.</summary>
public static class DescriptionWriter
{
    private const byte Format = 3;

    public static byte[] Write(string folder, IReadOnlyCollection<string> packs, string version)
    {
        using var packed = new MemoryStream();
        using (var zlib = new ZLibStream(packed, CompressionLevel.Optimal, leaveOpen: true))
        using (var writer = new BinaryWriter(zlib))
        {
            writer.Write((byte)0);
            writer.Write(Format);
            writer.Write(1);
            var header = FlashCore.createObject("patchVersion", version, "baseVersion", version, "date", DateTime.UtcNow.ToString("yyyy-MM-dd"));
            writer.Write(LMFEncoder.getInstance().encodeToBa(header, new ByteArray { endian = Endian.LITTLE_ENDIAN }).ToArray());
            writer.Write(packs.Count);
            foreach (var pack in packs)
                WriteFile(writer, folder, pack);
            writer.Write(packs.Count);
            foreach (var pack in packs)
                WriteContents(writer, folder, pack);
        }
        var bytes = packed.ToArray();
        // Keeps proxies from recognising an archive and unpacking it.
        bytes[0] = (byte)~bytes[0];
        return bytes;
    }

    private static void WriteFile(BinaryWriter writer, string folder, string pack)
    {
        // No prefix shared with the previous path, and no numbered extension.
        writer.Write([0, 0]);
        WriteName(writer, pack);
        var fingerprint = UtilsIo.GenerateCRCByFile(Path.Combine(folder, pack), out var size);
        writer.Write(checked((int)size));
        writer.Write(fingerprint);
    }

    // A pack begins with the list of its files.
    private static void WriteContents(BinaryWriter writer, string folder, string pack)
    {
        WriteName(writer, pack);
        writer.Write([0, 0, 0, 0, 0]);
        using var reader = new BinaryReader(File.OpenRead(Path.Combine(folder, pack)));
        var length = (int)UtilsJab.LoadHeader(reader)!.DataSectionGOffset;
        reader.BaseStream.Position = 0;
        writer.Write(reader.ReadBytes(length));
    }

    private static void WriteName(BinaryWriter writer, string name)
    {
        var bytes = Encoding.UTF8.GetBytes(name);
        writer.Write(checked((ushort)bytes.Length));
        writer.Write(bytes);
    }
}
