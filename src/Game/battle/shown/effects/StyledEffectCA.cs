using static EffectFactory;

/// <summary>
/// The record of an effect with tweens for the colour and movement of skeletons. Times are frames of the animation
/// before it is stretched, colours range from 0 to 255.
/// </summary>
public class StyledEffectCA : EffectCA
{
    /// <summary>The duration in frames to which the animation is stretched; below 1 it is unchanged.</summary>
    [Property("缩放后帧数|小于1不生效", For = Styled, After = nameof(sortOrder))] public int scaleFrame;

    [Property("使用改色", For = Skel, After = nameof(isFollowByFootPoint))]
    [Property("改色|只对Skel特效生效", For = Bombs)]
    public bool isChangeColor;

    [Property("R|0-255", For = Styled)] public int r;
    [Property("G|0-255", For = Styled)] public int g;
    [Property("B|0-255", For = Styled)] public int b;
    [Property("A|0-255", For = Styled)] public int a;

    [Property("Alpha缓动", For = Skel)]
    [Property("Alpha缓动|只对Skel特效生效", For = Bombs)]
    public bool isChangeAlpha;

    [Property("开始帧数|受到时间缩放影响", For = Styled)] public int startFrameAlpha;
    [Property("结束帧数|受到时间缩放影响", For = Styled)] public int endFrameAlpha;
    [Property("开始Alpha|0-255", For = Styled)] public int startAlpha;
    [Property("结束Alpha|0-255", For = Styled)] public int endAlpha;

    [Property("Scale缓动", For = Skel)]
    [Property("Scale缓动|只对Skel特效生效", For = Bombs)]
    public bool isChangeScale;

    [Property("开始帧数|受到时间缩放影响", For = Styled)] public int startFrameScale;
    [Property("结束帧数|受到时间缩放影响", For = Styled)] public int endFrameScale;
    [Property("开始ScaleX|和特效缩放叠加", For = Styled)] public double startScaleX;
    [Property("结束ScaleX|和特效缩放叠加", For = Styled)] public double endScaleX;
    [Property("开始ScaleY|和特效缩放叠加", For = Styled)] public double startScaleY;
    [Property("结束ScaleY|和特效缩放叠加", For = Styled)] public double endScaleY;

    [Property("位置缓动", For = Styled)] public bool isPositionTween;

    [Property("开始帧数|受到时间缩放影响", For = Styled)] public int startFramePositionTween;
    [Property("结束帧数|受到时间缩放影响", For = Styled)] public int endFramePositionTween;
    [Property("起始X轴速度", For = Styled)] public double startSpeedX;
    [Property("X轴速度范围", For = Styled)] public double randomSpeedX;
    [Property("Y轴起始速度", For = Styled)] public double startSpeedY;
    [Property("Y轴速度范围", For = Styled)] public double randomSpeedY;

    [Property("角度缓动", For = Styled)] public bool isRotationTween;

    [Property("开始帧数|受到时间缩放影响", For = Styled)] public int startFrameRotationTween;
    [Property("结束帧数|受到时间缩放影响", For = Styled)] public int endFrameRotationTween;
    [Property("起始角度", For = Styled)] public double startRotationSpeed;
    [Property("角度范围", For = Styled)] public double randomRotationSpeed;

    /// <summary>Applies the record's colours and tweens to a skeleton.</summary>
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
