using QV.Core.Common.Protocol.Data;
using QV.Core.Utils;

namespace QV.Core.Common.Data;

/// <summary>A whitelist of texts.</summary>
public class WhiteList : FilterData<WhiteList>, IWhiteList
{
    public List<string> list = [];
    public List<string> extension = [];

    public WhiteList() : base(0, null) { }

    public virtual List<string> List => list;
    public virtual int Count => list.Count;
    public List<string> Extension => extension;

    public static WhiteList Create() => new();

    public override bool Filter(string? target) => true;

    /// <summary>Returns true also if the text was already there.</summary>
    public virtual bool AddTarget(string? target)
    {
        if (string.IsNullOrEmpty(target) || !Filter(target))
            return false;
        if (!Exist(target))
            list.Add(target);
        return true;
    }

    /// <summary>Whether the list has the text, ignoring case.</summary>
    public virtual bool Contains(string? target) =>
        !string.IsNullOrEmpty(target) && list.Exists(entry => string.Equals(entry, target, StringComparison.OrdinalIgnoreCase));

    protected virtual bool Exist(string target) => list.Contains(target);

    public virtual int AddTargets(IReadOnlyList<string>? targets) => targets?.Count(AddTarget) ?? 0;

    public override void Clear()
    {
        base.Clear();
        list.Clear();
    }

    protected override void CopyValues(IJsonData data, bool import)
    {
        base.CopyValues(data, import);
        if (data is IWhiteList other)
            list = UpdateValue(list, [.. other.List], import);
    }
}
