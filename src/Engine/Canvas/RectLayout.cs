namespace Engine;

/// <summary>An object's rectangle on a canvas: two anchors inside the parent's rectangle, a pivot, and offsets from them.</summary>
public sealed class RectLayout : Component
{
    private Vector2 anchorMin = new(0.5f, 0.5f);
    private Vector2 anchorMax = new(0.5f, 0.5f);
    private Vector2 pivot = new(0.5f, 0.5f);
    private Vector2 anchoredPosition;
    private Vector2 sizeDelta = new(100, 100);
    private Vector2 size;
    private Rect told;

    /// <summary>Raised after the rectangle's size has changed.</summary>
    public event Action? Resized;

    /// <summary>The lower left anchor, as a share of the parent's rectangle.</summary>
    public Vector2 AnchorMin { get => anchorMin; set => Change(ref anchorMin, value); }

    /// <summary>The upper right anchor, as a share of the parent's rectangle.</summary>
    public Vector2 AnchorMax { get => anchorMax; set => Change(ref anchorMax, value); }

    /// <summary>The point of the rectangle, as a share of its size, that lies on the object's position.</summary>
    public Vector2 Pivot { get => pivot; set => Change(ref pivot, value); }

    /// <summary>The pivot's distance from its place between the anchors.</summary>
    public Vector2 AnchoredPosition { get => anchoredPosition; set => Change(ref anchoredPosition, value); }

    /// <summary>How much larger the rectangle is than the stretch between its anchors.</summary>
    public Vector2 SizeDelta { get => sizeDelta; set => Change(ref sizeDelta, value); }

    /// <summary>The rectangle's size; a write keeps the anchors and changes <see cref="SizeDelta"/>.</summary>
    public Vector2 Size { get => size; set => SizeDelta = value - ParentRect.Size * (anchorMax - anchorMin); }

    public float Width { get => size.x; set => Size = new(value, size.y); }

    public float Height { get => size.y; set => Size = new(size.x, value); }

    /// <summary>The rectangle in the object's own space, where the pivot is the origin.</summary>
    public Rect Local => new(-pivot.x * size.x, -pivot.y * size.y, size.x, size.y);

    /// <summary>The lower left corner's distance from the lower left anchor.</summary>
    public Vector2 OffsetMin
    {
        get => anchoredPosition - sizeDelta * pivot;
        set
        {
            var change = value - OffsetMin;
            sizeDelta -= change;
            anchoredPosition += change * (Vector2.One - pivot);
            Refresh();
        }
    }

    /// <summary>The upper right corner's distance from the upper right anchor.</summary>
    public Vector2 OffsetMax
    {
        get => anchoredPosition + sizeDelta * (Vector2.One - pivot);
        set
        {
            var change = value - OffsetMax;
            sizeDelta += change;
            anchoredPosition += change * pivot;
            Refresh();
        }
    }

    /// <summary>Grows with every change of size or pivot.</summary>
    public int Version { get; private set; }

    /// <summary>Anchors to the parent's whole rectangle with the given distances to its sides.</summary>
    public void Fill(float left = 0, float bottom = 0, float right = 0, float top = 0)
    {
        anchorMin = Vector2.Zero;
        anchorMax = Vector2.One;
        sizeDelta = new(-left - right, -bottom - top);
        anchoredPosition = new(left * (1 - pivot.x) - right * pivot.x, bottom * (1 - pivot.y) - top * pivot.y);
        Refresh();
    }

    /// <summary>Puts the rectangle's upper left corner so far right of and below the parent's.</summary>
    public void PlaceFromUpperLeft(float x, float y)
    {
        var parent = ParentRect;
        var corner = new Vector2(parent.x + x + pivot.x * size.x, parent.Top - y - (1 - pivot.y) * size.y);
        AnchoredPosition = corner - AnchorPoint();
    }

    /// <summary>The corners in the world: lower left, upper left, upper right, lower right.</summary>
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
        copy.anchorMin = anchorMin;
        copy.anchorMax = anchorMax;
        copy.pivot = pivot;
        copy.anchoredPosition = anchoredPosition;
        copy.sizeDelta = sizeDelta;
    }

    /// <summary>Copies the settings to another rectangle and places it accordingly.</summary>
    internal void PlaceAlike(RectLayout other)
    {
        CopyTo(other);
        other.Refresh();
    }

    /// <summary>The object's local position was written: the offset follows.</summary>
    internal void PositionSet()
    {
        var place = Owner.LocalPosition;
        anchoredPosition = new Vector2(place.x, place.y) - AnchorPoint();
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
        return parent.Min + parent.Size * (anchorMin + (anchorMax - anchorMin) * pivot);
    }

    private void Refresh()
    {
        if (Owner is null)
            return;
        var newSize = ParentRect.Size * (anchorMax - anchorMin) + sizeDelta;
        var place = AnchorPoint() + anchoredPosition;
        Owner.PlaceByRect(place.x, place.y);
        var resized = newSize != size;
        size = newSize;
        // A rectangle that only moves takes its children with it as they are.
        if (told == Local)
            return;
        told = Local;
        Version++;
        foreach (var child in Owner.Children)
            child.Rect?.ParentChanged();
        if (resized)
            Guard.Run(Resized);
    }
}
