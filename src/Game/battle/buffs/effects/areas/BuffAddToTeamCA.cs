/// <summary>The record of a buff for the player's side.</summary>
public class BuffAddToTeamCA : BuffBaseCA
{
    public FactoryOrder buffId = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(buffId);
    }
}
