using QV.Core.Common.Protocol.Data;
using QV.Core.Extend;
using QV.Core.Utils;

namespace QV.Core.Common.Data;

/// <summary>A record that holds a list of records with keys.</summary>
public abstract class ListJsonData<TList, TElement> : JsonData<TList>, IListJsonData<TElement>
    where TList : JsonData
    where TElement : JsonData, IListElement, IEquatable<TElement>
{
    public List<TElement> list = [];

    public virtual List<TElement> List => list;
    public virtual int Count => list.Count;

    public virtual void AddElements(List<TElement>? elements)
    {
        if (elements is not { Count: > 0 })
            return;
        if (list.Count == 0)
        {
            list.AddRange(elements);
            return;
        }
        foreach (var element in elements.ToArray())
        {
            if (element is not { Valid: true })
                continue;
            if (Distinct && Exist(element.Key, out var stored))
                stored!.ApplyData(element, false);
            else
                list.Add(element);
        }
    }

    public virtual void Sort(bool ascending) => list = [.. list.Order(element => element.Key, ascending)];

    public virtual bool Distinct => true;

    public virtual bool Exist(string? key, out TElement? target)
    {
        target = string.IsNullOrEmpty(key) ? null : list.Find(element => element is { Valid: true } && element.Key == key);
        return target != null;
    }

    public virtual void AddElement(TElement? added)
    {
        if (added is not { Valid: true } || (Distinct && list.Exists(element => element != null && element.Equals(added))))
            return;
        list.Add(added);
    }

    public override void Clear()
    {
        base.Clear();
        list.Clear();
    }

    protected override void CopyValues(IJsonData data, bool import)
    {
        if (data is not IListJsonData<TElement> other || !UtilsArray.Diff(list, other.List, true))
            return;
        TElement[] elements = [.. other.List];
        list.Clear();
        list.AddRange(elements);
        Dirty = !import;
    }
}
