namespace tarn.home;

/// <summary>Draws the outline of a <see cref="HomeCamera"/>; disabled while there is none.</summary>
public class HomeOutline : ImageEffect
{
    protected override void Apply(Texture source, Texture target) => Owner.Get<HomeCamera>()?.DrawOutline(source, target);
}
