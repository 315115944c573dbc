namespace tarn.home;

public partial class HomeCamera
{
    private const float LineWidth = 3;

    private static readonly Color LineColor = new(1, 0.92156863f, 0.015686275f);

    private SceneObject? _outlined;

    /// <summary>The object to outline, if any.</summary>
    public SceneObject? renderSceneObject
    {
        get => _outlined;
        set
        {
            _outlined = value;
            if (value is not null || Get<HomeOutline>() is not null)
                Owner.GetOrAdd<HomeOutline>().Enabled = value is not null;
        }
    }

    /// <summary>The materials for the object's silhouette, and for the outline around it.</summary>
    public Material? OccMaterial { get; set; } = new("Shape");

    public Material? OutLineMaterial { get; set; } = new("Contour");

    /// <summary>Draws the outline over a rendered picture; without an outline the picture stays as it is.</summary>
    internal void DrawOutline(Texture source, Texture target)
    {
        if (!Alive(_outlined) || OutLineMaterial is not { } line || !Alive(additionalCamera))
            return;
        MoveAdditionalCamera();
        var tempRT = Graphics.GetTemporary(source.Width, source.Height);
        additionalCamera.DrawNow(tempRT, _outlined, OccMaterial);
        line.Values.Set("_SceneTex", source);
        line.Values.Set("_Color", LineColor);
        line.Values.Set("_Width", LineWidth);
        Graphics.Blit(tempRT, target, line);
        Graphics.Release(tempRT);
    }
}
