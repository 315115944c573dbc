namespace KxEffect;

/// <summary>Base of the effects that share the final pass; each sets its own uniforms of it.</summary>
public abstract class UberEffect : ImageEffect
{
    protected UberEffect() => Material = new("Hidden/Kx/UBer");

    protected abstract void SetValues(Texture source, ShaderValues values);

    /// <summary>Called after the image has been rendered.</summary>
    protected virtual void Clean() { }

    protected override void Apply(Texture source, Texture target)
    {
        SetValues(source, Material!.Values);
        Graphics.Blit(source, target, Material, PassFor(Material.Values));
        Clean();
    }

    /// <summary>The shader pass with only those effects that are in use.</summary>
    internal static int PassFor(ShaderValues values)
    {
        var (lens, light) = (values.GetVector(LocalShaderIDs.Distortion_Amount), values.GetVector(LocalShaderIDs.Bloom_Settings));
        return (lens.w != 0 ? 1 : 0)
            | (values.GetVector(LocalShaderIDs.ChromaticAberration_Amount).x != 0 ? 2 : 0)
            | (light is { w: > 0, y: not 0 } ? 4 : 0)
            | (values.GetVector(LocalShaderIDs.Lut2D_Params).x != 0 ? 8 : 0)
            | (values.GetVector(LocalShaderIDs.Vignette_Settings).x != 0 ? 16 : 0);
    }
}
