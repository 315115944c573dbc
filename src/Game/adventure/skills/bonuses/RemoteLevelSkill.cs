namespace Adv;

/// <summary>Weapons gain a level.</summary>
public class RemoteLevelSkill : AdvSkillBase
{
    public int plus = 1;

    public override int skillid => 9;

    public override void Init(AdvPlayer p, AdvSkillCardCA data)
    {
        base.Init(p, data);
        plus = (int)data.value1;
        Cast();
    }

    public override void Cast()
    {
        base.Cast();
        Mode.remoteWeaponLv++;
    }
}
