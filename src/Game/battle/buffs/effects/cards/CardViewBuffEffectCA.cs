/// <summary>The record of effects on a card.</summary>
public class CardViewBuffEffectCA : BuffSustainCA
{
    public List<CardViewBuffEffectFVO> effectList = [];

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        foreach (var row in effectList)
        {
            handler.AddId(row.effectId);
            handler.AddId(row.leaderEffectId);
        }
    }
}
