using Engine;
using QV.Core.Common.Protocol.Data;
using QV.Core.Extend;
using QV.Core.Utils;

namespace QV.Core.Common.Data;

/// <summary>A record whose public fields are serialised.</summary>
public abstract class JsonData : DataBase, IJsonData
{
    public abstract override string? ToString();

    public virtual void Init() { }

    public virtual void Reset()
    {
        Clear();
        Init();
    }

    /// <summary>Copies a valid record's values and returns whether that changed one; an import doesn't count as a change.</summary>
    public virtual bool ApplyData(IJsonData? data, bool import)
    {
        if (data is not { Valid: true })
            return false;
        Dirty = false;
        CopyValues(data, import);
        return Dirty;
    }

    /// <summary>Copies each value with <see cref="UpdateValue{T}"/> or <see cref="UpdateNested"/>.</summary>
    protected virtual void CopyValues(IJsonData data, bool import) { }

    /// <summary>Returns the new value of a field and marks the record as dirty if it differs.</summary>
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

    /// <summary>Copies the values of a nested record; a change there makes this record dirty, too.</summary>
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
