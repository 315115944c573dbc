using System.Collections;

namespace Plume;

// Scrolling.
public abstract partial class RecyclingGrid
{
    /// <summary>Called when the content has moved.</summary>
    public virtual void HandleScrollEvent(Vector2 value)
    {
        var first = Math.Max(0, GetPosIndex());
        if (first == ViewFirstRowOrColumn)
            return;
        ViewFirstRowOrColumn = first;
        CellPositionMove();
    }

    /// <summary>Scrolls smoothly to an item. Its index as a fraction of all items gives the scroll position.</summary>
    public void LocateElement(int index)
    {
        if (ThisFrameFlag.LocateElement || DataCount == 0)
            return;
        var way = MathF.Max(0, contentInfo.OffsetWidthOrHeight) * Math.Clamp((float)index / DataCount, 0, 1);
        Approach(PlaceAt(way));
    }

    public void MoveToTop() => JumpTo(0);

    /// <summary>Jumps to the line of an item, counted from 1.</summary>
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

    /// <summary>The scroll position of a vertical grid, to synchronise another one with it.</summary>
    public float GetSyncProgress() => RectTransform.Height > 0 ? RectTransform.AnchoredPosition.y / RectTransform.Height : 0;

    public void SetSyncProgress(float point, float offset) =>
        RectTransform.AnchoredPosition = RectTransform.AnchoredPosition with { y = (RectTransform.Height - 2 * Padding.top - offset) * point };

    /// <summary>The number of lines in a horizontal grid.</summary>
    public int GetRow() => _viewPortInfo.RowNum == 0 ? 0 : (DataCount + _viewPortInfo.RowNum - 1) / _viewPortInfo.RowNum;

    /// <summary>Whether <see cref="MoveToPos"/> leaves a vertical list alone that fits into the grid.</summary>
    protected virtual bool StaysWhenShort => true;

    /// <summary>Scrolls smoothly to a position, until the player holds the content.</summary>
    protected virtual void Approach(Vector2 place)
    {
        ThisFrameFlag.LocateElement = true;
        _locating?.Stop();
        _locating = IsActiveAndEnabled ? StartRoutine(Steps(place)) : null;
    }

    /// <summary>The content's position after scrolling by a distance from its start.</summary>
    protected Vector2 PlaceAt(float way) => ScrollDirect switch
    {
        ScrollDirect.Vertical => RectTransform.AnchoredPosition with { y = way },
        ScrollDirect.Horizontal => RectTransform.AnchoredPosition with { x = IsReversed ? way : -way },
        _ => RectTransform.AnchoredPosition,
    };

    protected virtual void JumpTo(float way)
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

    /// <summary>Limits the scroll position when the list has become shorter.</summary>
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
        while (ScrollRect is not { IsHeld: true })
        {
            // The wheel would pull in another direction.
            ScrollRect?.Stop();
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
