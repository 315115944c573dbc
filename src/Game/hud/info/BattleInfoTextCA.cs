/// <summary>The record of a floating word.</summary>
public class BattleInfoTextCA : BattleInfoBaseCA
{
    public FactoryOrder textId = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(textId);
    }
}
