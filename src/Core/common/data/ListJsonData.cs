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

    public virtual void AddElements(List<TElement>? iElements)
    {
        if (iElements is not { Count: > 0 })
            return;
        if (list.Count == 0)
        {
            list.AddRange(iElements);
            return;
        }
        foreach (var element in iElements.ToArray())
        {
            if (element is not { Valid: true })
                continue;
            if (Distinct && Exist(element.Key, out var stored))
                stored!.ApplyData(element, false);
            else
                list.Add(element);
        }
    }

    public virtual void Sort(bool iAscending) => list = [.. list.Order(element => element.Key, iAscending)];

    public virtual bool Distinct => true;

    public virtual bool Exist(string? iKey, out TElement? oTarget)
    {
        oTarget = string.IsNullOrEmpty(iKey) ? null : list.Find(element => element is { Valid: true } && element.Key == iKey);
        return oTarget != null;
    }

    public virtual void AddElement(TElement? iElement)
    {
        if (iElement is not { Valid: true } || (Distinct && list.Exists(element => element != null && element.Equals(iElement))))
            return;
        list.Add(iElement);
    }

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
        if (iData is IListJsonData<TElement> other && UtilsArray.Diff(list, other.List, true))
        {
            TElement[] elements = [.. other.List];
            list.Clear();
            list.AddRange(elements);
            Dirty = !iImport;
        }
        return Dirty;
    }
}
