using QV.Core.Common.Data;
using QV.Core.Common.Protocol.Data;
using QV.Core.IO.Protocol.Data;
using QV.Core.Utils;

namespace QV.Core.IO.Data;

/// <summary>One file inside a pack.</summary>
public class JabChildFile : JsonData<JabChildFile>, IJabChildFile, IEquatable<JabChildFile>
{
    public string? jabName;
    public string? path;
    public int size;
    public int uncSize;
    public double time;
    public uint crc;
    public uint dataLocalOffset;

    public override bool Valid => !string.IsNullOrEmpty(path);

    public virtual string? JabName => jabName;
    public virtual string? Path { get => path; set => path = value; }
    public virtual int Size { get => size; set => size = value; }
    public virtual int UncSize { get => uncSize; set => uncSize = value; }
    public virtual double Time { get => time; set => time = value; }
    public virtual uint Crc { get => crc; set => crc = value; }
    public virtual bool CrcValid => crc != 0;
    public virtual uint DataLocalOffset { get => dataLocalOffset; set => dataLocalOffset = value; }

    public static JabChildFile? Create(string? jabName) => string.IsNullOrEmpty(jabName) ? null : new() { jabName = jabName };

    public override void Clear()
    {
        base.Clear();
        jabName = path = null;
        size = uncSize = 0;
        time = 0;
        crc = dataLocalOffset = 0;
    }

    protected override void CopyValues(IJsonData data, bool import)
    {
        if (data is not IJabChildFile other)
            return;
        jabName = UpdateValue(jabName, other.JabName, import);
        path = UpdateValue(path, other.Path, import);
        size = UpdateValue(size, other.Size, import);
        uncSize = UpdateValue(uncSize, other.UncSize, import);
        time = UpdateValue(time, other.Time, import);
        crc = UpdateValue(crc, other.Crc, import);
        dataLocalOffset = UpdateValue(dataLocalOffset, other.DataLocalOffset, import);
    }

    public virtual bool Equals(JabChildFile? jabFile) =>
        jabFile is { Valid: true }
        && !UtilsString.Diff(jabName, jabFile.jabName)
        && !UtilsString.Diff(path, jabFile.path)
        && (size, uncSize, time, crc, dataLocalOffset) == (jabFile.size, jabFile.uncSize, jabFile.time, jabFile.crc, jabFile.dataLocalOffset);

    public override bool Equals(object? obj) => Equals(obj as JabChildFile);

    public override int GetHashCode() => HashCode.Combine(path ?? "", size, uncSize, crc, dataLocalOffset);
}
