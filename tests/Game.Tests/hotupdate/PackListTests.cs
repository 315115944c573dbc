using Authoring.Publish;

namespace Game.Tests.hotupdate;

/// <summary>Packs with unusual or damaged lists.</summary>
public sealed class PackListTests : GameTest
{
    /// <summary>The position in the first entry, after the header of 12 bytes</summary>
    private const int Suffix = 13;

    private readonly List<string> _told = [];

    private byte[] Pack()
    {
        var folder = Directory.CreateDirectory(Path.Combine(Home, "in")).FullName;
        File.WriteAllText(Path.Combine(folder, "a.manifest"), "first");
        File.WriteAllText(Path.Combine(folder, "b"), "second");
        PackWriter.Write(folder, ["a.manifest", "b"], Path.Combine(Home, "pack"));
        return File.ReadAllBytes(Path.Combine(Home, "pack"));
    }

    [Fact]
    public void An_unknown_ending_is_told_and_the_list_read_on()
    {
        var bytes = Pack();
        bytes[Suffix] = 9;
        var packs = new JABProcessor(_told.Add);
        using var reader = new BinaryReader(new MemoryStream(bytes));
        packs.LoadHeader(reader, "ui");
        Assert.Equal(["a", "b"], Enumerable.Range(0, (int)packs.numFiles).Select(_ => packs.ReadSingleFileItemInfo(reader).path));
        Assert.StartsWith("JAB(ui)::解析出错, 未知的suffix @", Assert.Single(_told));
        packs.ExpendBytes(bytes, "ui", Path.Combine(Home, "out"));
        Assert.Equal(("first", "second"), (File.ReadAllText(Path.Combine(Home, "out/a")), File.ReadAllText(Path.Combine(Home, "out/b"))));
    }

    [Fact]
    public void A_pack_that_is_cut_short_is_told_of_with_its_sizes()
    {
        var bytes = Pack()[..^4];
        var packs = new JABProcessor(_told.Add);
        packs.ExpendBytes(bytes, "ui", Path.Combine(Home, "out"));
        Assert.Equal(2u, packs.numFiles);
        Assert.Matches($@"^JAB\(ui, streamSize={bytes.Length},size=\d+,uncSize=6\)::解包出错：", Assert.Single(_told));
        using var held = new FileStream(Path.Combine(Home, "pack"), FileMode.Open, FileAccess.ReadWrite, FileShare.None);
        packs.ExpendFile(held.Name, Path.Combine(Home, "out"));
        Assert.Equal(2, _told.Count);
    }
}
