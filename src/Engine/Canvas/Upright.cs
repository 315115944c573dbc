namespace Engine;

/// <summary>Lies elsewhere while the window is upright: there is room above and below then, and little beside.</summary>
public sealed class Upright : Component
{
    private RectLayout? _own;
    private Vector3 _ownScale;
    private bool _isMoved;

    /// <summary>Where, in the words of a template's "rect".</summary>
    public string Rect { get; set; } = "";

    /// <summary>How large; 0 leaves the size as it is.</summary>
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
