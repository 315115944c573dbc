/// <summary>A sequence of pictures. It isn't visible itself; others read the pictures from its record.</summary>
public class EffectFrameSequence(EffectFrameSequenceCA ca) : EffectBase(ca)
{
    public new EffectFrameSequenceCA ca => (EffectFrameSequenceCA)base.ca;
}

/// <summary>The record of a sequence of pictures.</summary>
public class EffectFrameSequenceCA : EffectCA
{
    [Property("素材列表", Columns = "resUrl")] public List<EffectFrameSequenceFVO> pathList = [];
}

/// <summary>One picture of a sequence.</summary>
public class EffectFrameSequenceFVO
{
    [Path("素材地址")] public string resUrl = "";
}
