namespace Plume;

/// <summary>Shows a whole texture ("RawImg"), or that of a sprite, loaded by path.</summary>
public class UIRawImg : UIBase
{
    public string resPath = "";
    public string materialPath = "";

    /// <summary>Whether <see cref="resPath"/> names a texture or a sprite.</summary>
    public bool isTexture = true;

    private string _currentResPath = "";
    private string _currentMaterialPath = "";
    private RawImage? _img;

    public RawImage? RawImg { get { Init(); return _img; } }

    protected override void InitPrivate()
    {
        _img = Owner.Get<RawImage>();
        var isKept = GameSetting.Instance.WIP_UI_RESPATH_OPTIMIZE;
        _currentResPath = isKept && Alive(_img?.Texture) ? resPath : "";
        _currentMaterialPath = isKept ? materialPath : "";
        base.InitPrivate();
    }

    public override void LoadDefaultRes()
    {
        SetMaterial(materialPath);
        SetTexture2D(resPath);
        base.LoadDefaultRes();
    }

    public override void ReleaseRes()
    {
        SetMaterial("");
        SetTexture2D("");
        base.ReleaseRes();
    }

    public void SetMaterial(string path)
    {
        if (RawImg is null || _resManager is null || path == _currentMaterialPath)
            return;
        _img!.Material = LoadWidgetRes<Material>(path);
        _currentMaterialPath = path;
    }

    public void SetTexture2D(string url)
    {
        if (RawImg is null || _resManager is null || url == _currentResPath && (url == "" || Alive(_img!.Texture)))
            return;
        if (url == "" || isTexture)
            _img!.Texture = LoadWidgetRes<Texture>(url);
        else if (_resManager.GetRes<Sprite>(url, root) is { } sprite)
            _img!.Texture = sprite.Texture;
        else
            return;
        _currentResPath = url;
    }

    public void SetTexture2D(Texture? texture) => SetTexture(texture);

    public void SetTexture(Texture? texture)
    {
        if (Alive(texture) && RawImg is not null)
            _img!.Texture = texture;
    }

    public void ClearSprite()
    {
        if (RawImg is not null)
            _img!.Texture = null;
        _currentResPath = _currentMaterialPath = "";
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
            _img!.Rect.Size = new(texture.Width, texture.Height);
    }

    public void SetPos(float x, float y) => RawImg!.Rect.AnchoredPosition = new(x, y);

    public int GetImgHeight() => RawImg!.Texture!.Height;

    public int GetImgWidht() => RawImg!.Texture!.Width;

    public void SetRotate(float z) => Owner.EulerAngles = new(0, 0, z);

    public void SetImgWidthAndHeight(float w, float h) => RawImg!.Rect.SizeDelta = new(w, h);
}
