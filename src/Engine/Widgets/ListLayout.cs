namespace Engine;

/// <summary>Arranges its object's children in a row or column.</summary>
public sealed class ListLayout : Component
{
    public bool IsVertical { get; set; } = true;

    public float Gap { get; set; }

    /// <summary>The padding left, bottom, right and top.</summary>
    public Vector4 Padding { get; set; }

    /// <summary>The alignment across the list: 0 left or top, 1 right or bottom.</summary>
    public float Align { get; set; } = 0.5f;

    /// <summary>Whether the object's length is adjusted to the list.</summary>
    public bool FitsSelf { get; set; }

    protected internal override void OnEnabled() => Rebuild();

    protected internal override void OnAfterFrame() => Rebuild();

    /// <summary>Updates the layout immediately.</summary>
    public void Rebuild()
    {
        if (Owner.Rect is not { } container)
            return;
        var place = IsVertical ? Padding.w : Padding.x;
        var count = 0;
        foreach (var child in Owner.Children)
        {
            if (!child.ActiveSelf || child.Rect is not { } rect)
                continue;
            if (count++ > 0)
                place += Gap;
            var across = IsVertical
                ? Padding.x + (container.Width - Padding.x - Padding.z - rect.Width) * Align
                : Padding.w + (container.Height - Padding.w - Padding.y - rect.Height) * Align;
            rect.PlaceFromUpperLeft(IsVertical ? across : place, IsVertical ? place : across);
            place += IsVertical ? rect.Height : rect.Width;
        }
        if (!FitsSelf)
            return;
        if (IsVertical)
            container.Height = place + Padding.y;
        else
            container.Width = place + Padding.z;
    }
}
