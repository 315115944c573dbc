namespace QV.Core.Common.Protocol.Data;

/// <summary>A record that holds a list of records with keys.</summary>
public interface IListJsonData<TElement>
{
    List<TElement> List { get; }
    int Count { get; }
    bool Distinct { get; }

    void AddElement(TElement? iElement);
    void AddElements(List<TElement>? iElements);
    void Sort(bool iAscending);
}
