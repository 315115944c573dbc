/// <summary>Gives its holder one buff when a zone of one record appears, and another one when it disappears.</summary>
public class BuffEnvTriggerByID(BuffEnvTriggerByIDCA ca) : BuffSustain(ca)
{
    public new BuffEnvTriggerByIDCA ca => (BuffEnvTriggerByIDCA)base.ca;

    protected override Enum_Event? TriggerEvent => Enum_Event.OnEnvTrigger;

    public override void AddListener() => eventManager.AddListener<int, bool>(Enum_Event.OnEnvTrigger, OnZoneChange);

    private void OnZoneChange(int zoneId, bool isAddEnv)
    {
        if (zoneId == ca.env.id)
            AddNext(isAddEnv ? ca.addEnvBuff.id : ca.removeEnvBuff.id, target);
    }
}

/// <summary>The record of a trigger for zones.</summary>
public class BuffEnvTriggerByIDCA : BuffSustainCA
{
    [Reference<WeatherFactory>("指定环境", "基础环境")] public FactoryOrder env = new();
    [Reference<BuffFactory>("添加环境buff")] public FactoryOrder addEnvBuff = new();
    [Reference<BuffFactory>("移除环境buff")] public FactoryOrder removeEnvBuff = new();
}
