/// <summary>The record of a film over the battle.</summary>
public class UIMovieEffectCA : EffectCA
{
    public string resUrl = "";
    public string videoUrl = "";
    public int duration;
    public int fadeInFrame;
    public int fadeOutFrame;
    public double videoOffsetX;
    public double videoOffsetY;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        // Keeps whatever the base collects; the picture and the film are then added by path, even
        // when a record leaves one of them empty.
        base.GetBattleResPath(handler);
        handler.AddRes(resUrl);
        handler.AddRes(videoUrl);
    }
}
