namespace Adv;

/// <summary>Promises more finds.</summary>
public class DiamondSkill : AdvSkillBase
{
    public int dimmondPlus = 1;

    public override int skillid => 23;

    public override void Init(AdvPlayer p, AdvSkillCardCA data)
    {
        base.Init(p, data);
        dimmondPlus = (int)data.value1;
        Cast();
    }

    public override void Upgrade()
    {
        base.Upgrade();
        dimmondPlus += (int)ca.level1;
    }
}
