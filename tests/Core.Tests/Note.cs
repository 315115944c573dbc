using QV.Core.Common.Data;
using QV.Core.Common.Protocol.Data;
using QV.Core.Encryption.Protocol;
using QV.Core.Utils;

namespace QV.Core.Tests;

/// <summary>A small record with one field of each kind.</summary>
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

    protected override void CopyValues(IJsonData data, bool import)
    {
        if (data is not Note other)
            return;
        title = UpdateValue(title, other.title, import);
        count = UpdateValue(count, other.count, import);
        color = UpdateValue(color, other.color, import);
        lines = UpdateValue(lines, other.lines, import);
    }

    public bool Equals(Note? other) => other is { Valid: true } && !UtilsString.Diff(title, other.title) && count == other.count;

    public override bool Equals(object? obj) => Equals(obj as Note);

    public override int GetHashCode() => HashCode.Combine(title, count);
}
