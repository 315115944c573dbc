/// <summary>Stays until its weapon recycles it.</summary>
public class AdvLoopBullet(CABase ca) : AdvBullet(ca)
{
    public new AdvLoopBulletCA ca => (AdvLoopBulletCA)base.ca;

    protected override void End() { }
}

/// <summary>A bullet that stays and deals damage repeatedly.</summary>
public class AdvLoopBulletCA : AdvBulletCA
{
    [Obsolete, Property("子弹长度")] public double size;
    [Obsolete, Property("移动时间")] public double time;
    [Obsolete, Property("攻击范围")] public double aeo;
}
