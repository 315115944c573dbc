/// <summary>Asks how far the card can be charged.</summary>
public class BuffJudgeCardChargeTotal(BuffJudgeCardChargeTotalCA ca) : BuffJudge(ca)
{
    public new BuffJudgeCardChargeTotalCA ca = ca;

    protected override bool IsMet(IBuffSystem holder) =>
        snapshot!.targetCard is CardCharge card && Comparison.Holds(ca.compareType, card.chargeTotal, ca.chargeTotal);
}
