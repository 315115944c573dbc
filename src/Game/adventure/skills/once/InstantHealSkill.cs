namespace Adv;

/// <summary>Heals at once.</summary>
public class InstantHealSkill : AdvSkillBase
{
    public float heal = 1.3f;

    public override int skillid => 3;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        heal = (float)data.value1;
        Cast();
    }

    public override void Cast()
    {
        base.Cast();
        master.Heal(master.hpMax * heal);
        ShowFX(resId, 0);
        UseUp();
    }

    public override void Upgrade()
    {
        base.Upgrade();
        heal += (float)ca.level1;
        Cast();
    }
}
