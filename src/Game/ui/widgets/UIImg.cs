namespace Plume;

/// <summary>An image ("Img") whose sprite and material are loaded by path.</summary>
public class UIImg : SpriteWidget
{
    private Image? _image;

    public Image? Img { get { Init(); return _image; } }

    protected override bool HasPlace => _image is not null;

    protected override Sprite? Sprite { get => _image?.Sprite; set => _image!.Sprite = value; }

    protected override Material? Surface { set => _image!.Material = value; }

    protected override void InitPrivate()
    {
        _image = Owner.Get<Image>();
        base.InitPrivate();
    }

    public void SetTexture2D(Texture? texture)
    {
        if (Alive(texture) && Img is not null)
            _image!.Sprite = new(texture) { Pivot = default };
    }

    public void ClearSprite()
    {
        if (Img is not null)
            _image!.Sprite = null;
        ForgetPaths();
    }

    public void SetFilledImgAmount(float amount)
    {
        if (Img is { Kind: ImageKind.Filled or ImageKind.Radial })
            _image!.FillAmount = amount;
    }

    public void SetEnable(bool isEnable) => Enabled = isEnable;

    public void SetColor(string colorStr)
    {
        Color.TryParse(colorStr, out var color);
        SetColor(color);
    }

    public void SetColor(Color color) => Img!.Color = color;

    public override void SetAlpha(float alpha) => Img!.Color = Img.Color.WithAlpha(alpha);

    public void SetNativeSize() => Img!.SetNativeSize();

    public void SetPos(float x, float y) => Img!.Rect.AnchoredPosition = new(x, y);

    public int GetImgHeight() => (int)Img!.Rect.SizeDelta.y;

    public int GetImgWidht() => (int)Img!.Rect.SizeDelta.x;

    public void SetRotate(float z) => Owner.EulerAngles = new(0, 0, z);

    public void SetImgWidthAndHeight(float width, float height) => Img!.Rect.SizeDelta = new(width, height);

    public Vector2 GetSize() => Img!.Rect.SizeDelta;
}
