/// <summary>Burns a fighter: deals damage each second.</summary>
public class FireBuff(CABase ca) : AdvBuffBase(ca)
{
    public new FireBuffCA ca => (FireBuffCA)base.ca;

    public override void Start() => Run((float)ca.stillTime);

    public override void Update()
    {
        if (!IsRunning)
            return;
        time -= Clock.Delta;
        if (time <= nextTime)
        {
            // From the last tick, not from now: the steps' delays would add up and drop the last one.
            nextTime -= intervalTime;
            Cast();
        }
        if (time < 0)
            Cancel();
    }

    public override void Cast() => master.Hit(ca.damage, enHitType.buff);

    public override SceneObject? GetFX() => MakeEffect();
}

/// <summary>Burns a fighter for some seconds.</summary>
public class FireBuffCA : AdvBuffCA
{
    [Property("持续时间")] public double stillTime;

    /// <summary>Per second.</summary>
    [Property("每秒伤害")] public int damage;
}
