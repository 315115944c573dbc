using QV.Core.GUIEx.Protocol.Attribute;
using QV.Core.Serializable.Protocol.Attribute;

namespace QV.Core.Serializable.Attribute;

/// <summary>A list, perhaps in pages.</summary>
public class ListViewAttribute(
    string? iCaption, string? iElementKey, GUIOperateOptions iOptions = GUIOperateOptions.None, int iPageSize = 10, bool iPageable = false,
    bool iDrawFromEngine = true) : SBodyAttribute(iCaption, null, null, iOptions, iDrawFromEngine), IListViewAttribute
{
    private readonly bool _pageable = iPageable;

    public string? ElementKey { get; } = iElementKey;
    public bool Sortable => Has(GUIOperateOptions.Sortable);
    public bool Pageable => _pageable || Has(GUIOperateOptions.Pageable);
    public int PageSize { get; } = iPageSize;
}
