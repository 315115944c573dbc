/// <summary>The record of a sequence of pictures.</summary>
public class EffectFrameSequenceCA : EffectCA
{
    public List<EffectFrameSequenceFVO> pathList = [];

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        foreach (var row in pathList)
            handler.AddRes(row.resUrl);
    }
}
