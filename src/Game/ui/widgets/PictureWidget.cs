namespace Plume;

/// <summary>The base of widgets that load an image and a material by path. The same path is loaded again only if the image was unloaded.</summary>
public abstract class PictureWidget : UIBase
{
    public string resPath = "";
    public string materialPath = "";

    private string _currentResPath = "";
    private string _currentMaterialPath = "";

    /// <summary>Whether the component that shows the image exists.</summary>
    protected abstract bool HasPlace { get; }

    /// <summary>Whether the present image is still loaded.</summary>
    protected abstract bool IsIntact { get; }

    /// <summary>Whether <see cref="materialPath"/> is a path to load from.</summary>
    protected virtual bool LoadsMaterial => true;

    protected abstract Material? Surface { set; }

    /// <summary>Loads and shows an image. Returns false if nothing has changed.</summary>
    protected abstract bool Show(string path);

    protected override void InitPrivate()
    {
        var isKept = GameSetting.Instance.WIP_UI_RESPATH_OPTIMIZE;
        _currentResPath = isKept && IsIntact ? resPath : "";
        _currentMaterialPath = isKept && LoadsMaterial ? materialPath : "";
        base.InitPrivate();
    }

    public override void LoadDefaultRes()
    {
        if (LoadsMaterial)
            SetMaterial(materialPath);
        SetPicture(resPath);
        base.LoadDefaultRes();
    }

    public override void ReleaseRes()
    {
        SetMaterial("");
        SetPicture("");
        base.ReleaseRes();
    }

    public void SetMaterial(string path)
    {
        Init();
        if (!HasPlace || _resManager is null || path == _currentMaterialPath)
            return;
        Surface = LoadWidgetRes<Material>(path);
        _currentMaterialPath = path;
    }

    protected void SetPicture(string path)
    {
        Init();
        if (HasPlace && _resManager is not null && (path != _currentResPath || path != "" && !IsIntact) && Show(path))
            _currentResPath = path;
    }

    protected void ForgetPaths() => _currentResPath = _currentMaterialPath = "";
}
