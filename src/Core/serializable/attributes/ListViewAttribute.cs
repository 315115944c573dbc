/*
 * Describes a list field: the name of the key in its elements, whether it can be sorted, and its
 * paging. Sorting comes from the options alone.
 */
using QV.Core.GUIEx.Protocol.Attribute;
using QV.Core.Serializable.Protocol.Attribute;

namespace QV.Core.Serializable.Attribute;

/// <summary>A list, optionally in pages.</summary>
public class ListViewAttribute(
    string? caption, string? elementKey, GUIOperateOptions options = GUIOperateOptions.None, int pageSize = 10, bool pageable = false,
    bool drawFromEngine = true) : SBodyAttribute(caption, null, null, options, drawFromEngine), IListViewAttribute
{
    private readonly bool _pageable = pageable;

    public string? ElementKey { get; } = elementKey;
    public bool Sortable => Has(GUIOperateOptions.Sortable);
    /// <summary>
    /// Either source is enough, so passing false doesn't turn off a Pageable flag in the options.
    /// </summary>
    public bool Pageable => _pageable || Has(GUIOperateOptions.Pageable);
    public int PageSize { get; } = pageSize;
}
