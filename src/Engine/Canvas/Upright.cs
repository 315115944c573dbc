namespace Engine;

/// <summary>An alternative layout for portrait windows, which have room above and below but little at the sides.</summary>
public sealed class Upright : Component
{
    private RectLayout? _own;
    private Vector3 _ownScale;
    private bool _isMoved;

    /// <summary>The rectangle, in the notation of a template's "rect".</summary>
    public string Rect { get; set; } = "";

    /// <summary>The scale; 0 leaves it unchanged.</summary>
    public float Scale { get; set; }

    protected internal override void OnEnabled() => Choose();

    protected internal override void OnAfterFrame() => Choose();

    private void Choose()
    {
        if (Screen.IsUpright == _isMoved || Owner.Rect is not { } rect)
            return;
        _isMoved = !_isMoved;
        if (!_isMoved)
        {
            _own!.PlaceAlike(rect);
            Owner.LocalScale = _ownScale;
            return;
        }
        rect.CopyTo(_own = new());
        _ownScale = Owner.LocalScale;
        if (Rect != "")
            RectText.Apply(rect, Rect);
        if (Scale > 0)
            Owner.LocalScale = new(Scale, Scale, 1);
    }
}
