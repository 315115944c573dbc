/// <summary>Asks whether the card is its holder's.</summary>
public class BuffJudgeCardIsOwner(BuffJudgeCardIsOwnerCA ca) : BuffJudge(ca)
{
    protected override bool IsMet(IBuffSystem holder) => snapshot!.targetCard is { owner: { } cardOwner } && cardOwner == holder;
}
