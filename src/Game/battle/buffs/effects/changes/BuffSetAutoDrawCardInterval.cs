/// <summary>New cards come at another pace.</summary>
public class BuffSetAutoDrawCardInterval(BuffSetAutoDrawCardIntervalCA ca) : BuffSustain(ca)
{
    private const string Interval = "AutoDrawInterval";

    public new BuffSetAutoDrawCardIntervalCA ca = ca;

    private long _valueSN;

    private Property? Side => target is null ? null : Partner.Manager<BattleControlManager>().GetTeamData(target.GetTeamNO())?.property;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        _valueSN = Side is { } side ? side.GetValueSN(Interval) - ca.frameSN : 0;
        Side?.AddAttributeBase(-_valueSN, Interval, "Number");
        return 0;
    }

    public override void OnEnd()
    {
        if (IsStart && !IsEnd)
            Side?.AddAttributeBase(_valueSN, Interval, "Number");
        base.OnEnd();
    }
}
