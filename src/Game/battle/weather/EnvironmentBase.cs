/// <summary>A zone on the ground that periodically gives a buff to the units in it, for a limited time.</summary>
public class EnvironmentBase(EnvironmentBaseCA ca) : Product(ca)
{
    /// <summary>The frames until the next buff.</summary>
    public int intervalIndex;

    /// <summary>Overrides the record's interval; -1 for none.</summary>
    public int intervalAtOnce = -1;

    /// <summary>The frames until the zone disappears.</summary>
    public int durationIndex;

    /// <summary>The number of the wave that the zone belongs to.</summary>
    public int battleNO;

    public bool isToTeam1;
    public bool isToTeam2;
    public bool isToTeam3;
    public long x_SN;
    public long y_SN;
    public long z_SN;

    private Held<EffectBase> _effect;
    private Snapshot? _snapshot;

    public new EnvironmentBaseCA ca => (EnvironmentBaseCA)base.ca;

    public long xSN => x_SN;

    /// <summary>The zone's own snapshot; the setter copies the value.</summary>
    public Snapshot? snapshot
    {
        get => _snapshot;
        set => _snapshot!.Clone(value!, true);
    }

    public override void InitParams()
    {
        base.InitParams();
        _snapshot = Partner.Factory<SnapshotFactory>().NewSnapshot();
        isToTeam1 = isToTeam2 = isToTeam3 = false;
        intervalAtOnce = -1;
    }

    public override void RecyclePrivate()
    {
        Partner.ManagerOrNone<WeatherManager>()?.UnregEnv(this);
        _effect.Recycle();
        _snapshot?.Recycle();
        _snapshot = null;
        base.RecyclePrivate();
    }

    public void SetPosition(long xSN, long ySN, long zSN)
    {
        x_SN = xSN;
        y_SN = ySN;
        z_SN = zSN;
        _effect.Product?.SetPosition(SafeMath.SafeNumberToFloat(xSN), SafeMath.SafeNumberToFloat(ySN), SafeMath.SafeNumberToFloat(zSN));
    }

    public void SetDuration(int duration) => durationIndex = duration;

    public void Excute()
    {
        intervalIndex = ca.interval;
        durationIndex = ca.duration;
        battleNO = Partner.Manager<LevelManager>().currentEnemyWave;
        PlacedEffect.Play(ca.startEffectId, x_SN, y_SN, z_SN);
        _effect = new(PlacedEffect.Play(ca.effectId, x_SN, y_SN, z_SN));
        Partner.Manager<WeatherManager>().RegEnv(this);
    }

    public void Disappear() => PlacedEffect.Play(ca.endEffectId, x_SN, y_SN, z_SN);
}

/// <summary>The record of a zone on the ground that gives a buff to the units in it.</summary>
public class EnvironmentBaseCA : CABase
{
    [Reference<EffectFactory>("出现特效")] public FactoryOrder startEffectId = new();
    [Reference<EffectFactory>("消失特效")] public FactoryOrder endEffectId = new();
    [Reference<EffectFactory>("持续特效")] public FactoryOrder effectId = new();
    [Reference<BuffFactory>("环境buffId")] public FactoryOrder buffId = new();
    [Property("技能伤害")] public bool isSkill = true;
    [Property("生效间隔")] public int interval = 1;
    [Property("持续时间")] public int duration = 1;
    [Property("生效半径")] public long radiusSN = 200000;
    [Path("图标")] public string environIconPath = "";
    [Obsolete("use environName"), Property("名称")] public string tempenvironName = "";
    [Translated("名称富文本")] public string environName = "";
    [Obsolete("use environDetail"), Property("描述")] public string tempenvironDetail = "";
    [TranslatedText("描述富文本")] public string environDetail = "";

    /// <summary>The battle's screen lists the zone.</summary>
    [Property("是否触发Tip")] public bool isTipTrigger = true;
}
