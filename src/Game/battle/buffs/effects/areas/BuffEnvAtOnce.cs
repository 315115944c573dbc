/// <summary>Changes the interval of zones; the number of times that they still act stays the same.</summary>
public class BuffEnvAtOnce(BuffEnvAtOnceCA ca) : BuffBase(ca)
{
    public new BuffEnvAtOnceCA ca => (BuffEnvAtOnceCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        Partner.Manager<WeatherManager>().UpdateEnvAtOnce(ca.env.id, ca.interval);
        return 0;
    }
}

/// <summary>The record of an interval for zones.</summary>
public class BuffEnvAtOnceCA : BuffBaseCA
{
    [Reference<WeatherFactory>("环境")] public FactoryOrder env = new();
    [Property("间隔帧数")] public int interval = 1;
}
