using System.Text;
using ICSharpCode.SharpZipLib.Zip;

namespace Game.Tests.hotupdate;

public sealed class FileToolTests : GameTest
{
    private string Place(string name) => Path.Combine(Home, name);

    private void Write(string name, string text) => FileTool.Write(Place(name), text, FileMode.Create);

    [Theory]
    [InlineData(999999, "976.56KB")]
    [InlineData(1000000, "0.95MB")]
    [InlineData(1536, "1.50KB")]
    [InlineData(1000000000, "0.93GB")]
    public void Sizes_read_well(ulong size, string expected) => Assert.Equal(expected, FileTool.GetFileSizeStr(size));

    [Fact]
    public void Folders_are_copied_without_what_only_editors_need()
    {
        Write("a/one.txt", "1");
        Write("a/one.txt.meta", "m");
        Write("a/b/two.metadata", "2");
        Write("a/.idea/three.txt", "3");
        FileTool.CutFolder(Place("a"), Place("copy"));
        Assert.Equal(["b/two.metadata", "one.txt"],
            Directory.GetFiles(Place("copy"), "*", SearchOption.AllDirectories).Select(file => Path.GetRelativePath(Place("copy"), file).Replace('\\', '/')).Order(StringComparer.Ordinal));
        Assert.False(Directory.Exists(Place("a")));
    }

    [Fact]
    public void An_archive_gives_its_files_back_but_none_outside_the_folder()
    {
        Write("in/a.txt", "one");
        Write("in/b/c.txt", "two");
        Write("in/old.zip", "skip");
        ZipTool.ZipDirectory(Place("in"), Place("in/new.zip"), 6, "secret", null, [Place("in/b")]);
        var progress = new List<(int, int)>();
        ZipTool.UnZip(Place("in/new.zip"), Place("out/"), "secret", null, (total, count) => progress.Add((total, count)));
        Assert.Equal(("one", "two"), (File.ReadAllText(Place("out/a.txt")), File.ReadAllText(Place("out/b/c.txt"))));
        Assert.Equal([(2, 1), (2, 2)], progress);
        var stopped = ZipTool.UnZipByRoutine(Place("in/new.zip"), Place("out"), "secret");
        stopped.MoveNext();
        ((IDisposable)stopped).Dispose();
        // This fails while the archive is open.
        File.WriteAllText(Place("in/new.zip"), "");

        using (var zip = new ZipOutputStream(File.Create(Place("bad.zip"))))
            foreach (var name in new[] { "../escaped.txt", "empty/", "fine.txt" })
            {
                zip.PutNextEntry(new ZipEntry(name));
                if (!name.EndsWith('/'))
                    zip.Write("x"u8);
            }
        ZipTool.UnZip(Place("bad.zip"), Place("out2"), null);
        Assert.Equal(["fine.txt"], Directory.GetFiles(Place("out2")).Select(Path.GetFileName));
        Assert.True(Directory.Exists(Place("out2/empty")));
        Assert.False(File.Exists(Place("escaped.txt")));

        using (var zip = new ZipOutputStream(File.Create(Place("damaged.zip"))))
            foreach (var name in new[] { "damaged.txt", "fine.txt" })
            {
                zip.PutNextEntry(new ZipEntry(name));
                zip.Write(Encoding.UTF8.GetBytes(string.Concat(Enumerable.Range(0, 999))));
            }
        var bytes = File.ReadAllBytes(Place("damaged.zip"));
        bytes[76] = 0xff;
        File.WriteAllBytes(Place("damaged.zip"), bytes);
        var failures = 0;
        for (var steps = ZipTool.UnZipByRoutine(Place("damaged.zip"), Place("out3"), null, null, () => failures++); steps.MoveNext();) { }
        Assert.Equal((1, true), (failures, File.Exists(Place("out3/fine.txt"))));
    }

    [Fact]
    public void Parts_of_files_are_completed_and_whole_ones_left_alone()
    {
        using var server = new WebServer();
        var texts = new Dictionary<string, string> { ["whole"] = "here", ["part"] = "0123456789", ["changed"] = "new", ["missing"] = "text", ["empty"] = "" };
        Write("whole", "here");
        Write("part", "01234");
        Write("changed", "older");
        Write("empty", "");
        Directory.CreateDirectory(Place("list"));
        foreach (var (name, text) in texts)
        {
            server.Files["r/" + name] = Encoding.UTF8.GetBytes(text);
            FileTool.Write(Place("list/files"), $"{name}#{HashTool.CreateMD5(text).ToLowerInvariant()}#{text.Length}\n", FileMode.Append);
        }
        MultiThreadAndContinueDowload.DowloadRes(server.Address + "r", Home, Place("list/files"));
        Assert.True(SpinWait.SpinUntil(() => MultiThreadAndContinueDowload.isDownloadFinish, 10000));
        Assert.Equal(texts.Values, texts.Keys.Select(name => File.ReadAllText(Place(name))));
        Assert.Equal((21L, 21L), (MultiThreadAndContinueDowload.currentDowloadedSize, MultiThreadAndContinueDowload.totalSize));
        Assert.Empty(server.Requests.Intersect(["r/whole", "r/empty"]));
    }
}
