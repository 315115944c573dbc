/// <summary>Extends the duration of nearby zones.</summary>
public class BuffEnvAddDuration(BuffEnvAddDurationCA ca) : BuffBase(ca)
{
    public new BuffEnvAddDurationCA ca => (BuffEnvAddDurationCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        // A zone is extended if its kind is listed and its distance along X is less than both
        // radii together. With radii of 300 and 200, a distance of 499 counts and 500 does not. Y
        // and Z play no part, and a kind listed twice still adds frameAdd once.
        foreach (var zone in Partner.Manager<WeatherManager>().envList)
            if (ca.envList.Exists(row => row.envId.id == zone.ca.id) && Math.Abs(zone.x_SN - positionSN.x_SN) < zone.ca.radiusSN + ca.radiusSN)
                zone.durationIndex += ca.frameAdd;
        return 0;
    }
}

/// <summary>The record of extended zones.</summary>
public class BuffEnvAddDurationCA : BuffBaseCA
{
    [Property("增加帧数")] public int frameAdd;
    [Property("半径")] public long radiusSN;
    [Property("环境列表", Columns = "envId")] public List<BuffEnvAddDurationFVO> envList = [];
}

/// <summary>A kind of zone.</summary>
public class BuffEnvAddDurationFVO
{
    [Reference<WeatherFactory>("环境")] public FactoryOrder envId = new();
}
