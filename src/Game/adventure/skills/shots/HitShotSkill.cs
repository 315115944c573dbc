namespace Adv;

/// <summary>Melee hits may fire a bullet at the foe.</summary>
public class HitShotSkill : ShotSkill
{
    public int damage = 15;
    public int rate = 15;

    public override int skillid => 16;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        (damage, rate, speed) = ((int)data.value1, (int)data.value2, (float)data.value3);
    }

    public override void Cast(Enemy enemy)
    {
        if (!Roll(rate))
            return;
        isActive = true;
        FireAt(enemy);
    }

    public override void SetBulletData(Bullet bullet)
    {
        (bullet.damage, bullet.throughTime) = (damage, Mode.throughTime);
        base.SetBulletData(bullet);
    }
}
