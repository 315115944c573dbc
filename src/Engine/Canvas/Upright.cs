namespace Engine;

/// <summary>An alternative layout for portrait windows, which have room above and below but little at the sides.</summary>
public sealed class Upright : Component
{
    private RectLayout? _landscapeRect;
    private Vector3 _landscapeScale;
    private bool _isPortrait;

    /// <summary>The rectangle, in the notation of a template's "rect".</summary>
    public string Rect { get; set; } = "";

    /// <summary>The scale; 0 leaves it unchanged.</summary>
    public float Scale { get; set; }

    protected internal override void OnEnabled() => Choose();

    protected internal override void OnAfterFrame() => Choose();

    private void Choose()
    {
        if (Screen.IsUpright == _isPortrait || Owner.Rect is not { } rect)
            return;
        _isPortrait = !_isPortrait;
        if (!_isPortrait)
        {
            _landscapeRect!.PlaceAlike(rect);
            Owner.LocalScale = _landscapeScale;
            return;
        }
        rect.CopyTo(_landscapeRect = new());
        _landscapeScale = Owner.LocalScale;
        if (Rect != "")
            RectText.Apply(rect, Rect);
        if (Scale > 0)
            Owner.LocalScale = new(Scale, Scale, 1);
    }
}
