namespace Adv;

/// <summary>Fires bullets of its own, copied from its effect.</summary>
public abstract class ShotSkill : AdvSkillBase
{
    public SceneObject? go_bullet;
    public float speed = 15;

    public virtual SceneObject GetBullet()
    {
        if (!Alive(go_bullet))
        {
            go_bullet = MakeEffect(resId).go_fx!;
            // Only its copies fly.
            go_bullet.SetActive(false);
        }
        return go_bullet;
    }

    public virtual void InitBullet(Vector3 pos, Vector3 direction)
    {
        var shot = GetBullet().Clone();
        shot.SetActive(true);
        (shot.Position, shot.Rotation) = (pos, Quaternion.LookRotation(direction));
        var bullet = shot.GetOrAdd<Bullet>();
        bullet.rigid = shot.GetOrAdd<Body>();
        bullet.rigid.UsesGravity = false;
        bullet.OnDestory = shot.Destroy;
        SetBulletData(bullet);
    }

    public virtual void SetBulletData(Bullet bullet)
    {
        bullet.player = true;
        bullet.isRemote = enHitType.remote;
        bullet.maxRef = Mode.remoteRef;
        bullet.maxResearch = Mode.maxResearch;
        bullet.rigid!.Velocity = bullet.Owner.Forward * speed;
        bullet.sp = speed;
        bullet.Init();
    }

    protected void FireAt(Enemy enemy)
    {
        var direction = enemy.Owner.Position - master.Owner.Position;
        if (direction != Vector3.Zero)
            InitBullet((Mode.firePoint ?? master.Owner).Position, direction);
    }
}
