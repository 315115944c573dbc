/// <summary>The record of additional blows.</summary>
public class BuffAdditionalAttackCA : BuffSustainCA
{
    public List<BuffAdditionalAttackFVO> additionalBuffList = [];

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        foreach (var row in additionalBuffList)
            handler.AddId(row.additionalBuffId);
    }
}
