namespace Adv;

/// <summary>Fires bullets of its own, copied from its effect.</summary>
public abstract class ShotSkill : AdvSkillBase
{
    public SceneObject? go_bullet;
    public float speed = 15;

    public virtual SceneObject GetBullet()
    {
        if (!Alive(go_bullet))
            go_bullet = MakeEffect(resId).go_fx!;
        return go_bullet;
    }

    public virtual void InitBullet(Vector3 pos, Vector3 dir)
    {
        var shot = GetBullet().Clone();
        shot.SetActive(true);
        (shot.Position, shot.Rotation) = (pos, Quaternion.LookRotation(dir));
        var bullet = shot.GetOrAdd<Bullet>();
        bullet.rigid = shot.GetOrAdd<Body>();
        bullet.rigid.UsesGravity = false;
        bullet.OnDestory = shot.Destroy;
        SetBulletData(bullet);
    }

    public virtual void SetBulletData(Bullet b)
    {
        b.player = true;
        b.isRemote = enHitType.remote;
        b.maxRef = Mode.remoteRef;
        b.maxResearch = Mode.maxResearch;
        b.rigid!.Velocity = b.Owner.Forward * speed;
        b.sp = speed;
        b.Init();
    }

    protected void FireAt(Enemy e)
    {
        var way = e.Owner.Position - master.Owner.Position;
        if (way != Vector3.Zero)
            InitBullet((Mode.firePoint ?? master.Owner).Position, way);
    }
}
