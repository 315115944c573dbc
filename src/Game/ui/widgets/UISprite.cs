namespace Plume;

/// <summary>A sprite in the scene ("Sprite"); the sprite and its material are loaded by path.</summary>
public class UISprite : SpriteWidget
{
    /// <summary>The material's path is the name of a material that such widgets share.</summary>
    public bool isBuildInMasterial;

    private SpriteRenderer? _renderer;

    protected override bool HasPlace => _renderer is not null;

    protected override bool LoadsMaterial => !isBuildInMasterial;

    protected override Sprite? Sprite { get => _renderer?.Sprite; set => _renderer!.Sprite = value; }

    protected override Material? Surface { set => _renderer!.Material = value; }

    protected override void InitPrivate()
    {
        _renderer = Owner.Get<SpriteRenderer>();
        _resManager = Partner.Manager<ResManager>();
        if (isBuildInMasterial && _resManager is not null && _renderer?.Material is { } material && !_resManager.CheckBuildInMaterial(materialPath))
            _resManager.AddBuildInMaterial(materialPath, material);
        base.InitPrivate();
    }

    public override void LoadDefaultRes()
    {
        base.LoadDefaultRes();
        if (isBuildInMasterial && _renderer is not null && _resManager!.CheckBuildInMaterial(materialPath))
            _renderer.Material = _resManager.GetBuildInMaterial(materialPath);
    }
}
