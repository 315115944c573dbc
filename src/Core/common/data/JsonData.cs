using Engine;
using QV.Core.Common.Protocol.Data;
using QV.Core.Extend;
using QV.Core.Utils;

namespace QV.Core.Common.Data;

/// <summary>A record whose public fields are its stored form.</summary>
public abstract class JsonData : DataBase, IJsonData
{
    public abstract override string? ToString();

    public virtual void Init() { }

    public virtual void Reset()
    {
        Clear();
        Init();
    }

    /// <summary>Takes over another record's values; an import does so without marking this one as changed.</summary>
    public virtual bool ApplyData(IJsonData? iData, bool iImport)
    {
        Dirty = false;
        return false;
    }

    /// <summary>Decides one field and remembers whether it changed.</summary>
    protected T UpdateValue<T>(T iCurValue, T iDstValue, bool iImport) where T : struct =>
        Decide(iCurValue, iDstValue, !EqualityComparer<T>.Default.Equals(iCurValue, iDstValue), iImport);

    protected Color UpdateValue(Color iCurValue, Color iDstValue, bool iImport) =>
        Decide(iCurValue, iDstValue, !ColorEx.IsSameColor(iCurValue, iDstValue), iImport);

    protected string? UpdateValue(string? iCurValue, string? iDstValue, bool iImport) =>
        Decide(iCurValue, iDstValue, UtilsString.Diff(iCurValue, iDstValue), iImport);

    protected List<string> UpdateValue(List<string> iCurValue, List<string> iDstValue, bool iImport) =>
        Decide(iCurValue, iDstValue, UtilsArray.Diff(iCurValue, iDstValue, true), iImport);

    protected List<TElement> UpdateValue<TElement>(List<TElement> iCurValue, List<TElement> iDstValue, bool iImport)
        where TElement : JsonData, IEquatable<TElement> =>
        Decide(iCurValue, iDstValue, UtilsArray.Diff(iCurValue, iDstValue, true), iImport);

    /// <summary>Applies a nested record, whose change is a change of this one.</summary>
    protected void UpdateNested(IJsonData iCurValue, IJsonData? iDstValue, bool iImport)
    {
        if (iCurValue.ApplyData(iDstValue, false) && !iImport)
            Dirty = true;
    }

    private T Decide<T>(T current, T wanted, bool differs, bool import)
    {
        if (differs && !import)
            Dirty = true;
        return differs ? wanted : current;
    }
}
