/// <summary>The record of a buff that gives out others again and again.</summary>
public class BuffDotCA : BuffSustainCA
{
    /// <summary>How long the first time takes; less than nothing for as long as the others.</summary>
    public int firstFrame;

    public int intervalFrame;
    public List<BuffDotEffectFVO> dotEffectList = [];

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        AddAll(handler, dotEffectList, static row => row.buffId);
    }
}
