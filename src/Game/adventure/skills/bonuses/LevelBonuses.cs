namespace Adv;

/// <summary>Reduces the damage of every hit on the player.</summary>
public class DefenceSkill : CountSkill
{
    public override int skillid => 31;

    protected override void Apply(int number) => Mode.defand = number;
}

/// <summary>Stores a bonus on finds, which nothing applies.</summary>
public class DiamondSkill : AdvSkillBase
{
    public int dimmondPlus = 1;

    public override int skillid => 23;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        dimmondPlus = (int)data.value1;
        Cast();
    }

    public override void Upgrade()
    {
        base.Upgrade();
        dimmondPlus += (int)ca.level1;
    }
}

/// <summary>Weapons gain a level.</summary>
public class RemoteLevelSkill : AdvSkillBase
{
    public int plus = 1;

    public override int skillid => 9;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        plus = (int)data.value1;
        Cast();
    }

    public override void Cast()
    {
        base.Cast();
        Mode.gunLv = ++Mode.remoteWeaponLv;
    }

    public override void Upgrade()
    {
        base.Upgrade();
        Cast();
    }
}

/// <summary>Bullets redirect to the next foe after a hit.</summary>
public class RetargetSkill : CountSkill
{
    public override int skillid => 6;

    protected override void Apply(int number) => Mode.maxResearch = number;
}

/// <summary>Shots fan out.</summary>
public class SideShotSkill : CountSkill
{
    public override int skillid => 7;

    protected override void Apply(int number) => master.sideCnt = number;
}
