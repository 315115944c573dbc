using as3.flash.events;
using as3.flash.net;
using as3.flash.utils;
using as3.loomMVC.dataStructs.lmf;

namespace as3.loomMVC.net;

/// <summary>Splits received data into messages: each is a length, followed by that many bytes.</summary>
public class PackedSocketReader : EventDispatcher
{
    private const int TooLong = 0x1000000;

    public readonly Socket socket;
    private readonly MethodClosure? _onPackageDataCallback;
    private readonly MethodClosure _onData;
    private readonly ByteArray _buffer = new();
    private readonly ByteArray _sendBuffer = new();

    // The length of the message that comes next; null until that has come.
    private int? _length;

    /// <summary>A callback reads each message from the socket itself; without one, listeners find it in the buffer.</summary>
    public PackedSocketReader(Socket? socket, MethodClosure? onPackageDataCallback_oSocket_iLen = null, string? endian = null)
    {
        this.socket = socket ?? new();
        _onPackageDataCallback = onPackageDataCallback_oSocket_iLen;
        _onData = new ActionClosure1<Event>(this, onSocketData);
        this.endian = string.IsNullOrEmpty(endian) ? this.socket.endian : endian;
        if (_onPackageDataCallback is not null)
            this.socket.addEventListener(ProgressEvent.SOCKET_DATA, _onData);
    }

    public virtual string endian
    {
        get => _buffer.endian;
        set
        {
            socket.endian = value;
            _buffer.endian = value;
            _sendBuffer.endian = value;
        }
    }

    public virtual bool connected => socket.connected;
    public virtual int bytesAvailable => (int)_buffer.bytesAvailable;

    // Without a reader, messages stay in the socket.
    private bool IsRead => _onPackageDataCallback is not null || HasListeners(ProgressEvent.SOCKET_DATA);

    /// <summary>Also ends an attempt to connect.</summary>
    public virtual void close() => socket.close();

    public virtual void destroy() => close();

    public virtual void connect(string host, int port)
    {
        // The last connection may have ended within a message.
        _length = null;
        socket.connect(host, port);
    }

    public virtual ByteArray getBuffer_shared() => _buffer;
    public virtual int readInt() => _buffer.readInt();
    public virtual bool readBoolean() => _buffer.readBoolean();
    public virtual string readUTF() => _buffer.readUTF();
    public virtual string readUTFWithIntLength() => _buffer.readUTFBytes(checked((uint)readInt()));
    public virtual string readUTFBytes(int Length) => _buffer.readUTFBytes((uint)(Length == -1 ? _buffer.length : Length));

    public virtual void writeInt(int value) => socket.writeInt(value);
    public virtual void writeUint(uint value) => socket.writeUnsignedInt(value);
    public virtual void writeUTF(string value) => socket.writeUTF(value);
    public virtual void flush() => socket.flush();
    internal void writeUTFWithUIntLength(string value) => socket.writeUTFWithUIntLength(value);

    public virtual void writeBytes(ByteArray bytes, int offset = 0, int Length = 0) =>
        socket.writeBytes(bytes, checked((uint)offset), checked((uint)Length));

    public virtual void sendLMF(object? value)
    {
        Write(value, _sendBuffer);
        flush();
    }

    public override void addEventListener(string type, MethodClosure listener, bool useCapture = false, int priority = 0, bool useWeakReference = false)
    {
        if (type != ProgressEvent.SOCKET_DATA)
        {
            socket.addEventListener(type, listener, useCapture, priority, useWeakReference);
            return;
        }
        if (_onPackageDataCallback is not null)
            throw new Error("无法在已设置onPackageDataCallback回调的PackedSocketReader上继续添加SOCKET_DATA事件监听");
        socket.addEventListener(type, _onData, useCapture, priority, useWeakReference);
        base.addEventListener(type, listener, useCapture, priority, useWeakReference);
    }

    public override void removeEventListener(string type, MethodClosure listener, bool useCapture = false)
    {
        if (type != ProgressEvent.SOCKET_DATA)
        {
            socket.removeEventListener(type, listener, useCapture);
            return;
        }
        base.removeEventListener(type, listener, useCapture);
        if (!IsRead)
            socket.removeEventListener(type, _onData, useCapture);
    }

    public virtual void onSocketData(Event e)
    {
        while (IsRead && socket.bytesAvailable >= (_length ?? sizeof(int)))
            if (_length is { } length)
            {
                Deliver(length);
                _length = null;
            }
            else
            {
                _length = Checked(socket.readInt());
                _buffer.length = 0;
            }
    }

    /// <summary>Writes a message to the socket's send buffer; the next flush sends it.</summary>
    internal void Write(object? value, ByteArray encoding)
    {
        encoding.position = 0;
        LMFEncoder.getInstance().encodeToBa(value, encoding);
        socket.writeInt(encoding.position);
        socket.writeBytes(encoding, 0, (uint)encoding.position);
    }

    private void Deliver(int length)
    {
        if (_onPackageDataCallback is not null)
        {
            _onPackageDataCallback.call(null, [socket, length]);
            return;
        }
        socket.readBytes(_buffer, 0, (uint)length);
        _buffer.position = 0;
        dispatchEvent(new ProgressEvent(ProgressEvent.SOCKET_DATA));
        _buffer.position = 0;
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
