namespace Adv;

/// <summary>Bullets may set foes on fire.</summary>
public class BurnOnHitSkill : ChanceSkill
{
    public override int skillid => 20;

    public override void Upgrade() => lv++;

    protected override void Strike(Enemy enemy) => enemy.buffPart?.Add(enBuffType.fire);
}

/// <summary>Hits may freeze foes.</summary>
public class FreezeOnHitSkill : ChanceSkill
{
    public override int skillid => 44;

    protected override void Strike(Enemy enemy) => enemy.buffPart?.Add(enBuffType.freeze);
}

/// <summary>Melee hits may heal a share of the player's health.</summary>
public class HealOnHitSkill : AdvSkillBase
{
    public float heal = 3;
    public int rate = 30;

    public override int skillid => 15;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        (heal, rate) = ((float)data.value1, (int)data.value2);
    }

    public override void Cast()
    {
        if (!Roll(rate))
            return;
        base.Cast();
        master.Heal(MathF.Ceiling(heal * master.hpMax));
    }

    public override void Upgrade()
    {
        base.Upgrade();
        heal += (float)ca.level1;
    }
}

/// <summary>Marks a foe that was hit.</summary>
public class MarkOnHitSkill : ChanceSkill
{
    public override int skillid => 43;

    protected override void Strike(Enemy enemy)
    {
        ShowFX(resId, 0);
        go_fx!.Position = enemy.Owner.Position;
    }
}

/// <summary>Melee hits may apply lightning.</summary>
public class ShockOnHitSkill : ChanceSkill
{
    public override int skillid => 29;

    protected override void Strike(Enemy enemy) => enemy.buffPart?.Add(enBuffType.ele);
}

/// <summary>Heals like <see cref="HealOnHitSkill"/>, and more often with each level.</summary>
public class HealRateSkill : HealOnHitSkill
{
    public override int skillid => 9;

    public override void Upgrade()
    {
        lv++;
        rate += (int)ca.level1;
    }
}

/// <summary>Melee hits may heal the player by a fixed amount.</summary>
public class MeleeHealSkill : ChanceSkill
{
    public int heal = 3;

    public override int skillid => 21;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        heal = (int)data.value2;
    }

    public override void Upgrade()
    {
        lv++;
        heal += (int)ca.level1;
    }

    protected override void Strike(Enemy enemy) => master.Heal(heal);
}

/// <summary>Hits may shock, burn or freeze.</summary>
public class RandomBuffSkill : ChanceSkill
{
    private static readonly enBuffType[] Kinds = [enBuffType.ele, enBuffType.fire, enBuffType.freeze];

    public override int skillid => 42;

    protected override void Strike(Enemy enemy) => enemy.buffPart?.Add(Kinds[KX.Basic.Random.Range(0, Kinds.Length)]);
}
