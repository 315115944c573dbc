/// <summary>The record of a sequence of pictures.</summary>
public class EffectFrameSequenceCA : EffectCA
{
    public List<EffectFrameSequenceFVO> pathList = [];
}
