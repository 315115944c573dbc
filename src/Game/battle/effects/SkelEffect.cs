/// <summary>An effect that is a figure of bones.</summary>
public class SkelEffect : EffectViewBase
{
    public SkelEffect(SkelEffectCA ca) : base(ca) { }

    /// <summary>How many steps the effect lasts.</summary>
    public void SetTotalFrame(int totalFrame) { }

    public void SetScaleTween(int startFrame, int endFrame, float startScaleX, float endScaleX, float startScaleY, float endScaleY) { }
}
