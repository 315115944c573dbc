namespace Plume;

/// <summary>Shows a whole texture ("RawImg"), or that of a sprite, loaded by path.</summary>
public class UIRawImg : PictureWidget
{
    /// <summary>Whether <see cref="resPath"/> names a texture or a sprite.</summary>
    public bool isTexture = true;

    private RawImage? _image;

    public RawImage? RawImg { get { Init(); return _image; } }

    protected override bool HasPlace => _image is not null;

    protected override bool IsIntact => Alive(_image?.Texture);

    protected override Material? Surface { set => _image!.Material = value; }

    protected override void InitPrivate()
    {
        _image = Owner.Get<RawImage>();
        base.InitPrivate();
    }

    public void SetTexture2D(string url) => SetPicture(url);

    public void SetTexture2D(Texture? texture) => SetTexture(texture);

    public void SetTexture(Texture? texture)
    {
        if (Alive(texture) && RawImg is not null)
            _image!.Texture = texture;
    }

    public void ClearSprite()
    {
        if (RawImg is not null)
            _image!.Texture = null;
        ForgetPaths();
    }

    public void SetEnable(bool isEnable) => Enabled = isEnable;

    public void SetColor(string colorStr)
    {
        Color.TryParse(colorStr, out var color);
        SetColor(color);
    }

    public void SetColor(Color color) => RawImg!.Color = color;

    public override void SetAlpha(float alpha) => RawImg!.Color = RawImg.Color.WithAlpha(alpha);

    public void SetNativeSize()
    {
        if (RawImg!.Texture is { } texture)
            _image!.Rect.Size = new(texture.Width, texture.Height);
    }

    public void SetPos(float x, float y) => RawImg!.Rect.AnchoredPosition = new(x, y);

    public int GetImgHeight() => RawImg!.Texture!.Height;

    public int GetImgWidht() => RawImg!.Texture!.Width;

    public void SetRotate(float z) => Owner.EulerAngles = new(0, 0, z);

    public void SetImgWidthAndHeight(float width, float height) => RawImg!.Rect.SizeDelta = new(width, height);

    protected override bool Show(string path)
    {
        if (path == "" || isTexture)
            _image!.Texture = LoadWidgetRes<Texture>(path);
        else if (_resManager!.GetRes<Sprite>(path, root) is { } sprite)
            _image!.Texture = sprite.Texture;
        else
            return false;
        return true;
    }
}
