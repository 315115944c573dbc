/// <summary>Revives its holder if it has fallen, otherwise the first fallen unit of its team.</summary>
public class BuffRevive(BuffReviveCA ca) : BuffBase(ca)
{
    private const long FarthestSN = 130000;
    private const long StepSN = 1000;

    public new BuffReviveCA ca => (BuffReviveCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (Partner.Manager<BattleControlManager>().GetTeamData(target.GetTeamNO())?.Revive(target is Unit { isAlive: false } fallen ? fallen : null) is not { } revived)
            return ca.isReviveCondition ? 2 : 0;
        Place(revived);
        if (ca.buffId.id > 0)
            Give(ProduceNext(ca.buffId.id, target), revived);
        return ca.isReviveCondition ? 1 : 0;
    }

    // The unit may have fallen in an earlier fight, far behind the current one.
    private void Place(Unit revived)
    {
        if (!ca.isUseTargetPosition)
        {
            if (owner is not null)
                revived.SetCoordinate(owner.x_SN + StepSN, owner.y_SN, revived.z_SN, Enum_Unit.Direction.right);
            return;
        }
        var edgeSN = Partner.Manager<LevelManager>().GetFightAreaCenterX_SN() - FarthestSN;
        if (revived.x_SN < edgeSN)
            revived.SetCoordinate(edgeSN, revived.y_SN, revived.z_SN, Enum_Unit.Direction.right);
    }
}

/// <summary>The record of a revival.</summary>
public class BuffReviveCA : BuffBaseCA
{
    [Reference<BuffFactory>("对复活目标施放Buff")] public FactoryOrder buffId = new();

    /// <summary>A buff tree branches by whether a unit was revived.</summary>
    [Property("勾选兼容判断")] public bool isReviveCondition;

    [Property("复活在目标位置")] public bool isUseTargetPosition;
}
