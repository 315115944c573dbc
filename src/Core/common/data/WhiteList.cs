using QV.Core.Common.Protocol.Data;
using QV.Core.Utils;

namespace QV.Core.Common.Data;

/// <summary>Texts that are admitted.</summary>
public class WhiteList : FilterData<WhiteList>, IWhiteList
{
    public List<string> list = [];
    public List<string> extension = [];

    public WhiteList() : base(0, null) { }

    public virtual List<string> List => list;
    public virtual int Count => list.Count;
    public List<string> Extension => extension;

    public static WhiteList Create() => new();

    public override bool Filter(string? iTarget) => true;

    /// <summary>True also when the text was there already.</summary>
    public virtual bool AddTarget(string? iTarget)
    {
        if (string.IsNullOrEmpty(iTarget) || !Filter(iTarget))
            return false;
        if (!Exist(iTarget))
            list.Add(iTarget);
        return true;
    }

    /// <summary>Whether the text is admitted; case does not matter.</summary>
    public virtual bool Contains(string? iTarget) =>
        !string.IsNullOrEmpty(iTarget) && list.Exists(entry => string.Equals(entry, iTarget, StringComparison.OrdinalIgnoreCase));

    protected virtual bool Exist(string iTarget) => list.Contains(iTarget);

    public virtual int AddTargets(IReadOnlyList<string>? iTargets) => iTargets?.Count(AddTarget) ?? 0;

    public override void Clear()
    {
        base.Clear();
        list.Clear();
    }

    public override bool ApplyData(IJsonData? iData, bool iImport)
    {
        if (iData is not { Valid: true })
            return false;
        base.ApplyData(iData, iImport);
        if (iData is IWhiteList other)
            list = UpdateValue(list, other.List, iImport);
        return Dirty;
    }
}
