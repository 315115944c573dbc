namespace Adv;

/// <summary>Sets an integer modifier of the player that grows with each level.</summary>
public abstract class CountSkill : AdvSkillBase
{
    public int addNum = 1;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        addNum = (int)data.value1;
        Cast();
    }

    public override void Cast()
    {
        base.Cast();
        Apply(addNum);
    }

    public override void Upgrade()
    {
        base.Upgrade();
        addNum += (int)ca.level1;
        Cast();
    }

    protected abstract void Apply(int number);
}
