namespace Adv;

/// <summary>Raises the player's full health; an unhurt player stays unhurt.</summary>
public class MaxHpSkill : AdvSkillBase
{
    public float heal = 25;

    public override int skillid => 8;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        heal = (float)data.value1;
        Cast();
    }

    public override void Cast()
    {
        base.Cast();
        var more = MathF.Ceiling(master.hpMax * heal);
        if (master.hp == master.hpMax)
            master.hp += more;
        master.hpMax += more;
        master.ShowHp();
    }

    public override void Upgrade()
    {
        base.Upgrade();
        heal += (float)ca.level1;
        Cast();
    }
}
