using QV.Core.Common.Data;
using QV.Core.Common.Protocol.Data;
using QV.Core.Encryption.Protocol;
using QV.Core.Utils;

namespace QV.Core.Tests;

/// <summary>A small record with one field of each sort.</summary>
public sealed class Note : JsonData<Note>, IToken, IListElement, IEquatable<Note>
{
    public string? title;
    public int count;
    public Engine.Color color;
    public List<string> lines = [];
    public Note? inner;

    public string PayloadTag => "Note";
    public string Key => title ?? "";
    public override bool Valid => !string.IsNullOrEmpty(title);

    public override void Clear()
    {
        base.Clear();
        title = null;
        count = 0;
        lines = [];
    }

    public override bool ApplyData(IJsonData? iData, bool iImport)
    {
        if (iData is not { Valid: true })
            return false;
        base.ApplyData(iData, iImport);
        if (iData is Note other)
        {
            title = UpdateValue(title, other.title, iImport);
            count = UpdateValue(count, other.count, iImport);
            color = UpdateValue(color, other.color, iImport);
            lines = UpdateValue(lines, other.lines, iImport);
        }
        return Dirty;
    }

    public bool Equals(Note? other) => other is { Valid: true } && !UtilsString.Diff(title, other.title) && count == other.count;

    public override bool Equals(object? obj) => Equals(obj as Note);

    public override int GetHashCode() => HashCode.Combine(title, count);
}
