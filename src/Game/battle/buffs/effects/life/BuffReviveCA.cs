/// <summary>The record of a return.</summary>
public class BuffReviveCA : BuffBaseCA
{
    public FactoryOrder buffId = new();

    /// <summary>A tree of buffs branches at whether anybody has come back.</summary>
    public bool isReviveCondition;

    public bool isUseTargetPosition;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(buffId);
    }
}
