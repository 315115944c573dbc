/// <summary>Asks whether the card has the colour of the card that holds it.</summary>
public class BuffJudgeCardColor(BuffJudgeCardColorCA ca) : BuffJudge(ca)
{
    public new BuffJudgeCardColorCA ca = ca;

    protected override bool IsMet(IBuffSystem holder) =>
        holder is CardProperty { card: { } own } && snapshot!.targetCard is { } card && own.ca.color == card.ca.color == ca.isSameColor;
}
