/// <summary>The record of a flash over the whole screen, or of a moment in which its colours are turned round.</summary>
public class EffectShineCA : EffectCA
{
    public int r;
    public int g;
    public int b;
    public int a;
    public int duration;
    public int fadeInFrame;
    public int fadeOutFrame;

    internal Color Color => new(r / 255f, g / 255f, b / 255f);

    internal Swell Swell() => new(a / 255f, fadeInFrame, duration, fadeOutFrame);
}
