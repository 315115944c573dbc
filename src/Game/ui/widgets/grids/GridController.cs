namespace Plume;

/// <summary>A long list that fills a cell only when it gets another item.</summary>
public class GridController : RecyclingGrid
{
    /// <summary>Scrolls from right to left.</summary>
    public bool IsRevert;

    private string? _parentParam;
    private bool[] _isShown = [];

    protected override bool IsReversed => IsRevert;

    /// <summary>Sets the number of items; only cells that get another item are filled.</summary>
    public virtual void SetDataCount(int dataCount)
    {
        if (dataCount == DataCount)
            return;
        ThisFrameFlag.SetDataCount = true;
        DataCount = dataCount;
        LayOut();
        CellPositionMove();
    }

    /// <summary>Sets the same text as "ParentParam" in the view tables of all cells.</summary>
    public void SetParentParam(string text)
    {
        _parentParam = text;
        foreach (var element in _elements ?? [])
            element.Set("ParentParam", _parentParam);
    }

    public override void CellPositionMove()
    {
        var low = Across * ViewFirstRowOrColumn;
        var high = Math.Min(DataCount, Across * EndRowOrColumn);
        if (_isShown.Length < high - low)
            _isShown = new bool[high - low];
        Array.Clear(_isShown);
        for (var place = _itemList.Count - 1; place >= 0; place--)
        {
            var item = _itemList[place];
            if (item.Index < low || item.Index >= high)
            {
                Recycle(place);
                continue;
            }
            _isShown[item.Index - low] = true;
            item.Owner.LocalPosition = CalDataPos(item.Index / Across, item.Index % Across);
        }
        CreateItems(low, high, _isShown);
    }

    protected override void InitPrivate()
    {
        base.InitPrivate();
        TakeCells();
        CalculateViewPortInfo();
    }

    protected override void _RefreshAllShowElement(int first)
    {
        SortOut();
        for (var index = first; index < first + _items.Length; index++)
        {
            var place = index % _items.Length;
            var item = _items[place];
            // The script may have changed the list while it filled another cell.
            if (index < DataCount && item.Index == index)
                _setElement?.Invoke(TableOf(place), index + 1);
            item.Owner.SetActive(item.Index >= 0 && item.Index < DataCount);
        }
    }
}
