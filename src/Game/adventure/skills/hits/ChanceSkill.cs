namespace Adv;

/// <summary>Affects a foe that was hit, at a given rate.</summary>
public abstract class ChanceSkill : AdvSkillBase
{
    public int rate;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        rate = (int)data.value1;
    }

    public override void Cast(Enemy enemy)
    {
        if (!Roll(rate))
            return;
        isActive = true;
        Strike(enemy);
    }

    public override void Upgrade()
    {
        base.Upgrade();
        rate += (int)ca.level1;
    }

    protected abstract void Strike(Enemy enemy);
}
