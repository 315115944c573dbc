/// <summary>A place for a sequence of pictures, which others show.</summary>
public class EffectFrameSequence : EffectBase
{
    public new EffectFrameSequenceCA ca = null!;

    public EffectFrameSequence(EffectFrameSequenceCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (EffectFrameSequenceCA)base.ca;
    }
}
