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
        bytes.position = 0;
        bytes.readBytes(copy, 0, 1);
        bytes.WriteInto([7]);
        Assert.Equal(("00-07-00-FF-00-09", 2), (bytes.ToString(), bytes.position));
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

    [Theory]
    [InlineData(6)]
    [InlineData(7)]
    [InlineData(10)]
    public void A_length_that_the_data_cannot_hold_takes_no_memory(byte tag)
    {
        byte[] bytes = [tag, 0x7F, 0xFF, 0xFF, 0xFF, 8];
        Assert.Equal("EOF", Assert.Throws<EOFException>(() => LMFEncoder.getInstance().decodeFromBa(new(bytes, 0, 6, Endian.BIG_ENDIAN))).Message);
        var before = GC.GetAllocatedBytesForCurrentThread();
        var reader = new BinaryReader(new MemoryStream([tag, 0xFF, 0xFF, 0xFF, 0x7F, 8]));
        if (tag == 10)
            Assert.Equal("08", LMFEncoder.getInstance().DecodeFromStream(reader)!.ToString());
        else
            Assert.Throws<EndOfStreamException>(() => LMFEncoder.getInstance().DecodeFromStream(reader));
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1000000);
    }

    [Fact]
    public void Bytes_can_use_a_stream_that_hides_its_buffer()
    {
        byte[] held = [1, 2, 3, 4];
        var bytes = new ByteArray();
        bytes.AttachMemoryStream(new MemoryStream(held), true);
        Assert.Equal((0x0102, 4), (bytes.readShort(), bytes[3]));
        bytes.writeByte(9);
        bytes[3] = 8;
        Assert.Equal([1, 2, 9, 8], held);
        var copy = new ByteArray();
        copy.writeBytes(bytes);
        Assert.Equal("01-02-09-08", copy.ToString());
        var shared = new MemoryStream();
        copy.AttachMemoryStream(shared, true);
        copy.writeBytes(held);
        copy.compress();
        Assert.Equal(copy.ToArray(), shared.ToArray());
        copy.uncompress();
        Assert.Equal(held, shared.ToArray());
    }

    [Fact]
    public void Legacy_encodings_are_supported()
    {
        FileUtils.writeMultiBytes(Place("old.txt"), "中文");
        var bytes = FileUtils.readBytes(Place("old.txt"))!;
        Assert.Equal("D6-D0-CE-C4", bytes.ToString());
        Assert.Equal("中文", bytes.readMultiByte(4, "gb2312"));
    }

    [Fact]
    public void Folders_are_copied_with_their_contents()
    {
        FileUtils.writeUTFBytes(Place("from/inner/deep.txt"), "deep");
        FileUtils.writeUTFBytes(Place("from/text.txt"), "new");
        FileUtils.writeUTFBytes(Place("text.txt"), "old");
        new flash.filesystem.File(Place("from")).copyTo(new flash.filesystem.File(Place("to")));
        FileUtils.copyToDirectory(Place("from"), Place("into"));
        FileUtils.joinDirectory(new(Place("from")), new(Place("joined")));
        foreach (var copy in new[] { "to", "into/from", "joined" })
            Assert.Equal(("new", "deep"), (FileUtils.readUTFBytes(Place(copy + "/text.txt")), FileUtils.readUTFBytes(Place(copy + "/inner/deep.txt"))));
        Assert.Equal("old", FileUtils.readUTFBytes(Place("text.txt")));
        Assert.Throws<IOException>(() => FileUtils.copyToDirectory(Place("from"), Place("from/inner/new")));
        Assert.False(Directory.Exists(Place("from/inner/new/from")));
    }

    [Fact]
    public void A_full_buffer_makes_room_for_a_message_that_fits()
    {
        const int First = 500000, Second = 600000;
        using var arrived = new SemaphoreSlim(0);
        using var listener = new System.Net.Sockets.TcpListener(System.Net.IPAddress.Loopback, 0);
        listener.Start();
        var socket = new flash.net.Socket();
        var taken = 0;
        socket.addEventListener(ProgressEvent.SOCKET_DATA, new ActionClosure1<Event>(this, e =>
        {
            var wanted = taken == 0 ? First : Second;
            if (socket.bytesAvailable < wanted)
                return;
            socket.readBytes(new ByteArray(), 0, (uint)wanted);
            taken += wanted;
            arrived.Release();
        }));
        socket.connect("127.0.0.1", ((System.Net.IPEndPoint)listener.LocalEndpoint).Port);
        using var peer = listener.AcceptTcpClient();
        peer.GetStream().Write(new byte[First]);
        Assert.True(arrived.Wait(5000));
        peer.GetStream().Write(new byte[Second]);
        Assert.True(arrived.Wait(5000));
        socket.close();
    }

    [Fact]
    public void The_end_of_a_connection_leaves_the_next_one_open()
    {
        using var listener = new System.Net.Sockets.TcpListener(System.Net.IPAddress.Loopback, 0);
        listener.Start();
        var socket = new flash.net.Socket();
        var peers = new List<System.Net.Sockets.TcpClient>();
        for (var i = 0; i < 5; i++)
        {
            if (i % 2 == 0)
                socket.close();
            socket.connect("127.0.0.1", ((System.Net.IPEndPoint)listener.LocalEndpoint).Port);
            peers.Add(listener.AcceptTcpClient());
            Assert.True(SpinWait.SpinUntil(() => socket.connected, 5000));
            Assert.False(SpinWait.SpinUntil(() => !socket.connected, 20));
            // Left unread, and never mixed with what the next one brings.
            peers[i].GetStream().WriteByte(7);
            Assert.True(SpinWait.SpinUntil(() => socket.bytesAvailable > 0, 5000));
            Assert.Equal(1u, socket.bytesAvailable);
        }
        Assert.Equal(7, socket.readByte());
        Assert.True(peers[0].Client.Poll(5000000, System.Net.Sockets.SelectMode.SelectRead));
        socket.close();
        peers.ForEach(peer => peer.Dispose());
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
        foreach (var letter in "ab"u8.ToArray())
            FileUtils.writeBytes(Place("log.txt"), new ByteArray([letter], Endian.BIG_ENDIAN), fileMode: flash.filesystem.FileMode.APPEND);
        Assert.Throws<InvalidCastException>(() => FileUtils.writeBytes(Place("log.txt"), new Array("no bytes" as object)));
        Assert.Throws<ArgumentNullException>(() => FileUtils.writeUTFBytes(Place("log.txt"), null!));
        Assert.Equal("ab", FileUtils.readUTFBytes(Place("log.txt")));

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
    public void A_shortened_buffer_is_written_on_at_its_end() =>
        Assert.Equal(1, new ByteArray([1, 2, 3], Endian.BIG_ENDIAN) { length = 1 }.position);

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

        foreach (var type in new[] { "z", "" })
        {
            heard.Clear();
            dispatcher.addEventListener("z", Listener("last", e => dispatcher.removeEventListeners(type)));
            dispatcher.addEventListener("z", Listener("too late"));
            dispatcher.dispatchEvent("z");
            dispatcher.dispatchEvent("z");
            Assert.Equal(["last"], heard);
        }

        heard.Clear();
        var old = Listener("old");
        dispatcher.addEventListener("w", Listener("changes", e =>
        {
            dispatcher.removeEventListener("w", old);
            dispatcher.addEventListener("w", Listener("new", e => dispatcher.addEventListener("w", Listener("later"))));
        }));
        dispatcher.addEventListener("w", old);
        dispatcher.dispatchEvent("w");
        Assert.Equal(["changes", "new"], heard);

        // The first of several listeners leaves the others, and each is there only once.
        heard.Clear();
        var stays = Listener("stays");
        foreach (var listener in new[] { old, stays, stays })
            dispatcher.addEventListener("v", listener);
        dispatcher.removeEventListener("v", old);
        dispatcher.dispatchEvent("v");
        Assert.Equal(["stays"], heard);
    }

    [Theory]
    [InlineData("x")]
    [InlineData(Event.ENTER_FRAME)]
    public void Listeners_may_remove_and_add_themselves(string type)
    {
        var dispatcher = new EventDispatcher();
        var calls = 0;
        var listeners = new MethodClosure[2];
        for (var i = 0; i < 2; i++)
        {
            var own = i;
            listeners[i] = new ActionClosure1<Event>(new object(), e =>
            {
                Assert.True(++calls < 10);
                dispatcher.removeEventListener(type, listeners[own]);
                dispatcher.addEventListener(type, listeners[own]);
            });
            dispatcher.addEventListener(type, listeners[i]);
        }
        dispatcher.dispatchEvent(type);
        FlashCore.update();
        foreach (var listener in listeners)
            dispatcher.removeEventListener(type, listener);
        Assert.Equal(4, calls);
    }

    [Fact]
    public void Enter_frame_listeners_run_every_frame()
    {
        var dispatcher = new EventDispatcher();
        var frames = 0;
        MethodClosure count = new ActionClosure1<Event>(this, e => frames++);
        MethodClosure gone = new ActionClosure1<Event>(this, e => frames = -1);
        MethodClosure ends = new ActionClosure1<Event>(this, e => dispatcher.removeEventListener(Event.ENTER_FRAME, gone));
        foreach (var listener in new[] { ends, gone, count })
            dispatcher.addEventListener(Event.ENTER_FRAME, listener);
        FlashCore.update();
        foreach (var listener in new[] { ends, count })
            dispatcher.removeEventListener(Event.ENTER_FRAME, listener);
        FlashCore.update();
        Assert.Equal(1, frames);
    }

    [Fact]
    public void Peers_exchange_whole_messages()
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
            guest.destroy();
            Assert.True(SpinWait.SpinUntil(() =>
            {
                lock (Lines)
                    return Lines.Contains("Socket已释放");
            }, 5000));
        }
        finally
        {
            guest.destroy();
            host.destroy();
        }
    }

    [Fact]
    public void Each_message_reaches_the_listeners_that_are_left()
    {
        using var listener = new System.Net.Sockets.TcpListener(System.Net.IPAddress.Loopback, 0);
        listener.Start();
        var reader = new PackedSocketReader(null, null, Endian.LITTLE_ENDIAN);
        var heard = new System.Collections.Concurrent.BlockingCollection<int>();
        var once = new ActionClosure1<Event>("once", e => { });
        var last = new ActionClosure1<Event>("last", e => heard.Add(reader.readInt()));
        reader.addEventListener(ProgressEvent.SOCKET_DATA, once);
        reader.addEventListener(ProgressEvent.SOCKET_DATA, last);
        reader.removeEventListener(ProgressEvent.SOCKET_DATA, once);
        // The first connection ends within a message.
        foreach (var bytes in new byte[][] { [4, 0, 0, 0, 1, 0, 0, 0, 9, 0, 0, 0, 7], [4, 0, 0, 0, 2, 0, 0, 0] })
        {
            reader.connect("127.0.0.1", ((System.Net.IPEndPoint)listener.LocalEndpoint).Port);
            using var peer = listener.AcceptTcpClient();
            peer.GetStream().Write(bytes);
            Assert.True(heard.TryTake(out var number, 5000));
            Assert.Equal(bytes[4], number);
            Assert.True(SpinWait.SpinUntil(() => reader.socket.bytesAvailable == bytes.Length % 4, 5000));
        }
        reader.destroy();
    }

    [Fact]
    public void A_closed_reader_connects_no_more()
    {
        using var listener = new System.Net.Sockets.TcpListener(System.Net.IPAddress.Loopback, 0);
        listener.Start();
        var reader = new PackedSocketReader(null);
        // On the connection's own thread, before it counts as connected.
        using var isClosed = new ManualResetEventSlim();
        reader.addEventListener(Event.CONNECT, new ActionClosure1<Event>(this, e =>
        {
            reader.destroy();
            isClosed.Set();
        }));
        reader.connect("127.0.0.1", ((System.Net.IPEndPoint)listener.LocalEndpoint).Port);
        using var peer = listener.AcceptTcpClient();
        Assert.True(isClosed.Wait(5000));
        Assert.True(peer.Client.Poll(5000000, System.Net.Sockets.SelectMode.SelectRead));
        Assert.False(SpinWait.SpinUntil(() => reader.connected, 20));
    }
}
