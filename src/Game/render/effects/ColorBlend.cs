/// <summary>Blends a background's colour layers over the image, one after the other.</summary>
public class ColorBlend : ImageEffect
{
    private readonly List<Material> _materials = [];

    public void SetPropertiesFromCA(CABase ca)
    {
        if (ca is not BackgroundCA background)
            return;
        foreach (var layer in background.blendList)
        {
            layer.SetColor();
            layer.SetTypeEnum();
        }
        Show(background.blendList);
    }

    public void Show(IEnumerable<BackgroundBlendFVO> layers)
    {
        _materials.Clear();
        foreach (var layer in layers)
        {
            var material = new Material("Shader/PostProcessing/Blend");
            material.Values.Set("_Type", (float)layer.typeEnum);
            material.Values.Set("_BaseColor", layer.color);
            material.Values.Set("_Center", (float)layer.range);
            material.Values.Set("_TGradient", layer.gradient ? 1 : 0);
            material.Values.Set("_IsUpdown", layer.isUpdown ? 1 : 0);
            material.Values.Set("_Opacity", layer.color.a);
            _materials.Add(material);
        }
    }

    protected override void Apply(Texture source, Texture target)
    {
        if (_materials.Count == 0)
        {
            Graphics.Blit(source, target);
            return;
        }
        var last = source;
        for (var i = 0; i < _materials.Count; i++)
        {
            var next = i == _materials.Count - 1 ? target : Graphics.GetTemporary(source.Width, source.Height);
            Graphics.Blit(last, next, _materials[i]);
            if (last != source)
                Graphics.Release(last);
            last = next;
        }
    }
}

/// <summary>The same for scenes that have layers of their own. The game doesn't use this.</summary>
public class ColorBlendBG : ColorBlend
{
    public List<BackgroundBlendFVO> blendDataList = [];

    protected override void OnEnabled() => Show(blendDataList);
}
