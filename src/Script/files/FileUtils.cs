using as3.flash.filesystem;
using as3.flash.utils;
using as3.loomMVC.dataStructs.lmf;

namespace as3.loomMVC.file;

/// <summary>Reads and writes whole files: bytes, texts and script values; a file is given as a path or a <see cref="File"/>.</summary>
public partial class FileUtils : AirObject
{
    public static void writeBytes(object urlOrFile, object bytes, uint offset = 0, uint Length = 0, string fileMode = FileMode.WRITE)
    {
        // The bytes and the file may be passed in either order.
        if (urlOrFile is ByteArray)
            (urlOrFile, bytes) = (bytes, urlOrFile);
        if (WideCast.ToInt(FRef.getProperty(bytes, "Length")) == 0)
            throw new Error("length=0错误出现");
        // Before the file is emptied.
        var content = (ByteArray)bytes;
        _ = content.Range(offset, Length);
        With(Target(urlOrFile), fileMode, stream => stream.writeBytes(content, offset, Length));
    }

    public static void writeObject(object urlOrFile, object? value, string encoding = "lmf") =>
        writeBytes(urlOrFile, LMFEncoder.getInstance().encodeToBa(value, null));

    public static ByteArray? readBytes(
        object urlOrFile, int writeOffset = 0, int Length = 0, string? endian = null, bool allowNull = false, double readerPosition = 0)
    {
        var file = Target(urlOrFile);
        if (allowNull && !file.exists)
            return null;
        var bytes = new ByteArray();
        if (!string.IsNullOrEmpty(endian))
            bytes.endian = endian;
        Translated("FileUtils readBytes error:" + urlOrFile, () => With(file, FileMode.READ, stream =>
        {
            stream.position = readerPosition;
            stream.readBytes(bytes, checked((uint)writeOffset), checked((uint)Length));
        }));
        bytes.position = 0;
        return bytes;
    }

    public static object? readObject(object urlOrFile, string encoding = "lmf", bool allowNull = false) =>
        readBytes(urlOrFile, allowNull: allowNull) is { } bytes ? LMFEncoder.getInstance().decodeFromBa(bytes) : null;

    /// <summary>Returns null if the file can't be read.</summary>
    public static AS3DynamicObject? tryReadObject(object? urlOrFile)
    {
        try
        {
            return readObject(urlOrFile!, allowNull: true) as AS3DynamicObject;
        }
        catch (Exception)
        {
            return null;
        }
    }

    public static void writeUTFBytes(object urlOrFile, string text)
    {
        // Before the file is emptied.
        ArgumentNullException.ThrowIfNull(text);
        With(Target(urlOrFile), FileMode.WRITE, stream => stream.writeUTFBytes(text));
    }

    public static void writeMultiBytes(object urlOrFile, string text, string encoding = "gb2312")
    {
        var bytes = new ByteArray();
        bytes.writeMultiByte(text, encoding);
        With(Target(urlOrFile), FileMode.WRITE, stream => stream.writeBytes(bytes));
    }

    public static string? readUTFBytes(object urlOrFile, int Length = -1, bool allowNull = false)
    {
        var file = Target(urlOrFile);
        if (!file.exists)
            return allowNull ? null : throw new Exception("FileUtils.readUTFBytes()::文件不存在：" + urlOrFile);
        var text = "";
        var place = urlOrFile is File ? $"{file.url}({file.url})" : urlOrFile;
        Translated("FileUtils readUTFBytes Error:" + place, () => With(file, FileMode.READ, stream =>
            text = stream.readUTFBytes(Length == -1 ? stream.bytesAvailable : (uint)Length)));
        return text;
    }

    public static bool isDifferentFile(File a, File b) =>
        !a.exists || !b.exists || !readBytes(a)!.ToArray().AsSpan().SequenceEqual(readBytes(b)!.ToArray());

    /// <summary>The full class name for a source file below "/src/".</summary>
    public static string? getAS3FullClassName(File file)
    {
        var at = file.url.LastIndexOf("/src/", StringComparison.Ordinal);
        return at < 0 ? null : file.url[(at + 5)..^3].Replace('/', '.');
    }

    public static void confirmAndSave(object fileOrAddress, object? data)
    {
    }

    public static string? readBase64(object fileOrAddress) => null;

#pragma warning disable IDE0051 // Others call it by name.
    private static void saveConfirmed(object? target, Array args)
    {
        var file = (args[0] as File)!;
        if (args[1] is string text)
            writeUTFBytes(file, text);
        else if (args[1] is ByteArray bytes)
            writeBytes(file, bytes);
        else
            throw new Error("未知的数据格式");
    }
#pragma warning restore IDE0051

    private static File Target(object urlOrFile) => urlOrFile switch
    {
        null => throw new NullReferenceException(),
        string url => new(url),
        File file => file,
        _ => throw new Error("参数类型错误" + TextForm.Of(urlOrFile)),
    };

    private static void With(File file, string mode, Action<FileStream> use)
    {
        var stream = new FileStream();
        stream.open(file, mode);
        try
        {
            use(stream);
        }
        finally
        {
            stream.close();
        }
    }

    private static void Translated(string message, Action read)
    {
        try
        {
            read();
        }
        catch (Error failure)
        {
            FlashCore.trace(failure.message);
            throw new Error(message) { errorID = failure.errorID };
        }
    }
}
