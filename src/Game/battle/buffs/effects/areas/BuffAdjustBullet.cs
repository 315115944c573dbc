/// <summary>Changes the speed of its holder's bullets and the duration of its waves.</summary>
public class BuffAdjustBullet(BuffAdjustBulletCA ca) : BuffSustain(ca, "AdjustBullet")
{
    public new BuffAdjustBulletCA ca => (BuffAdjustBulletCA)base.ca;

    public long adjustSpeedSN { get; private set; }

    /// <summary>The frames added to the duration of waves.</summary>
    public long adjustDurationSN { get; private set; }

    public override void CountSkillParam()
    {
        base.CountSkillParam();
        adjustSpeedSN = ParamOr(ca.speedSkillParamTag, ca.speedSkillParamSN);
        adjustDurationSN = ParamOr(ca.durationSkillParamTag, ca.durationSkillParamSN);
    }

    /// <summary>Whether the change applies to bullets of a record.</summary>
    public bool Compare(int bulletId) => ca.bulletId.id < 1 || ca.bulletId.id == bulletId;
}

/// <summary>The record of a change to bullets.</summary>
public class BuffAdjustBulletCA : BuffSustainCA
{
    [Reference<BulletFactory>("子弹")] public FactoryOrder bulletId = new();
    [Property("速度")] public long speedSkillParamSN;
    [Property("速度标签")] public string speedSkillParamTag = "";

    /// <summary>The frames added to a bullet's flight.</summary>
    [Property("持续时间")] public long durationSkillParamSN;

    [Property("持续时间标签")] public string durationSkillParamTag = "";
}
