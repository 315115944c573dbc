/// <summary>Notes how many cards of a kind its holder's side has.</summary>
public class BuffRecordDataCardNumByTag(BuffRecordDataCardNumByTagCA ca) : BuffRecordMeasure(ca)
{
    public new BuffRecordDataCardNumByTagCA ca = ca;

    protected override long? MeasureSN(IBuffSystem holder) =>
        Partner.Manager<BattleControlManager>().GetTeamData(holder.GetTeamNO()) is { } team ? SafeMath.IntToSafeNumber(ca.CountCards(team.cardSystem)) : null;
}
