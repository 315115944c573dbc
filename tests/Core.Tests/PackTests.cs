using System.IO.Compression;
using System.Text;
using Authoring.Publish;
using QV.Core.IO.Protocol.Data;
using QV.Core.Utils;

namespace QV.Core.Tests;

public class PackTests : CoreTest
{
    private static readonly Dictionary<string, string> Files = new()
    {
        ["a/b/c.asset"] = "first",
        ["a/b/d.asset"] = new string('x', 5000),
        ["a/b/d.asset.manifest"] = "",
        ["灯/e.prefab.asset"] = "lamp",
        ["f.txt"] = "text",
    };

    private string Pack()
    {
        foreach (var (path, text) in Files)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Place("in/" + path))!);
            File.WriteAllText(Place("in/" + path), text);
        }
        PackWriter.Write(Place("in"), Files.Keys, Place("p.jab"));
        return Place("p.jab");
    }

    /// <summary>A pack of any version with one entry, written by hand.</summary>
    private string Single(string path, byte suffix = 0, int size = 3, uint crc = 0, byte version = 4, bool compress = false, string prefix = "")
    {
        using var packed = new MemoryStream();
        using (var deflater = compress ? new ZLibStream(packed, CompressionLevel.Optimal, true) : null)
            (deflater ?? (Stream)packed).Write("abc"u8);
        using var writer = new BinaryWriter(File.Create(Place("one.jab")));
        writer.Write(version);
        if (version >= 2)
            writer.Write(compress);
        var start = (int)writer.BaseStream.Position;
        writer.Write(0);
        writer.Write(1);
        if (version >= 3)
            WriteText(writer, prefix);
        writer.Write((byte)0);
        writer.Write(suffix);
        WriteText(writer, path);
        writer.Write(0);
        writer.Write(compress ? (int)packed.Length : size);
        if (compress)
            writer.Write(size);
        writer.Write(0.0);
        if (crc != 0)
            writer.Write(crc);
        var data = (int)writer.BaseStream.Position;
        writer.Write(packed.ToArray());
        writer.Seek(start, SeekOrigin.Begin);
        writer.Write(data);
        return Place("one.jab");
    }

    private static void WriteText(BinaryWriter writer, string text)
    {
        writer.Write((ushort)Encoding.UTF8.GetByteCount(text));
        writer.Write(Encoding.UTF8.GetBytes(text));
    }

    [Fact]
    public void A_pack_restores_its_files()
    {
        Assert.True(UtilsJab.Decode(Pack(), Place("out"), 100));
        foreach (var (path, text) in Files)
            Assert.Equal(text, File.ReadAllText(Place($"out/{path}")));
        Assert.Empty(Lines);
    }

    [Theory]
    [InlineData(1, false, "")]
    [InlineData(2, true, "")]
    [InlineData(3, false, "res")]
    [InlineData(4, true, "res/")]
    public void Packs_of_all_versions_are_read(byte version, bool compress, string prefix)
    {
        Assert.True(UtilsJab.Decode(Single("a.txt", version: version, compress: compress, prefix: prefix), Place("out"), 100));
        Assert.Equal("abc", File.ReadAllText(Place($"out/{(prefix == "" ? "" : "res/")}a.txt")));
        Assert.Empty(Lines);
    }

    [Theory]
    [InlineData("../out.txt")]
    [InlineData("a/../../out.txt")]
    [InlineData("/tmp/out.txt")]
    [InlineData("..\\out.txt")]
    [InlineData("c:out.txt")]
    [InlineData("a/")]
    [InlineData("")]
    public void An_entry_outside_the_folder_is_rejected(string path)
    {
        Assert.False(UtilsJab.Decode(Single(path), Place("inner/target"), 100));
        Assert.Equal(["inner", "inner/target", "one.jab"], Directory.GetFileSystemEntries(Place(""), "*", SearchOption.AllDirectories)
            .Select(found => Path.GetRelativePath(Place(""), found).Replace('\\', '/')).Order(StringComparer.Ordinal));
        Assert.Contains("UtilsJab::Decode():LoadJabChildFile() Failed!", AllLines);
    }

    [Fact]
    public void Damaged_packs_are_reported()
    {
        Assert.True(UtilsJab.Decode(Single("a.txt"), Place("out"), 2));
        Assert.False(UtilsJab.Decode(Single("a.txt"), Place("out"), 0));
        Assert.False(UtilsJab.Decode(Single("a.txt", size: 9), Place("out"), 100));
        Assert.Contains("Size:9/3)", AllLines);
        Assert.True(UtilsJab.Decode(Single("a", 1, crc: 0x6203), Place("out"), 100));
        Assert.False(UtilsJab.Decode(Single("a", 1, crc: 0x6204), Place("out"), 100));
        Assert.Contains("Crc:25092/25091)", AllLines);
        Assert.False(UtilsJab.Decode(Single("a", 6), Place("out"), 100));
        Assert.Contains("Unknown JabFileSuffix!(JabName:one.jab Suffix:6 StreamPosition:17)", AllLines);

        var whole = File.ReadAllBytes(Pack());
        whole[^1] ^= 1;
        File.WriteAllBytes(Place("cut.jab"), whole);
        Assert.False(UtilsJab.Decode(Place("cut.jab"), Place("out"), 100));
        for (var length = 0; length < whole.Length; length += 7)
        {
            File.WriteAllBytes(Place("cut.jab"), whole[..length]);
            Assert.False(UtilsJab.Decode(Place("cut.jab"), Place("out"), 100));
        }
    }

    [Fact]
    public void A_path_can_share_the_start_of_the_previous_one()
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        foreach (var (shared, name) in new[] { (0, "a/b/c"), (4, "d"), (11, "2"), (200, "e") })
        {
            writer.Write((byte)shared);
            writer.Write((byte)JabFileSuffix.Asset);
            writer.Write((ushort)name.Length);
            writer.Write(Encoding.ASCII.GetBytes(name));
            writer.Write(new byte[16]);
        }
        stream.Position = 0;
        var header = IO.Data.JabHeader.Create(3, false, 0, 4);
        string? last = "";
        using var reader = new BinaryReader(stream);
        var paths = Enumerable.Range(0, 4).Select(_ => UtilsJab.LoadJabChildFile(reader, header, "p", ref last)!.Path!).ToArray();
        Assert.Equal(["a/b/c.asset", "a/b/d.asset", "a/b/d.asset2.asset", "e.asset"], paths);
    }

    [Fact]
    public void A_patch_description_is_stored_with_its_first_byte_inverted()
    {
        using var packed = new MemoryStream();
        using (var deflater = new ZLibStream(packed, CompressionLevel.Optimal, true))
            deflater.Write("description"u8);
        var bytes = packed.ToArray();
        bytes[0] = 0x87;
        Assert.Equal("description"u8, UtilsJab.DecompressDesc(bytes)!);
        Assert.Equal(0x78, bytes[0]);
    }

    [Fact]
    public void The_commands_pack_list_verify_and_expand()
    {
        Pack();
        Assert.Equal(0, PackCommands.Pack([Place("in"), Place("q.jab")]));
        Assert.Equal(0, PackCommands.List([Place("q.jab")]));
        Assert.Equal(0, PackCommands.Verify([Place("q.jab")]));
        Assert.Equal(0, PackCommands.Expand([Place("q.jab"), Place("out")]));
        Assert.Equal("text", File.ReadAllText(Place("out/f.txt")));
        File.WriteAllBytes(Place("q.jab"), File.ReadAllBytes(Place("q.jab"))[..^40]);
        Assert.Equal(1, PackCommands.Verify([Place("q.jab")]));
    }
}
