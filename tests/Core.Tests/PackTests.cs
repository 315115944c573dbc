using System.IO.Compression;
using System.Text;
using Authoring.Packs;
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

    private string Pack(byte version, bool compress, string prefix = "")
    {
        foreach (var (path, text) in Files)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Place("in/" + path))!);
            File.WriteAllText(Place("in/" + path), text);
        }
        Assert.Equal(Files.Count, PackWriter.Write(Place("in"), Place("p.jab"), prefix, version, compress));
        return Place("p.jab");
    }

    /// <summary>A pack with one plain entry, written by hand.</summary>
    private string Single(string path, byte suffix = 0, int size = 3, uint crc = 0)
    {
        using var writer = new BinaryWriter(File.Create(Place("one.jab")));
        var name = Encoding.UTF8.GetBytes(path);
        writer.Write((byte)4);
        writer.Write((byte)0);
        writer.Write(12 + 4 + name.Length + 16 + (crc == 0 ? 0 : 4));
        writer.Write(1);
        writer.Write((ushort)0);
        writer.Write((byte)0);
        writer.Write(suffix);
        writer.Write((ushort)name.Length);
        writer.Write(name);
        writer.Write(0);
        writer.Write(size);
        writer.Write(0.0);
        if (crc != 0)
            writer.Write(crc);
        writer.Write("abc"u8);
        return Place("one.jab");
    }

    [Theory]
    [InlineData(1, false, "")]
    [InlineData(2, true, "")]
    [InlineData(3, false, "res")]
    [InlineData(4, true, "res/")]
    public void A_pack_restores_its_files(byte version, bool compress, string prefix)
    {
        Assert.True(UtilsJab.Decode(Pack(version, compress, prefix), Place("out"), 100));
        foreach (var (path, text) in Files)
            Assert.Equal(text, File.ReadAllText(Place($"out/{(prefix == "" ? "" : "res/")}{path}")));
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

        var whole = File.ReadAllBytes(Pack(4, true));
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
    public void The_commands_pack_verify_and_expand()
    {
        Pack(4, true);
        Assert.Equal(0, PackCommands.Pack([Place("in"), Place("q.jab"), "res"]));
        Assert.Equal(0, PackCommands.List([Place("q.jab")]));
        Assert.Equal(0, PackCommands.Verify([Place("q.jab")]));
        Assert.Equal(0, PackCommands.Expand([Place("q.jab"), Place("out")]));
        Assert.Equal("text", File.ReadAllText(Place("out/res/f.txt")));
        File.WriteAllBytes(Place("q.jab"), File.ReadAllBytes(Place("q.jab"))[..^40]);
        Assert.Equal(1, PackCommands.Verify([Place("q.jab")]));
        Assert.Equal(2, PackCommands.Verify([]));
    }
}
