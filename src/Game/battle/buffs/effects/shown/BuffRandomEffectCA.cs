/// <summary>The record of several things to see.</summary>
public class BuffRandomEffectCA : BuffBaseCA
{
    public List<BuffRandomEffectFVO> randomEffectList = [];

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        foreach (var row in randomEffectList)
            handler.AddId(row.effectId);
    }
}
