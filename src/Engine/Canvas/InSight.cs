namespace Engine;

/// <summary>Scales down what is in front of a <see cref="Backdrop"/>, with its feet on the same ground, while a narrow window would crop its sides.</summary>
public sealed class InSight : Component
{
    /// <summary>The width of the backdrop that must stay visible.</summary>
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
