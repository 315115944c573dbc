/// <summary>A friend who shoots.</summary>
public class BoxAI : Aliy
{
    /// <summary>The object that is cloned for each bullet.</summary>
    public SceneObject? bullet;

    /// <summary>Its muzzles.</summary>
    public SceneObject[] tran_pos = [];

    public override void Attack()
    {
        base.Attack();
        Tweens.After(data.attackDelay, Fire, this);
    }

    private void Fire()
    {
        if (!Alive(bullet))
            return;
        foreach (var muzzle in tran_pos)
        {
            var shot = bullet.Clone();
            shot.SetActive(true);
            (shot.Position, shot.Rotation) = (muzzle.Position + Owner.Forward * data.attackOffset.z, muzzle.Rotation);
            var body = shot.GetOrAdd<Body>();
            body.AddForce(Owner.Forward * data.bulletSpeed);
            var flight = shot.GetOrAdd<Bullet>();
            flight.rigid = body;
            flight.isRemote = enHitType.remote;
            flight.player = true;
            flight.damage = data.attack;
            flight.OnDestory = shot.Destroy;
            flight.Init();
        }
    }
}
