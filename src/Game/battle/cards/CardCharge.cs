/// <summary>A card that becomes the next one of its chain when it is charged.</summary>
public class CardCharge(CardChargeCA ca) : Card(ca)
{
    public int chargeTotal;
    public int currentCharge;

    public new CardChargeCA ca => (CardChargeCA)base.ca;

    public override void InitParams()
    {
        base.InitParams();
        (chargeTotal, currentCharge) = (ca.chargeTotal, ca.currentCharge);
    }

    public bool IsChargeable() => ca.chargeSkillId.id > 0;
}

/// <summary>The record of a card that becomes another one when it is charged.</summary>
public class CardChargeCA : CardCA
{
    /// <summary>The skill whose card comes next; none at the end of the chain.</summary>
    [Heading("充能", After = nameof(isNotDiscard))]
    [Reference<SkillFactory>("充能变成的卡牌技能")] public FactoryOrder chargeSkillId = new();

    [Property("总共可充能次数", IsDarken = true)] public int chargeTotal;
    [Property("当前充能层数", IsDarken = true)] public int currentCharge;
}
