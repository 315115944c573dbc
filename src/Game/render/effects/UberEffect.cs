namespace KxEffect;

/// <summary>Base of the effects that share one last pass over the picture; each sets its own values of it.</summary>
public abstract class UberEffect : ImageEffect
{
    protected UberEffect() => Material = new("Hidden/Kx/UBer");

    protected abstract void SetValues(Texture source, ShaderValues values);

    /// <summary>Runs when the picture is made.</summary>
    protected virtual void Clean() { }

    protected override void Apply(Texture source, Texture target)
    {
        SetValues(source, Material!.Values);
        Graphics.Blit(source, target, Material, 0);
        Clean();
    }
}
