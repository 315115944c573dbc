/// <summary>The leader's card can't be played, nor charged.</summary>
public class BuffBanLeaderCard(BuffBanLeaderCardCA ca) : BuffSustain(ca)
{
    private bool isRecordEnable;

    private CardSystem? Cards => target is null ? null : Partner.Manager<BattleControlManager>().GetTeamData(target.GetTeamNO())?.cardSystem;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        isRecordEnable = Cards is { isLeaderCardEnable: true };
        Cards?.BuffBanProgressing(false);
        if (isRecordEnable)
            Cards!.SetLeaderCardEnable(false);
        return 0;
    }

    public override void OnEnd()
    {
        if (IsStart && !IsEnd)
        {
            if (isRecordEnable)
                Cards?.SetLeaderCardEnable(true);
            Cards?.BuffBanProgressing(true);
        }
        base.OnEnd();
    }
}
