namespace Adv;

/// <summary>Bullets ricochet off walls.</summary>
public class RicochetSkill : AdvSkillBase
{
    public int time = 1;

    public override int skillid => 40;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        Cast();
    }

    public override void Cast()
    {
        base.Cast();
        Mode.remoteRef = time;
    }

    public override void Upgrade()
    {
        base.Upgrade();
        time = lv + 1;
        Cast();
    }
}
