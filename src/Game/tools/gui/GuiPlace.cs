using Matrix4x4 = System.Numerics.Matrix4x4;

/// <summary>The layout of a group while it is drawn. Positions are relative to its upper left corner.</summary>
/// <param name="Origin">The position of that corner in the whole panel.</param>
internal sealed record GuiPlace(SceneObject Owner, GuiPlace? Outer, Vector2 Origin, GuiStyle Style, bool IsVertical, GuiOption[] Options)
{
    private Matrix4x4 _drawnWith = Matrix4x4.Identity;

    /// <summary>The number of widgets up to now.</summary>
    public int Count { get; set; }

    public Vector2 Next { get; private set; } = new(Style.Padding.Left, Style.Padding.Top);

    public Vector2 Used { get; private set; }

    /// <summary>The scroll view, if the group is its content.</summary>
    public SceneObject? View { get; init; }

    /// <summary>Whether it has a position of its own, outside of the layout around it.</summary>
    public bool IsFixed { get; init; }

    /// <summary>Places a widget at a distance from the corner, and applies the matrix.</summary>
    public void Put(SceneObject thing, Vector2 corner, Matrix4x4 matrix)
    {
        // The matrix of the first widget in a group also applies to the group itself and its edges.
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

    /// <summary>Moves the position of the next widget past one of the given size.</summary>
    public void Advance(Vector2 size)
    {
        Used = new(MathF.Max(Used.x, Next.x + size.x), MathF.Max(Used.y, Next.y + size.y));
        Next = IsVertical ? new(Next.x, Next.y + size.y) : new(Next.x + size.x, Next.y);
    }
}
