namespace Adv;

/// <summary>Balls that circle the player and hurt the foes that they touch.</summary>
public abstract class OrbitSkill : AdvSkillBase
{
    private const int NeverUsedUp = 10000;

    public int count = 1;
    public int damage = 2;
    public float height;
    public List<AdvEffect> ballList = [];

    public override enSkillType GetSkillType() => enSkillType.meetle;

    /// <summary>The buff that a ball applies to foes.</summary>
    protected virtual enBuffType Buff => enBuffType.none;

    /// <summary>The first ball's angle in degrees.</summary>
    protected virtual int FirstAngle => 0;

    protected virtual float BallDamage => damage + (int)(Mode.meetleDamagePlus * damage);

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        (count, damage, height) = ((int)data.value1, (int)data.value2, (float)data.value3);
        Cast();
    }

    public override void Cast()
    {
        base.Cast();
        foreach (var ball in ballList)
        {
            Shape(ball.go_fx!.Child(0)!, 1 / _shownRange, 1 / _shownSize);
            ball.Recycle();
        }
        ballList.Clear();
        (_shownRange, _shownSize) = (Mode.meetleRange, Mode.meetleSize);
        var number = (count + Mode.meetleCountPlus) * Mode.meetleDouble;
        for (var index = 0; index < number; index++)
            AddBall(360 / number * index + FirstAngle);
    }

    public override void Upgrade()
    {
        base.Upgrade();
        damage += (int)ca.level1;
    }

    /// <summary>The collider with which a ball hits foes.</summary>
    protected virtual Collider ColliderOf(SceneObject ball)
    {
        var box = ball.GetOrAdd<BoxCollider>();
        box.Size = new(0.5f, 1, 1);
        return box;
    }

    private float _shownRange = 1, _shownSize = 1;

    private static void Shape(SceneObject ball, float range, float size)
    {
        ball.LocalPosition *= range;
        ball.LocalScale *= size;
    }

    private void AddBall(float angle)
    {
        var effect = MakeEffect(resId);
        ballList.Add(effect);
        var hub = effect.go_fx!;
        var ball = hub.Child(0)!;
        Shape(ball, _shownRange, _shownSize);
        var follower = hub.GetOrAdd<FollowBall>();
        (follower.height, follower.master, follower.speed) = (height, master.Owner, 3 * (Mode.meetleSpeed / 10 + 1));
        var collider = ColliderOf(ball);
        collider.IsTrigger = true;
        SetBullet(collider.Owner.GetOrAdd<Bullet>());
        (hub.LocalPosition, hub.LocalEulerAngles) = (Vector3.Zero, new(0, angle, 0));
    }

    private void SetBullet(Bullet bullet)
    {
        (bullet.player, bullet.isRemote, bullet.throughTime) = (true, enHitType.meetle, NeverUsedUp);
        (bullet.damage, bullet.buffType) = (BallDamage, Buff);
        (bullet.time, bullet.distance) = (9999, 9999);
    }
}
