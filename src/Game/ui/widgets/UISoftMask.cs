using Matrix4x4 = System.Numerics.Matrix4x4;

namespace Plume;

/// <summary>
/// Fades images towards the edges of its rectangle ("SoftMask"). All images share one material, so if several masks use the same one,
/// only the mask that was placed last is correct.
/// </summary>
public class UISoftMask : UIBase
{
    private const string DefaultMaterial = "Default UI Material";

    public Material? maskMaterial;
    public string maskResPath = "";
    public string materialPath = "";

    /// <summary>Images that are always masked.</summary>
    public Graphic[] staticMaskableList = [];

    /// <summary>Objects whose present descendants are masked, too.</summary>
    public SceneObject[] dynamicMaskableList = [];

    private readonly List<Graphic> _masked = [];
    private string _currentMaskMaterialPath = "";
    private Matrix4x4 _placed;

    /// <summary>Applies the mask to all images that exist now.</summary>
    public void MaskAllManaged()
    {
        RefreshManaged();
        SetMaterials(maskMaterial);
    }

    public void ResetAllManaged() => SetMaterials(null);

    public void SetMaskMaterial(string path)
    {
        if (path == _currentMaskMaterialPath || _resManager is null)
            return;
        maskMaterial = LoadWidgetRes<Material>(path);
        _currentMaskMaterialPath = path;
    }

    /// <summary>Updates the material if the mask has moved; this also happens at the end of each frame.</summary>
    public void RefreshMaskPosition()
    {
        if (_placed != Owner.ToWorld && Alive(maskMaterial))
            SetPlace(maskMaterial);
    }

    /// <summary>Selects the visible images below the mask that have no material of their own.</summary>
    public void SetAllChildImg() => staticMaskableList = [.. Owner.GetAllBelow<Graphic>().Where(IsPlain)];

    public override void LoadDefaultRes()
    {
        base.LoadDefaultRes();
        RefreshManaged();
        SetMaskMaterial(materialPath);
        if (Alive(maskMaterial))
            SetMask(maskMaterial);
    }

    public override void ReleaseRes()
    {
        ResetAllManaged();
        _masked.Clear();
        SetMaskMaterial("");
        _placed = default;
        base.ReleaseRes();
    }

    // A new window size moves the whole canvas, and the mask with it.
    protected override void OnAfterFrame() => RefreshMaskPosition();

    protected override void OnDestroyed()
    {
        _masked.Clear();
        base.OnDestroyed();
    }

    private void RefreshManaged()
    {
        _masked.Clear();
        _masked.AddRange(staticMaskableList);
        foreach (var place in dynamicMaskableList)
            foreach (var child in place.Children)
                _masked.AddRange(child.GetAllBelow<Graphic>(includeInactive: true));
    }

    private void SetMaterials(Material? material)
    {
        foreach (var picture in _masked)
            if (Alive(picture))
                picture.Material = material;
    }

    private void SetMask(Material material)
    {
        var area = Rect!.Local;
        material.Values.Set(SoftMaskIds.Mask_Rect, new Vector4(area.x, area.y, area.Right, area.Top));
        material.Values.Set(SoftMaskIds.Mask_RectUV, new Vector4(0, 0, 1, 1));
        SetPlace(material);
    }

    // Canvases pass their vertices to shaders in world space.
    private void SetPlace(Material material)
    {
        _placed = Owner.ToWorld;
        if (Matrix4x4.Invert(_placed, out var toMask))
            material.Values.Set(SoftMaskIds.Mask_PosWSToMask, toMask);
    }

    private static bool IsPlain(Graphic picture) =>
        !(picture is Image or RawImage && (picture.Color.a == 0 || picture.Material is { Name: not DefaultMaterial }))
        && picture.Get<UIEmpty4Raycast>() is null && picture.Get<Mask>() is null;
}
