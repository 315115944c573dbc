namespace Adv;

/// <summary>Heals the player and hurts every foe, wherever it is.</summary>
public class PurgeItemSkill : BlastItemSkill
{
    public int percent = 1;

    public override int skillid => 33;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        (percent, damage, range) = ((int)data.value1, (int)data.value2, float.PositiveInfinity);
    }

    public override void Cast()
    {
        master.Heal(master.hpMax * percent);
        base.Cast();
    }
}
