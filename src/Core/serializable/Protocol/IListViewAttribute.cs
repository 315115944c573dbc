namespace QV.Core.Serializable.Protocol.Attribute;

/// <summary>How a list is shown.</summary>
public interface IListViewAttribute
{
    string? ElementKey { get; }
    bool Searchable { get; }
    bool Sortable { get; }
    bool Pageable { get; }
    int PageSize { get; }
}
