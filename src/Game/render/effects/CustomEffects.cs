using KxEffect;

/// <summary>Chromatic aberration alone.</summary>
public class CustomPostProcessing : UberEffect
{
    public float intensity;

    protected override void SetValues(Texture source, ShaderValues values) => values.Set("_ChromaticAberration_Amount", intensity * 0.05f);
}

/// <summary>Base of effects with a shader of their own.</summary>
public abstract class CustomImageEffectBase : ImageEffect
{
    protected CustomImageEffectBase() => Material = new(ShaderName);

    public abstract string ShaderName { get; }

    protected abstract void UpdateMaterial();

    protected override void Apply(Texture source, Texture target)
    {
        UpdateMaterial();
        base.Apply(source, target);
    }
}

/// <summary>The scan lines of a video tape.</summary>
public class VHSEffect : CustomImageEffectBase
{
    public float ScanPower;

    public override string ShaderName => "CustomFilter/VHS";

    protected override void UpdateMaterial() => Material!.Values.Set("_ScanPower", ScanPower);
}
