namespace Plume;

/// <summary>A sprite in the scene ("Sprite") whose picture and material are loaded by path.</summary>
public class UISprite : UIBase
{
    public string resPath = "";
    public string materialPath = "";

    /// <summary>The material's path is the name of one that such widgets share.</summary>
    public bool isBuildInMasterial;

    private string _currentResPath = "";
    private string _currentMaterialPath = "";
    private SpriteRenderer? _render;

    protected override void InitPrivate()
    {
        _render = Owner.Get<SpriteRenderer>();
        var isKept = GameSetting.Instance.WIP_UI_RESPATH_OPTIMIZE;
        _currentResPath = isKept && _render?.Sprite is not { IsUsable: false } ? resPath : "";
        _currentMaterialPath = isKept && !isBuildInMasterial ? materialPath : "";
        _resManager = CBus.Instance.GetManager("ResManager", false) as ResManager;
        if (isBuildInMasterial && _resManager is not null && _render?.Material is { } material && !_resManager.CheckBuildInMaterial(materialPath))
            _resManager.AddBuildInMaterial(materialPath, material);
        base.InitPrivate();
    }

    public override void LoadDefaultRes()
    {
        if (!isBuildInMasterial)
            SetMaterial(materialPath);
        else if (_render is not null && _resManager!.CheckBuildInMaterial(materialPath))
            _render.Material = _resManager.GetBuildInMaterial(materialPath);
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
        Init();
        if (_render is null || path == _currentMaterialPath)
            return;
        _render.Material = LoadWidgetRes<Material>(path);
        _currentMaterialPath = path;
    }

    public void SetSprite(string url)
    {
        Init();
        if (_render is null || _resManager is null || IsShown(url, _currentResPath, _render.Sprite))
            return;
        _render.Sprite = LoadWidgetRes<Sprite>(url);
        _currentResPath = url;
    }
}
