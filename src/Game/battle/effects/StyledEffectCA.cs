/// <summary>
/// The record of an effect that says how figures are coloured and move while they are shown. Times are frames of the figure
/// before it is stretched, colours go to 255.
/// </summary>
public class StyledEffectCA : EffectCA
{
    /// <summary>How many frames the figure is stretched to; below 1 it stays as it is.</summary>
    public int scaleFrame;

    public bool isChangeColor;
    public int r;
    public int g;
    public int b;
    public int a;

    public bool isChangeAlpha;
    public int startFrameAlpha;
    public int endFrameAlpha;
    public int startAlpha;
    public int endAlpha;

    public bool isChangeScale;
    public int startFrameScale;
    public int endFrameScale;
    public double startScaleX;
    public double endScaleX;
    public double startScaleY;
    public double endScaleY;

    public bool isPositionTween;
    public int startFramePositionTween;
    public int endFramePositionTween;
    public double startSpeedX;
    public double randomSpeedX;
    public double startSpeedY;
    public double randomSpeedY;

    public bool isRotationTween;
    public int startFrameRotationTween;
    public int endFrameRotationTween;
    public double startRotationSpeed;
    public double randomRotationSpeed;

    /// <summary>Gives a figure all of it.</summary>
    public void Style(SkelEffect effect)
    {
        effect.SetScaleFrame(scaleFrame);
        if (isChangeColor)
            effect.SetColor(r, g, b, a);
        if (isChangeAlpha)
            effect.SetAlphaTween(startFrameAlpha, endFrameAlpha, startAlpha / 255f, endAlpha / 255f);
        if (isChangeScale)
            effect.SetScaleTween(startFrameScale, endFrameScale, (float)startScaleX, (float)endScaleX, (float)startScaleY, (float)endScaleY);
        if (isPositionTween)
            effect.SetPositionTween(startFramePositionTween, endFramePositionTween, (float)startSpeedX, (float)randomSpeedX, (float)startSpeedY, (float)randomSpeedY);
        if (isRotationTween)
            effect.SetRotationTween(startFrameRotationTween, endFrameRotationTween, (float)startRotationSpeed, (float)randomRotationSpeed);
    }
}
