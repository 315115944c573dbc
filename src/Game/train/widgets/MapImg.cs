namespace Plume;

/// <summary>An image on the world map ("MapImg").</summary>
public sealed class MapImg : MapBase
{
    private SpriteRenderer? _renderer;
    private string _currentResPath = "";

    protected override void InitPrivate()
    {
        base.InitPrivate();
        _renderer = Owner.Get<SpriteRenderer>();
        _currentResPath = "";
    }

    public void SetSprite(string url)
    {
        if (_renderer is null || url == _currentResPath && (url == "" || _renderer.Sprite is { IsUsable: true }))
            return;
        if (_currentResPath != "")
            _resManager?.UnloadRes(_currentResPath, false, root);
        _renderer.Sprite = LoadWidgetRes<Sprite>(url);
        _currentResPath = url;
    }

    public void SetSprite(Sprite sprite) { }

    /// <summary>Rotates the image by this many degrees.</summary>
    public void Rotate(float speed) => Owner.LocalRotation *= Quaternion.AngleAxis(speed, Vector3.Forward);

    public override void Clear()
    {
        _renderer = null;
        _currentResPath = "";
        base.Clear();
    }
}
