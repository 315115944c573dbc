using System.Collections;

namespace Plume;

/// <summary>A long list that fills all cells of its window anew whenever a line enters it.</summary>
public class GridControllerNew : RecyclingGrid
{
    protected override bool PlacesByAnchors => StartCorner is GridPivot.Left or GridPivot.Right;

    protected override bool StaysWhenShort => false;

    /// <summary>Says how many items there are, at most once in a fixed step.</summary>
    /// <param name="refresh">Measures the content anew even when the number is the same.</param>
    public virtual void SetDataCount(int dataCount, bool refresh = false)
    {
        if (ThisFrameFlag.SetDataCount)
            return;
        ThisFrameFlag.SetDataCount = true;
        if (dataCount != DataCount || refresh)
        {
            DataCount = dataCount;
            SetContentWidthOrHeight(keepsOwn: true);
            StayInside();
            InitCorner();
        }
        CellPositionMove();
    }

    /// <summary>Runs a routine that ends with the grid.</summary>
    public Routine? StartC(IEnumerator enumerator) => Partner.Manager<CoroutineManager>().Reg(this, enumerator);

    public void StopC(Routine? coroutine) => Partner.Manager<CoroutineManager>().Stop(this, coroutine);

    public override void CellPositionMove()
    {
        RecycleAll();
        var high = Math.Min(DataCount, Across * EndRowOrColumn);
        for (var index = Across * ViewFirstRowOrColumn; index < high; index++)
            CreateItem(index);
    }

    /// <summary>The window is measured only when the object starts.</summary>
    public override void Starting()
    {
        base.Starting();
        CalculateViewPortInfo();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        Partner.ManagerOrNone<CoroutineManager>()?.UnReg(this);
    }

    protected override void InitPrivate()
    {
        base.InitPrivate();
        TakeCells();
    }

    protected override void _RefreshAllShowElement(int first)
    {
        RecycleAll();
        for (var index = first; index < first + _items.Length && index < DataCount; index++)
            CreateItem(index);
    }

    private void RecycleAll()
    {
        for (var place = _itemList.Count - 1; place >= 0; place--)
            Recycle(place);
    }
}
