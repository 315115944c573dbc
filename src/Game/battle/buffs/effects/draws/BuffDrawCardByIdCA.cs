/// <summary>The record of the cards of one skill.</summary>
public class BuffDrawCardByIdCA : BuffDrawCardBaseCA
{
    public FactoryOrder skillId = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(skillId);
    }
}
