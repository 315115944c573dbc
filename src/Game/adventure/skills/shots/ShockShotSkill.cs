namespace Adv;

/// <summary>Fires piercing lightning at the nearest foe from time to time.</summary>
public class ShockShotSkill : ShotSkill
{
    private SkillTimer _timer;

    public float time = 6;

    public override int skillid => 41;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        (time, speed) = ((float)data.value1, (float)data.value2);
    }

    public override void Cast()
    {
        base.Cast();
        if (GameManager.Inst?.GetCloseEnemy(master.Owner.Position, null, GameManager.Sight) is { } enemy)
            FireAt(enemy);
    }

    public override void SetBulletData(Bullet bullet)
    {
        (bullet.damage, bullet.throughTime, bullet.buffType) = (0, 9999, enBuffType.ele);
        base.SetBulletData(bullet);
    }

    public override void Upgrade() => time = Math.Clamp(time - (float)ca.level1, 0.1f, 999);

    public override void Update()
    {
        if (_timer.Passes(time))
            Cast();
    }
}
