using Plume;

// Dragging, and snapping to a page afterwards.
public partial class PageController
{
    public override void FixedUpdate()
    {
        base.FixedUpdate();
        if (!isInited || !_isScroll)
            return;
        try
        {
            TellWay();
            FollowDrag();
        }
        catch (Exception failure)
        {
            Log.Error(failure.Message);
        }
    }

    public override void OnDisable()
    {
        EndSnap();
        ScrollRect?.Stop();
    }

    protected virtual void OnBeginDrag()
    {
        _isScroll = true;
        _snapState = SnapState.None;
        _pageDragBeginEvent?.Invoke((IsVertical ? Way : -Way) / Step);
    }

    protected virtual void OnDrag()
    {
        if (ScrollDirect == ScrollDirect.None)
            return;
        if (Way > _wayToLast)
            RectTransform.AnchoredPosition = PlaceAt(_wayToLast);
        else
            UpdateScale();
    }

    protected virtual void OnEndDrag()
    {
        if (!isSnap || _items.Length == 0)
            return;
        _snapState = SnapState.Inertia;
        LetTouch(false);
    }

    protected override void Approach(Vector2 place)
    {
        EndSnap();
        base.Approach(place);
    }

    protected override void JumpTo(float way)
    {
        EndSnap();
        base.JumpTo(way);
    }

    private void EndSnap()
    {
        if (_snapState == SnapState.None)
            return;
        _snapState = SnapState.None;
        _isScroll = false;
        LetTouch(true);
    }

    private void OnDragged(PointerKind kind)
    {
        if (kind == PointerKind.BeginDrag)
            OnBeginDrag();
        else if (kind == PointerKind.Drag)
            OnDrag();
        else
            OnEndDrag();
    }

    private void FollowDrag()
    {
        // The nearest page is drawn above its neighbours.
        var nearest = GetChildByIndex((int)MathF.Round(MathF.Abs(Way) / Step));
        if (nearest is not null && nearest.Parent!.Children[^1] != nearest)
            nearest.SetAsLastSibling();
        if (Way <= _wayToLast)
            UpdateScale();
        if (_snapState == SnapState.Inertia)
        {
            var speed = ScrollRect!.Velocity;
            if (MathF.Abs(IsVertical ? speed.y : speed.x) < SnapReverseSpeed)
                BeginReverse();
        }
        else if (_snapState == SnapState.Reverse)
            Reverse();
    }

    private void BeginReverse()
    {
        _snapState = SnapState.Reverse;
        ScrollRect!.Stop();
        // Half way between two pages the first one wins.
        Index = Math.Clamp((int)MathF.Ceiling(Way / Step - 0.5f), 0, Math.Max(0, DataCount - 1));
        _snapTarget = Step * Index;
    }

    private void Reverse()
    {
        var way = Way;
        if (MathF.Abs(way - _snapTarget) >= 1)
        {
            TellWay();
            MoveContent(PlaceAt(way + (_snapTarget - way) * 0.2f));
            return;
        }
        MoveContent(PlaceAt(_snapTarget));
        EndSnap();
        ScrollRect!.Stop();
        UpdateScale();
        _pageDragCompleteEvent?.Invoke(Index);
    }

    private void TellWay() => _pageDragEvent?.Invoke((IsVertical ? Way : MathF.Abs(Way)) / Step);

    private void LetTouch(bool isOn)
    {
        if (Alive(CanvasGroup))
            CanvasGroup.CatchesPointer = isOn;
    }
}
