/// <summary>The record of effects that are shown together, perhaps several times.</summary>
public class EffectGroupCA : EffectCA
{
    public List<EffectGroupFVO> effectList = [];

    /// <summary>How many more frames pass between two rounds.</summary>
    public int delayFrame;

    /// <summary>How many rounds; one at least.</summary>
    public int playTime;

    /// <summary>Frames from the first effect of a round to its last.</summary>
    public int LongestDelay { get; private set; }

    public override void Init()
    {
        base.Init();
        LongestDelay = effectList.Count == 0 ? 0 : effectList.Max(row => row.delayFrame);
    }

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        foreach (var row in effectList)
            handler.AddId(row.effectId);
    }
}
