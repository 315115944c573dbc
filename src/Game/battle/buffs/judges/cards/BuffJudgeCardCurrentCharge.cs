/// <summary>Asks how far the card is charged.</summary>
public class BuffJudgeCardCurrentCharge(BuffJudgeCardCurrentChargeCA ca) : BuffJudge(ca)
{
    public new BuffJudgeCardCurrentChargeCA ca = ca;

    protected override bool IsMet(IBuffSystem holder) =>
        snapshot!.targetCard is CardCharge card && Comparison.Holds(ca.compareType, card.currentCharge, ca.currentCharge);
}
