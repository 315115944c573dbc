using as3.flash.events;
using as3.flash.net;
using as3.flash.utils;
using as3.loomMVC.dataStructs.lmf;

namespace as3.loomMVC.net;

/// <summary>Cuts what a connection brings into whole messages: each is its length, then its bytes.</summary>
public class PackedSocketReader : EventDispatcher
{
    private const int TooLong = 0x1000000;

    public readonly Socket socket;
    private readonly MethodClosure? onPackageDataCallback;
    private readonly MethodClosure onData;
    private readonly ByteArray buffer = new();
    private readonly ByteArray sharedBa = new();
    private bool inPayload;
    private int nextLength = 4;

    /// <summary>With a callback, that one reads each message from the socket; else listeners find it in the buffer.</summary>
    public PackedSocketReader(Socket? socket, MethodClosure? onPackageDataCallback_oSocket_iLen = null, string? endian = null)
    {
        this.socket = socket ?? new();
        onPackageDataCallback = onPackageDataCallback_oSocket_iLen;
        onData = new ActionClosure1<Event>(this, onSocketData);
        this.endian = string.IsNullOrEmpty(endian) ? this.socket.endian : endian;
        if (onPackageDataCallback is not null)
            this.socket.addEventListener(ProgressEvent.SOCKET_DATA, onData);
    }

    public virtual string endian
    {
        get => buffer.endian;
        set
        {
            socket.endian = value;
            buffer.endian = value;
            sharedBa.endian = value;
        }
    }

    public virtual bool connected => socket.connected;
    public virtual int bytesAvailable => (int)buffer.bytesAvailable;

    public virtual void close()
    {
        if (connected)
            socket.close();
    }

    public virtual void destroy() => close();

    public virtual void connect(string host, int port) => socket.connect(host, port);

    public virtual ByteArray getBuffer_shared() => buffer;
    public virtual int readInt() => buffer.readInt();
    public virtual bool readBoolean() => buffer.readBoolean();
    public virtual string readUTF() => buffer.readUTF();
    public virtual string readUTFWithIntLength() => buffer.readUTFBytes(checked((uint)readInt()));
    public virtual string readUTFBytes(int Length) => buffer.readUTFBytes((uint)(Length == -1 ? buffer.length : Length));

    public virtual void writeInt(int value) => socket.writeInt(value);
    public virtual void writeUint(uint value) => socket.writeUnsignedInt(value);
    public virtual void writeUTF(string v) => socket.writeUTF(v);
    public virtual void flush() => socket.flush();
    internal void writeUTFWithUIntLength(string value) => socket.writeUTFWithUIntLength(value);

    public virtual void writeBytes(ByteArray ba, int offset = 0, int Length = 0) =>
        socket.writeBytes(ba, checked((uint)offset), checked((uint)Length));

    public virtual void sendLMF(object? obj)
    {
        Write(obj, sharedBa);
        flush();
    }

    public override void addEventListener(string type, MethodClosure listener, bool useCapture = false, int priority = 0, bool useWeakReference = false)
    {
        if (type != ProgressEvent.SOCKET_DATA)
        {
            socket.addEventListener(type, listener, useCapture, priority, useWeakReference);
            return;
        }
        if (onPackageDataCallback is not null)
            throw new Error("无法在已设置onPackageDataCallback回调的PackedSocketReader上继续添加SOCKET_DATA事件监听");
        socket.addEventListener(type, onData, useCapture, priority, useWeakReference);
        base.addEventListener(type, listener, useCapture, priority, useWeakReference);
    }

    public override void removeEventListener(string type, MethodClosure listener, bool useCapture = false)
    {
        if (type != ProgressEvent.SOCKET_DATA)
        {
            socket.removeEventListener(type, listener, useCapture);
            return;
        }
        socket.removeEventListener(type, onData, useCapture);
        base.removeEventListener(type, listener, useCapture);
    }

    public virtual void onSocketData(Event e)
    {
        while (socket.bytesAvailable >= nextLength)
            if (inPayload)
            {
                Deliver();
                (inPayload, nextLength) = (false, 4);
            }
            else
            {
                nextLength = Checked(socket.readInt());
                inPayload = true;
                buffer.length = 0;
            }
    }

    /// <summary>One message into the socket's own buffer; it goes out with the next flush.</summary>
    internal void Write(object? value, ByteArray encoding)
    {
        encoding.position = 0;
        LMFEncoder.getInstance().encodeToBa(value, encoding);
        socket.writeInt(encoding.position);
        socket.writeBytes(encoding, 0, (uint)encoding.position);
    }

    private void Deliver()
    {
        if (onPackageDataCallback is not null)
        {
            onPackageDataCallback.call(null, [socket, nextLength]);
            return;
        }
        socket.readBytes(buffer, 0, (uint)nextLength);
        buffer.position = 0;
        dispatchEvent(new ProgressEvent(ProgressEvent.SOCKET_DATA));
        buffer.position = 0;
    }

    private int Checked(int length)
    {
        if (length <= 0)
            throw new Error("PackedSocketReader读取出0长度或者负长度数据，通常因协议或ENDIAN出错导致");
        if (length < TooLong)
            return length;
        var reversed = System.Buffers.Binary.BinaryPrimitives.ReverseEndianness(length);
        var left = socket.bytesAvailable;
        throw new Error($"PackedSocketReader读取极长长度(0x{length:X})，通常因协议或ENDIAN出错导致，如果修改ENDIAN会读出长度{reversed}"
            + (reversed == left ? "，正好符合包内剩余字节数量" : "，包内剩余字节数量" + left));
    }
}
