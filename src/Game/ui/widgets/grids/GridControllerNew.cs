using System.Collections;

namespace Plume;

/// <summary>A long list that fills all visible cells again whenever a line scrolls into view.</summary>
public class GridControllerNew : RecyclingGrid
{
    protected override bool PlacesByAnchors => StartCorner is GridPivot.Left or GridPivot.Right;

    protected override bool StaysWhenShort => false;

    /// <summary>Sets the number of items. Further calls in the same fixed step are ignored.</summary>
    /// <param name="refresh">Recalculates the layout even if the number is the same.</param>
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

    /// <summary>Starts a routine that stops when the grid is destroyed.</summary>
    public Routine? StartC(IEnumerator enumerator) => Partner.Manager<CoroutineManager>().Reg(this, enumerator);

    public void StopC(Routine? routine) => Partner.Manager<CoroutineManager>().Stop(this, routine);

    public override void CellPositionMove()
    {
        RecycleAll();
        var high = Math.Min(DataCount, Across * EndRowOrColumn);
        for (var index = Across * ViewFirstRowOrColumn; index < high; index++)
            CreateItem(index);
    }

    /// <summary>The viewport is measured only here, when the object starts.</summary>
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
