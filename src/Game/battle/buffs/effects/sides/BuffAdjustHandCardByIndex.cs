/// <summary>Changes the cost of cards by their place in the hand.</summary>
public class BuffAdjustHandCardByIndex(BuffAdjustHandCardByIndexCA ca) : BuffAdjustHandCost(ca)
{
    public new BuffAdjustHandCardByIndexCA ca = ca;

    public override bool Compare(CardProperty card)
    {
        if (ca.handIndexStart == 0 || ca.handNum == 0)
            return false;
        if (ca.handIndexStart > 0)
            return card.handIndexLogical + 1 >= ca.handIndexStart && card.handIndexLogical + 1 < ca.handIndexStart + ca.handNum;
        var count = target is null ? 0 : Partner.Manager<BattleControlManager>().GetTeamData(target.GetTeamNO())?.cardSystem.GetHandCardNum() ?? 0;
        var fromLeft = card.handIndexLogical - count;
        return fromLeft <= ca.handIndexStart && fromLeft > ca.handIndexStart - ca.handNum;
    }
}
