/// <summary>A card that becomes the next one of its chain when it is charged.</summary>
public class CardCharge : Card
{
    public new CardChargeCA ca = null!;
    public int chargeTotal;
    public int currentCharge;

    public CardCharge(CardChargeCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (CardChargeCA)base.ca;
    }

    public override void InitParams()
    {
        base.InitParams();
        (chargeTotal, currentCharge) = (ca.chargeTotal, ca.currentCharge);
    }

    public bool IsChargeable() => ca.chargeSkillId.id > 0;
}
