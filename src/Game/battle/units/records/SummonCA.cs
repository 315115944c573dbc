/// <summary>The record of a unit that others call.</summary>
public class SummonCA : UnitCA
{
    public FactoryOrder ownerDeadAddBuffID = new();
    public FactoryOrder deadAddBuffToOwner = new();
    public FactoryOrder fightEndBuffId = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        // The three buffs are handed over whether or not the record sets them, so AddId also
        // receives orders that were left at their default.
        handler.AddId(ownerDeadAddBuffID);
        handler.AddId(deadAddBuffToOwner);
        handler.AddId(fightEndBuffId);
    }
}
