using Matrix4x4 = System.Numerics.Matrix4x4;

/// <summary>A group while it is drawn: where its next widget goes, and how much room it takes so far. Distances count from its upper left corner.</summary>
/// <param name="Origin">Where the corner lies in the whole panel.</param>
internal sealed record GuiPlace(SceneObject Owner, GuiPlace? Outer, Vector2 Origin, GuiStyle Style, bool IsVertical, GuiOption[] Options)
{
    private Matrix4x4 _drawnWith = Matrix4x4.Identity;

    /// <summary>How many widgets it has so far.</summary>
    public int Count { get; set; }

    public Vector2 Next { get; private set; } = new(Style.Padding.Left, Style.Padding.Top);

    public Vector2 Used { get; private set; }

    /// <summary>The view, when what is in the group moves behind a window.</summary>
    public SceneObject? View { get; init; }

    /// <summary>Whether it lies at a place of its own, beside those that follow one another.</summary>
    public bool IsFixed { get; init; }

    /// <summary>Puts a widget so far right of and below the corner, as the present matrix says.</summary>
    public void Put(SceneObject thing, Vector2 corner, Matrix4x4 matrix)
    {
        // What is drawn first in a group decides how large the group itself is drawn, with its edges.
        if (Count == 1 && Outer is not null && matrix != _drawnWith)
        {
            _drawnWith = matrix;
            Outer.Put(View ?? Owner, Origin - Outer.Origin, matrix);
        }
        Matrix4x4.Invert(_drawnWith, out var back);
        var from = Origin + corner;
        var own = matrix * back;
        var moved = System.Numerics.Vector2.Transform(new(from.x, from.y), own);
        thing.Rect!.AnchoredPosition = new(moved.X - Origin.x, Origin.y - moved.Y);
        thing.LocalScale = new(own.M11, own.M22, 1);
    }

    /// <summary>Goes on behind or below a widget of a size.</summary>
    public void Advance(Vector2 size)
    {
        Used = new(MathF.Max(Used.x, Next.x + size.x), MathF.Max(Used.y, Next.y + size.y));
        Next = IsVertical ? new(Next.x, Next.y + size.y) : new(Next.x + size.x, Next.y);
    }
}
