/// <summary>Sends a bullet to each chosen target.</summary>
public class FrameEventCreateBullet : FrameEventBase
{
    public new FrameEventCreateBulletCA ca = null!;

    public FrameEventCreateBullet(FrameEventCreateBulletCA ca) : base(ca) { }

    public virtual void CreateBullet(Unit? target, long targetXSN, long targetYSN, long targetZSN, int targetMask) { }
}
