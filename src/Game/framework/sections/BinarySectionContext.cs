using System.Text;

namespace LoomC.DataStruct.Binary;

/// <summary>One section file: its root, its tables and its string pool.</summary>
public class BinarySectionContext
{
    public byte version = 1;

    /// <summary>The hashes of the root and of the string pool.</summary>
    public string hash = "";

    public BinarySection? root;
    public Dictionary<Type, BinarySectionPropertyTable?> tableDic = [];
    public long stringPoolGlobalOffset;
    public Dictionary<int, string> stringPoolCache = [];

    /// <summary>Child sections are skipped, and read on first access.</summary>
    public bool lazyExpend;

    /// <summary>All sections of the file read through this one.</summary>
    public BinaryReader? reader;

    private readonly MemoryStream? _stringPoolStream;
    private readonly BinaryWriter? _stringPoolWriter;
    private readonly Dictionary<string, int>? _stringOffsets;

    public BinarySectionContext(bool writeMode)
    {
        if (!writeMode)
            return;
        _stringPoolStream = new MemoryStream();
        _stringPoolWriter = new BinaryWriter(_stringPoolStream, Encoding.UTF8);
        _stringOffsets = [];
    }

    public static BinarySectionContext CreateContext(BinarySectionPropertyTable rootTable, bool writeMode)
    {
        var context = new BinarySectionContext(writeMode);
        context.SetRoot(new BinarySection(rootTable, context));
        return context;
    }

    public void SetRoot(BinarySection newRoot)
    {
        root = newRoot;
        newRoot.context = this;
    }

    public void RegTable(Type tableType, BinarySectionPropertyTable table) => tableDic.Add(tableType, table);

    /// <summary>The file's table of the given class, created on first use.</summary>
    public BinarySectionPropertyTable? GetTableByType(Type type)
    {
        if (!tableDic.TryGetValue(type, out var table))
            tableDic[type] = table = Activator.CreateInstance(type) as BinarySectionPropertyTable;
        return table;
    }

    /// <summary>Reads a file; if a hash is given, the file's must be the same.</summary>
    public BinarySection ReadData(Stream from, string? checkHash = null, bool lazyExpend = false)
    {
        if (reader is not null && reader.BaseStream != from)
            reader.Close();
        this.lazyExpend = lazyExpend;
        stringPoolCache.Clear();
        reader = new BinaryReader(from, Encoding.UTF8);
        var found = reader.ReadByte();
        if (found != version)
            throw new InvalidDataException($"BinarySectionContext::被读取bin数据是不支持的版本[{found}] <> {version}");
        var foundHash = ReadText(reader);
        if (string.IsNullOrEmpty(checkHash))
            hash = foundHash;
        else if (foundHash != checkHash)
            throw new InvalidDataException("BinarySectionContext::正在读取bin文件校验和错误");
        var poolLength = reader.ReadInt32();
        stringPoolGlobalOffset = from.Position;
        from.Seek(poolLength, SeekOrigin.Current);
        root!.size = reader.ReadInt32();
        root.globalPositionOffset = from.Position;
        root.ReadData();
        return root;
    }

    /// <summary>Writes the file and closes the stream.</summary>
    public void WriteData(Stream to)
    {
        using var body = new MemoryStream();
        using var bodyWriter = new BinaryWriter(body, Encoding.UTF8);
        root!.WriteData(bodyWriter);
        _stringPoolWriter!.Flush();
        hash = HashTool.CreateMD5(body.GetBuffer(), 0, (int)body.Length) + HashTool.CreateMD5(_stringPoolStream!.GetBuffer(), 0, (int)_stringPoolStream.Length);
        using var writer = new BinaryWriter(to, Encoding.UTF8);
        writer.Write(version);
        writer.Write(hash);
        writer.Write((int)_stringPoolStream.Length);
        _stringPoolStream.WriteTo(to);
        body.WriteTo(to);
    }

    /// <summary>The text at an offset in the string pool; the reader's position doesn't change.</summary>
    public string GetStringFromPool(BinaryReader from, int offset)
    {
        if (stringPoolCache.TryGetValue(offset, out var text))
            return text;
        var place = from.BaseStream.Position;
        from.BaseStream.Position = stringPoolGlobalOffset + offset;
        text = ReadText(from);
        from.BaseStream.Position = place;
        return stringPoolCache[offset] = text;
    }

    /// <summary>Reads a length-prefixed text, at most to the end of the file: a damaged length may ask for gigabytes.</summary>
    internal static string ReadText(BinaryReader from)
    {
        var length = Math.Max(0, from.Read7BitEncodedInt());
        return Encoding.UTF8.GetString(from.ReadBytes((int)Math.Min(length, from.BaseStream.Length - from.BaseStream.Position)));
    }

    /// <summary>The offset of a text in the string pool; a new text is appended.</summary>
    public int AddStringToPool(string text)
    {
        if (_stringOffsets!.TryGetValue(text, out var place))
            return place;
        _stringPoolWriter!.Flush();
        _stringOffsets[text] = place = (int)_stringPoolStream!.Length;
        _stringPoolWriter.Write(text);
        return place;
    }

    public void dispose()
    {
        _stringPoolWriter?.Dispose();
        stringPoolCache.Clear();
        tableDic.Clear();
        root = null;
    }
}
