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
        // While the grid is hidden, no step resets the flag.
        if (ThisFrameFlag.SetDataCount && IsActiveAndEnabled)
            return;
        ThisFrameFlag.SetDataCount = true;
        if (dataCount != DataCount || refresh)
        {
            DataCount = dataCount;
            LayOut(keepsOwn: true);
        }
        CellPositionMove();
    }

    /// <summary>Starts a routine that stops when the grid is destroyed.</summary>
    public Routine? StartC(IEnumerator enumerator) => Partner.Manager<CoroutineManager>().Reg(this, enumerator);

    public void StopC(Routine? routine) => Partner.Manager<CoroutineManager>().Stop(this, routine);

    public override void CellPositionMove()
    {
        RecycleAll();
        CreateItems(Across * ViewFirstRowOrColumn, Math.Min(DataCount, Across * EndRowOrColumn));
    }

    /// <summary>The viewport isn't measured before the object starts.</summary>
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
        // Hidden cells stand for no item.
        foreach (var item in _items)
            item.Index = -1;
        CreateItems(first, Math.Min(DataCount, first + _items.Length));
    }

    private void RecycleAll()
    {
        for (var place = _itemList.Count - 1; place >= 0; place--)
            Recycle(place);
    }
}
