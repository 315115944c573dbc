/// <summary>The record of a card that becomes another one when it is charged.</summary>
public class CardChargeCA : CardCA
{
    /// <summary>The skill whose card comes next; none at the end of the chain.</summary>
    public FactoryOrder chargeSkillId = new();

    public int chargeTotal;
    public int currentCharge;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(chargeSkillId);
    }
}
