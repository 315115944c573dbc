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
    public virtual bool ApplyData(IJsonData? data, bool import)
    {
        Dirty = false;
        return false;
    }

    /// <summary>Decides one field and remembers whether it changed.</summary>
    protected T UpdateValue<T>(T current, T next, bool import) where T : struct =>
        Decide(current, next, !EqualityComparer<T>.Default.Equals(current, next), import);

    protected Color UpdateValue(Color current, Color next, bool import) =>
        Decide(current, next, !ColorEx.IsSameColor(current, next), import);

    protected string? UpdateValue(string? current, string? next, bool import) =>
        Decide(current, next, UtilsString.Diff(current, next), import);

    protected List<string> UpdateValue(List<string> current, List<string> next, bool import) =>
        Decide(current, next, UtilsArray.Diff(current, next, true), import);

    protected List<TElement> UpdateValue<TElement>(List<TElement> current, List<TElement> next, bool import)
        where TElement : JsonData, IEquatable<TElement> =>
        Decide(current, next, UtilsArray.Diff(current, next, true), import);

    /// <summary>Applies a nested record, whose change is a change of this one.</summary>
    protected void UpdateNested(IJsonData current, IJsonData? next, bool import)
    {
        if (current.ApplyData(next, false) && !import)
            Dirty = true;
    }

    private T Decide<T>(T current, T wanted, bool differs, bool import)
    {
        if (differs && !import)
            Dirty = true;
        return differs ? wanted : current;
    }
}
