namespace Engine;

/// <summary>Makes what stands before a <see cref="Backdrop"/> smaller, on the same ground, as long as a narrow window would cut its sides off.</summary>
public sealed class InSight : Component
{
    /// <summary>How much of the backdrop's width has to be seen.</summary>
    public float Width { get; set; } = Screen.DesignWidth;

    /// <summary>How high above the object's lower edge the ground is.</summary>
    public float Ground { get; set; }

    protected internal override void OnEnabled() => Fit();

    protected internal override void OnAfterFrame() => Fit();

    private void Fit()
    {
        if (Owner.Rect is not { } rect || Owner.GetAbove<Backdrop>() is not { Owner: { Parent.Rect: { Width: > 0 } window } backdrop })
            return;
        var scale = MathF.Min(1, window.Width / backdrop.LocalScale.x / Width);
        var change = scale - Owner.LocalScale.x;
        if (change == 0)
            return;
        Owner.LocalScale = new(scale, scale, 1);
        rect.AnchoredPosition += new Vector2(0, change * (rect.Pivot.y * rect.Height - Ground));
    }
}
