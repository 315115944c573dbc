namespace Engine;

/// <summary>Arranges its object's children in rows of equal cells.</summary>
public sealed class GridLayout : Component
{
    public Vector2 CellSize { get; set; } = new(100, 100);

    public Vector2 Gap { get; set; }

    /// <summary>The padding left, bottom, right and top.</summary>
    public Vector4 Padding { get; set; }

    /// <summary>The number of columns; 0 for as many as fit.</summary>
    public int Columns { get; set; }

    /// <summary>Whether the object's height is adjusted to the rows.</summary>
    public bool FitsSelf { get; set; }

    protected internal override void OnEnabled() => Rebuild();

    protected internal override void OnAfterFrame() => Rebuild();

    /// <summary>Updates the layout immediately.</summary>
    public void Rebuild()
    {
        if (Owner.Rect is not { } container)
            return;
        var room = container.Width - Padding.x - Padding.z + Gap.x;
        var columns = Columns > 0 ? Columns : Math.Max(1, (int)((room + 0.01f) / (CellSize.x + Gap.x)));
        var count = 0;
        foreach (var child in Owner.Children)
        {
            if (!child.ActiveSelf || child.Rect is not { } rect)
                continue;
            rect.Size = CellSize;
            rect.PlaceFromUpperLeft(Padding.x + count % columns * (CellSize.x + Gap.x), Padding.w + count / columns * (CellSize.y + Gap.y));
            count++;
        }
        var rows = (count + columns - 1) / columns;
        if (FitsSelf)
            container.Height = Padding.w + Padding.y + MathF.Max(0, rows * (CellSize.y + Gap.y) - Gap.y);
    }
}
