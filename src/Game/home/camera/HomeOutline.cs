namespace tarn.home;

/// <summary>Outlines what a <see cref="HomeCamera"/> shows as chosen; off while that is nothing.</summary>
public class HomeOutline : ImageEffect
{
    protected override void Apply(Texture source, Texture target) => Owner.Get<HomeCamera>()?.DrawOutline(source, target);
}
