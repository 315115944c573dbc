namespace Plume;

/// <summary>An image ("Img") whose picture and material are loaded by path.</summary>
public class UIImg : UIBase
{
    public string resPath = "";
    public string materialPath = "";

    private string _currentResPath = "";
    private string _currentMaterialPath = "";
    private Image? _img;

    public Image? Img { get { Init(); return _img; } }

    protected override void InitPrivate()
    {
        _img = Owner.Get<Image>();
        var isKept = GameSetting.Instance.WIP_UI_RESPATH_OPTIMIZE;
        _currentResPath = isKept && _img?.Sprite is not { IsUsable: false } ? resPath : "";
        _currentMaterialPath = isKept ? materialPath : "";
        base.InitPrivate();
    }

    public override void LoadDefaultRes()
    {
        SetMaterial(materialPath);
        SetSprite(resPath);
        base.LoadDefaultRes();
    }

    public override void ReleaseRes()
    {
        SetMaterial("");
        SetSprite("");
        base.ReleaseRes();
    }

    public void SetMaterial(string path)
    {
        if (Img is null || _resManager is null || path == _currentMaterialPath)
            return;
        _img!.Material = LoadWidgetRes<Material>(path);
        _currentMaterialPath = path;
    }

    public void SetSprite(string url)
    {
        if (Img is null || _resManager is null || IsShown(url, _currentResPath, _img!.Sprite))
            return;
        _img.Sprite = LoadWidgetRes<Sprite>(url);
        _currentResPath = url;
    }

    public void SetTexture2D(Texture? texture)
    {
        if (Alive(texture) && Img is not null)
            _img!.Sprite = new(texture) { Pivot = default };
    }

    public void ClearSprite()
    {
        if (Img is not null)
            _img!.Sprite = null;
        _currentResPath = _currentMaterialPath = "";
    }

    public void SetFilledImgAmount(float amount)
    {
        if (Img is { Kind: ImageKind.Filled or ImageKind.Radial })
            _img!.FillAmount = amount;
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

    public void SetImgWidthAndHeight(float w, float h) => Img!.Rect.SizeDelta = new(w, h);

    public Vector2 GetSize() => Img!.Rect.SizeDelta;
}
