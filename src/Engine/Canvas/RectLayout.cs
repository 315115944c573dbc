namespace Engine;

/// <summary>An object's rectangle on a canvas: two anchors inside the parent's rectangle, a pivot, and offsets from them.</summary>
public sealed class RectLayout : Component
{
    private Vector2 _anchorMin = new(0.5f, 0.5f);
    private Vector2 _anchorMax = new(0.5f, 0.5f);
    private Vector2 _pivot = new(0.5f, 0.5f);
    private Vector2 _anchoredPosition;
    private Vector2 _sizeDelta = new(100, 100);
    private Vector2 _size;
    private Rect _lastLocal;

    /// <summary>The lower left anchor, as a fraction of the parent's rectangle.</summary>
    public Vector2 AnchorMin { get => _anchorMin; set => Change(ref _anchorMin, value); }

    /// <summary>The upper right anchor, as a fraction of the parent's rectangle.</summary>
    public Vector2 AnchorMax { get => _anchorMax; set => Change(ref _anchorMax, value); }

    /// <summary>The point of the rectangle, as a fraction of its size, that is placed at the object's position.</summary>
    public Vector2 Pivot { get => _pivot; set => Change(ref _pivot, value); }

    /// <summary>The pivot's offset from its reference point between the anchors.</summary>
    public Vector2 AnchoredPosition { get => _anchoredPosition; set => Change(ref _anchoredPosition, value); }

    /// <summary>The difference between the rectangle's size and the distance between its anchors.</summary>
    public Vector2 SizeDelta { get => _sizeDelta; set => Change(ref _sizeDelta, value); }

    /// <summary>The rectangle's size; setting it keeps the anchors and changes <see cref="SizeDelta"/>.</summary>
    public Vector2 Size { get => _size; set => SizeDelta = value - ParentRect.Size * (_anchorMax - _anchorMin); }

    public float Width { get => _size.x; set => Size = new(value, _size.y); }

    public float Height { get => _size.y; set => Size = new(_size.x, value); }

    /// <summary>The rectangle in the object's own space, where the pivot is the origin.</summary>
    public Rect Local => new(-_pivot.x * _size.x, -_pivot.y * _size.y, _size.x, _size.y);

    /// <summary>The lower left corner's distance from the lower left anchor.</summary>
    public Vector2 OffsetMin
    {
        get => _anchoredPosition - _sizeDelta * _pivot;
        set
        {
            var change = value - OffsetMin;
            _sizeDelta -= change;
            _anchoredPosition += change * (Vector2.One - _pivot);
            Refresh();
        }
    }

    /// <summary>The upper right corner's distance from the upper right anchor.</summary>
    public Vector2 OffsetMax
    {
        get => _anchoredPosition + _sizeDelta * (Vector2.One - _pivot);
        set
        {
            var change = value - OffsetMax;
            _sizeDelta += change;
            _anchoredPosition += change * _pivot;
            Refresh();
        }
    }

    /// <summary>Anchors to the parent's whole rectangle with the given distances to its sides.</summary>
    public void Fill(float left = 0, float bottom = 0, float right = 0, float top = 0)
    {
        _anchorMin = Vector2.Zero;
        _anchorMax = Vector2.One;
        _sizeDelta = new(-left - right, -bottom - top);
        _anchoredPosition = new(left * (1 - _pivot.x) - right * _pivot.x, bottom * (1 - _pivot.y) - top * _pivot.y);
        Refresh();
    }

    /// <summary>Sets the distances of the rectangle's left and upper side from the parent's.</summary>
    public void PlaceFromUpperLeft(float x, float y)
    {
        var parent = ParentRect;
        var corner = new Vector2(parent.x + x + _pivot.x * _size.x, parent.Top - y - (1 - _pivot.y) * _size.y);
        AnchoredPosition = corner - AnchorPoint();
    }

    /// <summary>The corners in world space: lower left, upper left, upper right, lower right.</summary>
    public void WorldCorners(Span<Vector3> corners)
    {
        var local = Local;
        corners[0] = Owner.ToWorldPoint(new(local.x, local.y, 0));
        corners[1] = Owner.ToWorldPoint(new(local.x, local.Top, 0));
        corners[2] = Owner.ToWorldPoint(new(local.Right, local.Top, 0));
        corners[3] = Owner.ToWorldPoint(new(local.Right, local.y, 0));
    }

    internal void ParentChanged() => Refresh();

    /// <summary>Copies the settings without placing the copy: its object may not exist yet, or the caller refreshes it.</summary>
    internal void CopyTo(RectLayout copy)
    {
        copy.Enabled = Enabled;
        copy._anchorMin = _anchorMin;
        copy._anchorMax = _anchorMax;
        copy._pivot = _pivot;
        copy._anchoredPosition = _anchoredPosition;
        copy._sizeDelta = _sizeDelta;
    }

    /// <summary>Copies the settings to another rectangle, and updates its object.</summary>
    internal void PlaceAlike(RectLayout other)
    {
        CopyTo(other);
        other.Refresh();
    }

    /// <summary>Called after the object's local position was set: updates the offset.</summary>
    internal void PositionSet()
    {
        var place = Owner.LocalPosition;
        _anchoredPosition = new Vector2(place.x, place.y) - AnchorPoint();
    }

    private Rect ParentRect => Owner.Parent?.Rect?.Local ?? default;

    private void Change(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        field = value;
        Refresh();
    }

    private Vector2 AnchorPoint()
    {
        var parent = ParentRect;
        return parent.Min + parent.Size * (_anchorMin + (_anchorMax - _anchorMin) * _pivot);
    }

    private void Refresh()
    {
        if (Owner is null)
            return;
        var place = AnchorPoint() + _anchoredPosition;
        Owner.PlaceByRect(place.x, place.y);
        _size = ParentRect.Size * (_anchorMax - _anchorMin) + _sizeDelta;
        // If only the position changes, the children need no new layout.
        if (_lastLocal == Local)
            return;
        _lastLocal = Local;
        foreach (var child in Owner.Children)
            child.Rect?.ParentChanged();
    }
}
