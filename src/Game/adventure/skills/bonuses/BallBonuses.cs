namespace Adv;

/// <summary>More balls.</summary>
public class BallCountSkill : AdvSkillBase
{
    public int plus = 1;

    public override int skillid => 11;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        plus = (int)data.value1;
        Cast();
    }

    public override void Cast()
    {
        base.Cast();
        Mode.meetleCountPlus += plus;
    }
}

/// <summary>Raises the damage of balls by a factor.</summary>
public class BallDamageSkill : AdvSkillBase
{
    public float damagePlus = 15;

    public override int skillid => 25;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        damagePlus = (float)data.value1;
        Cast();
    }

    public override void Cast()
    {
        base.Cast();
        Mode.meetleDamagePlus += damagePlus;
    }

    public override void Upgrade()
    {
        base.Upgrade();
        Mode.meetleDamagePlus -= damagePlus;
        damagePlus += (int)ca.level1;
        Cast();
    }
}

/// <summary>Raises the damage of balls by a fixed amount.</summary>
public class BallFlatDamageSkill : AdvSkillBase
{
    public int damage;

    public override int skillid => 17;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        damage = (int)data.value1;
        Cast();
    }

    public override void Cast()
    {
        base.Cast();
        Mode.meetleDamage += damage;
    }

    public override void Upgrade()
    {
        base.Upgrade();
        Mode.meetleDamage += (int)ca.level1;
    }
}

/// <summary>Multiplies the number of balls.</summary>
public class BallMultiplySkill : CountSkill
{
    public override int skillid => 32;

    protected override void Apply(int number) => Mode.meetleDouble = number;
}

/// <summary>Larger balls in a wider circle.</summary>
public class BallSizeSkill : AdvSkillBase
{
    public float size = 1.2f;
    public float range = 1.2f;

    public override int skillid => 19;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        (size, range) = ((float)data.value1, (float)data.value2);
        Cast();
    }

    public override void Cast()
    {
        base.Cast();
        (Mode.meetleSize, Mode.meetleRange) = (size, range);
    }

    public override void Upgrade()
    {
        base.Upgrade();
        size += lv * (float)ca.level1;
        Cast();
    }
}

/// <summary>Faster balls.</summary>
public class BallSpeedSkill : AdvSkillBase
{
    public float plus = 0.15f;

    public override int skillid => 25;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        plus = (float)data.value1;
        Cast();
    }

    public override void Cast()
    {
        base.Cast();
        Mode.meetleSpeed += plus;
    }

    public override void Upgrade()
    {
        base.Upgrade();
        Mode.meetleSpeed -= plus;
        plus += (float)ca.level1;
        Cast();
    }
}
