/// <summary>Draws cards from the top of the deck of its holder's side.</summary>
public class BuffDrawCardBase(BuffDrawCardBaseCA ca) : BuffBase(ca)
{
    public new BuffDrawCardBaseCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        var numSN = snapshot!.GetSkillParamSN(ca.cardNumRateTag);
        Partner.Manager<BattleControlManager>().GetTeamData(target.GetTeamNO())?.cardSystem.DrawCard(SafeMath.SafeNumberToInt(numSN < 1 ? ca.cardNum_SN : numSN), true, true);
        OnEnd();
        return 0;
    }
}
