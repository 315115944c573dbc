/// <summary>The holder's side can throw its hand away at once.</summary>
public class BuffResteCD(BuffResteCDCA ca) : BuffBase(ca)
{
    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        Partner.Manager<BattleControlManager>().ResetCardsInterverl(target.GetTeamNO(), 0);
        return 0;
    }
}
