using System.Collections;

namespace Plume;

// Which part of the list shows.
public abstract partial class RecyclingGrid
{
    /// <summary>The content has moved.</summary>
    public virtual void HandleScrollEvent(Vector2 value)
    {
        var first = Math.Max(0, GetPosIndex());
        if (first == ViewFirstRowOrColumn)
            return;
        ViewFirstRowOrColumn = first;
        CellPositionMove();
    }

    /// <summary>Scrolls softly until an item stands as far down the window as in the list.</summary>
    public void LocateElement(int idx)
    {
        if (ThisFrameFlag.LocateElement || DataCount == 0)
            return;
        var way = MathF.Max(0, contentInfo.OffsetWidthOrHeight) * Math.Clamp((float)idx / DataCount, 0, 1);
        Approach(PlaceAt(way));
    }

    public void MoveToTop() => JumpTo(0);

    /// <summary>Puts the line of an item, counted from 1, at the window's start.</summary>
    public void MoveToPos(int index)
    {
        if (index <= 0 || DataCount == 0 || Across == 0)
            return;
        var lines = (DataCount + Across - 1) / Across;
        var share = (float)((index - 1) / Across) / lines;
        var (content, own, window) = (RectTransform, Rect!, ViewportRect.Local);
        if (ScrollDirect == ScrollDirect.Horizontal)
            JumpTo(MathF.Min(share * content.Width, content.Width - own.Width - window.x - window.Right));
        else if (content.Height > own.Height || !StaysWhenShort)
            JumpTo(MathF.Min(share * content.Height, content.Height - own.Height - window.y - window.Top));
    }

    /// <summary>How far a vertical grid has scrolled, to keep another one in step.</summary>
    public float GetSyncProgress() => RectTransform.Height > 0 ? RectTransform.AnchoredPosition.y / RectTransform.Height : 0;

    public void SetSyncProgress(float point, float offset) =>
        RectTransform.AnchoredPosition = RectTransform.AnchoredPosition with { y = (RectTransform.Height - 2 * Padding.top - offset) * point };

    /// <summary>The lines of a horizontal grid.</summary>
    public int GetRow() => _viewPortInfo.RowNum == 0 ? 0 : (DataCount + _viewPortInfo.RowNum - 1) / _viewPortInfo.RowNum;

    /// <summary>Whether a content that fits into the grid can't be moved to an item.</summary>
    protected virtual bool StaysWhenShort => true;

    /// <summary>Moves the content softly; a hand that takes hold of it ends that.</summary>
    protected void Approach(Vector2 place)
    {
        ThisFrameFlag.LocateElement = true;
        _locating?.Stop();
        _locating = IsActiveAndEnabled ? StartRoutine(Steps(place)) : null;
    }

    /// <summary>Where the content lies when it has moved so far from its start.</summary>
    protected Vector2 PlaceAt(float way) => ScrollDirect switch
    {
        ScrollDirect.Vertical => RectTransform.AnchoredPosition with { y = way },
        ScrollDirect.Horizontal => RectTransform.AnchoredPosition with { x = IsReversed ? way : -way },
        _ => RectTransform.AnchoredPosition,
    };

    protected void JumpTo(float way)
    {
        if (ScrollDirect == ScrollDirect.None)
            return;
        _locating?.Stop();
        ScrollRect?.Stop();
        MoveContent(PlaceAt(way));
    }

    protected void MoveContent(Vector2 place)
    {
        RectTransform.AnchoredPosition = place;
        HandleScrollEvent(ScrollRect?.Position ?? default);
    }

    /// <summary>A list that has become shorter shows its end, and not the emptiness behind it.</summary>
    protected void StayInside()
    {
        var longest = MathF.Max(0, contentInfo.OffsetWidthOrHeight);
        var place = RectTransform.AnchoredPosition;
        var way = ScrollDirect == ScrollDirect.Vertical ? place.y : IsReversed ? place.x : -place.x;
        if (ScrollDirect == ScrollDirect.None || way <= longest)
            return;
        ScrollRect?.Stop();
        RectTransform.AnchoredPosition = PlaceAt(longest);
        ViewFirstRowOrColumn = Math.Max(0, GetPosIndex());
    }

    private IEnumerator Steps(Vector2 place)
    {
        ScrollRect?.Stop();
        while (ScrollRect is not { IsHeld: true })
        {
            var isThere = Vector2.Distance(RectTransform.AnchoredPosition, place) < 1;
            MoveContent(isThere ? place : Vector2.Lerp(RectTransform.AnchoredPosition, place, 0.5f));
            if (isThere)
                break;
            yield return null;
        }
    }

    private int GetPosIndex()
    {
        var place = RectTransform.AnchoredPosition;
        return ScrollDirect switch
        {
            ScrollDirect.Vertical => (int)MathF.Floor(place.y / Pitch.y),
            ScrollDirect.Horizontal => (int)MathF.Floor(place.x / (IsReversed ? Pitch.x : -Pitch.x)),
            _ => 0,
        };
    }
}
