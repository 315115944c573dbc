/// <summary>Stays until its weapon takes it away.</summary>
public class AdvLoopBullet(CABase ca) : AdvBullet(ca)
{
    public new AdvLoopBulletCA ca => (AdvLoopBulletCA)base.ca;

    protected override void End() { }
}

/// <summary>A bullet that stays and hurts again and again.</summary>
public class AdvLoopBulletCA : AdvBulletCA
{
    public double size;
    public double time;
    public double aeo;
}
