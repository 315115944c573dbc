namespace QV.Core.Common.Protocol.Data;

/// <summary>A record that holds a list of records with keys.</summary>
public interface IListJsonData<TElement>
{
    List<TElement> List { get; }
    int Count { get; }
    bool Distinct { get; }

    void AddElement(TElement? element);
    void AddElements(List<TElement>? elements);
    void Sort(bool ascending);
}
