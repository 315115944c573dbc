/// <summary>Stays until its weapon takes it away.</summary>
public class AdvLoopBullet(CABase ca) : AdvBullet(ca)
{
    public new AdvLoopBulletCA ca => (AdvLoopBulletCA)base.ca;

    protected override void End() { }
}
