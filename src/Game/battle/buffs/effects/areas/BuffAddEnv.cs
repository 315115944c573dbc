/// <summary>Creates a zone that acts on the units in it.</summary>
public class BuffAddEnv(BuffAddEnvCA ca) : BuffBase(ca)
{
    public new BuffAddEnvCA ca => (BuffAddEnvCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        // Without a valid id, or when the product is no EnvironmentBase, no zone appears and the
        // start still returns 0.
        if (ca.envId.id < 1 || Partner.Factory<WeatherFactory>().Produce(ca.envId.id) is not EnvironmentBase zone)
            return 0;
        zone.snapshot = snapshot;
        // At the centre the offset is added as it is. Otherwise it is multiplied by the owner's
        // direction, so it follows the facing; without an owner, right is assumed.
        if (ca.isAtBattleCenter)
            zone.SetPosition(Partner.Manager<LevelManager>().GetFightAreaCenterX_SN() + ca.offsetXSN, 0, GameSetting.Instance.battleZCenterSN);
        else
            zone.SetPosition(positionSN.x_SN + ca.offsetXSN * (int)(owner?.direction ?? Enum_Unit.Direction.right), positionSN.y_SN, positionSN.z_SN);
        zone.Excute();
        // A tag value above 0 wins: 90 from the tag beats a duration of 60, while 0 or less leaves
        // 60. Set after Excute, so this value is the one that stays.
        zone.durationIndex = SafeMath.SafeNumberToInt(snapshot!.GetSkillParamSN(ca.durationTag)) is > 0 and var frames ? frames : ca.duration;
        // Ally and enemy are seen from the owner. For team 1, isToAlly opens the zone to team 1;
        // for another team number or no owner, to team 2. The |= keeps flags that the zone already
        // has.
        var isFirst = owner?.GetTeamNO() == 1;
        zone.isToTeam1 |= isFirst ? ca.isToAlly : ca.isToEnemy;
        zone.isToTeam2 |= isFirst ? ca.isToEnemy : ca.isToAlly;
        zone.isToTeam3 |= ca.isToTeam3;
        return 0;
    }
}

/// <summary>The record of a buff that creates a zone.</summary>
public class BuffAddEnvCA : BuffBaseCA
{
    [Reference<WeatherFactory>("环境")] public FactoryOrder envId = new();
    [Property("持续帧数")] public int duration = 60;
    [Property("持续帧数标签")] public string durationTag = "";
    [Property("战场中心")] public bool isAtBattleCenter = true;
    [Property("X偏移")] public long offsetXSN;
    [Property("作用友军")] public bool isToAlly;
    [Property("作用敌军")] public bool isToEnemy;
    [Property("作用中立")] public bool isToTeam3;
}
