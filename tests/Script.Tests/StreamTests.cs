using as3.flash.events;
using as3.flash.filesystem;
using as3.flash.utils;
using as3.loomMVC.dataStructs.lmf;
using as3.loomMVC.file;
using as3.loomMVC.net;

namespace as3.Tests;

public class StreamTests : ScriptTest
{
    [Fact]
    public void Bytes_in_both_orders()
    {
        var bytes = new ByteArray();
        bytes.writeShort(0x12345);
        bytes.endian = Endian.LITTLE_ENDIAN;
        bytes.writeInt(1);
        bytes.writeUTF("中");
        Assert.Equal("23-45-01-00-00-00-03-00-E4-B8-AD", bytes.ToString());
        bytes.position = 2;
        Assert.Equal((1, "中", 0u), (bytes.readInt(), bytes.readUTF(), bytes.bytesAvailable));
        Assert.Equal("EOF", Assert.Throws<EOFException>(() => bytes.readByte()).Message);
        Assert.Equal("11+5>11", Assert.Throws<EOFException>(() => bytes.readUTFBytes(5)).Message);
    }

    [Fact]
    public void Bytes_grow_and_shrink()
    {
        var bytes = new ByteArray { position = 3 };
        bytes.writeByte(-1);
        bytes[5] = 9;
        Assert.Equal(("00-00-00-FF-00-09", 4), (bytes.ToString(), bytes.position));
        var copy = new ByteArray();
        bytes.readBytes(copy, 1);
        Assert.Equal(("00-00-09", 0), (copy.ToString(), copy.position));
        bytes.compress();
        bytes.uncompress();
        Assert.Equal(6, bytes.length);
        bytes.clear();
        Assert.Throws<EOFException>(() => bytes.readByte());
        bytes.writeBytes(copy, 1, 99);
        Assert.Equal(2, bytes.length);
        Assert.Throws<ArgumentOutOfRangeException>(() => bytes.writeBytes(copy, 9));
    }

    public static TheoryData<object?, string> Encodings => new()
    {
        { true, "01-01" }, { null, "08" }, { 5, "02-00-00-00-05" }, { 0x80000000, "03-80-00-00-00" }, { 0.5, "04-3F-E0-00-00-00-00-00-00" },
        { 1.5f, "65-3F-C0-00-00" }, { "ab", "05-00-02-61-62" }, { new Array { [2] = true }, "06-00-00-00-04-08-08-01-01" },
        { FlashCore.createObject("a", null), "07-00-00-00-04-00-01-61-08" }, { new Engine.Vector2(1, 2), "CA-3F-80-00-00-40-00-00-00" },
    };

    [Theory, MemberData(nameof(Encodings))]
    public void Values_as_bytes(object? value, string expected)
    {
        var bytes = LMFEncoder.getInstance().encodeToBa(value, null);
        Assert.Equal(expected, bytes.ToString());
        bytes.position = 0;
        var again = LMFEncoder.getInstance().encodeToBa(LMFEncoder.getInstance().decodeFromBa(bytes), null);
        Assert.Equal(expected, again.ToString());
    }

    [Fact]
    public void Values_that_cannot_be_bytes()
    {
        Assert.Equal("LMFEncoder::不支持的类型System.Int64", Assert.Throws<Error>(() => LMFEncoder.getInstance().encodeToBa(1L, null)).Message);
        var loop = new Array();
        loop.push([loop]);
        Assert.Throws<InsufficientExecutionStackException>(() => LMFEncoder.getInstance().encodeToBa(loop, null));
        Assert.Throws<EOFException>(() => LMFEncoder.getInstance().decodeFromBa(new([6, 0, 0, 0, 5, 2, 0, 0], 0, 8, Endian.BIG_ENDIAN)));
        var reader = new BinaryReader(new MemoryStream([0x0A, 2, 0, 0, 0, 0xAA, 0xBB]));
        Assert.Equal("AA-BB", LMFEncoder.getInstance().DecodeFromStream(reader)!.ToString());
    }

    [Fact]
    public void Files()
    {
        FileUtils.writeUTFBytes(Place("a/b/text.txt"), "\uFEFF中文");
        Assert.Equal("中文", FileUtils.readUTFBytes(Place("a/b/text.txt")));
        FileUtils.writeObject(Place("a/data.PNG"), FlashCore.createObject("x", 1));
        Assert.Equal(1, FileUtils.tryReadObject(Place("a/data.PNG"))!["x"]);
        Assert.Null(FileUtils.tryReadObject(Place("a/b/text.txt")));
        Assert.Null(FileUtils.readBytes(Place("none"), allowNull: true));
        Assert.StartsWith("文件流打开失败：", Assert.Throws<Exception>(() => FileUtils.readBytes(Place("none"))).Message);
        Assert.Throws<Error>(() => FileUtils.writeBytes(Place("empty"), new ByteArray()));

        var root = new flash.filesystem.File(Place("a\\"));
        Assert.Equal("data.PNG", ((flash.filesystem.File)FileUtils.getFilesFromFolder(root, extension: "png")[0]!).name);
        Assert.Equal(2, FileUtils.getListRecursive(root).Length);
        Assert.Equal("b/text.txt", root.getRelativePath(Place("a/b/text.txt")));
        FileUtils.copyToDirectory(Place("a/data.PNG"), Place("c"));
        Assert.False(FileUtils.isDifferentFile(new(Place("a/data.PNG")), new(Place("c/data.PNG"))));
        FileUtils.clearDirectory(root);
        Assert.Equal((0, true), (FileUtils.getListRecursive(root).Length, root.resolvePath("b").exists));
        var gone = root.resolvePath("nowhere/text.txt");
        gone.deleteFile();
        Assert.False(gone.exists);
    }

    [Fact]
    public void Events_reach_listeners_in_order()
    {
        var dispatcher = new EventDispatcher();
        var heard = new List<string>();
        MethodClosure Listener(string name, Action<Event>? also = null) => new ActionClosure1<Event>(name, e =>
        {
            heard.Add(name);
            also?.Invoke(e);
        });
        var second = Listener("second");
        dispatcher.addEventListener("x", Listener("first", e => dispatcher.removeEventListener("x", second)));
        dispatcher.addEventListener("x", second);
        dispatcher.addEventListener("x", Listener("third", e => e.stopFlag = true));
        dispatcher.addEventListener("x", Listener("fourth"));
        dispatcher.dispatchEvent("x");
        dispatcher.dispatchEvent("y");
        Assert.Equal(["first", "third"], heard);
    }

    [Fact]
    public void Every_frame()
    {
        var dispatcher = new EventDispatcher();
        var frames = 0;
        MethodClosure count = new ActionClosure1<Event>(this, e => frames++);
        dispatcher.addEventListener(Event.ENTER_FRAME, count);
        FlashCore.update();
        dispatcher.removeEventListener(Event.ENTER_FRAME, count);
        FlashCore.update();
        Assert.Equal(1, frames);
    }

    [Fact]
    public void Partners_talk_in_whole_messages()
    {
        using var arrived = new SemaphoreSlim(0);
        object? message = null;
        MethodClosure keep = new ActionClosure2<object?, int>(this, (value, length) =>
        {
            message = value;
            arrived.Release();
        });
        MethodClosure ready = new ActionClosure0(this, () => { });
        var host = new PackedSocketPair("127.0.0.1", 0, null, 0, ready, keep);
        var guest = new PackedSocketPair("127.0.0.1", 0, "127.0.0.1", host.serverSocket.port, ready, keep);
        try
        {
            Assert.True(SpinWait.SpinUntil(() => guest.connected && host.connected, 5000));
            guest.sendObject(new string('x', 40000));
            Assert.True(arrived.Wait(5000));
            Assert.Equal(40000, Assert.IsType<string>(message).Length);
            host.sendObject(FlashCore.createObject("n", 7));
            Assert.True(arrived.Wait(5000));
            Assert.Equal(7, ((AS3DynamicObject)message!)["n"]);
        }
        finally
        {
            guest.destroy();
            host.destroy();
        }
    }
}
