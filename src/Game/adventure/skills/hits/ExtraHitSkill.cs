namespace Adv;

/// <summary>Melee hits may deal extra damage, several times in a row.</summary>
public class ExtraHitSkill : ChanceSkill
{
    private const int ChainMax = 10;

    private int _chain;

    public float damage = 3;

    public override int skillid => 47;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        (damage, rate) = ((int)data.value1, (int)data.value2);
    }

    // Each extra hit can trigger the next one, so a high rate would cause endless recursion.
    protected override void Strike(Enemy enemy)
    {
        if (_chain >= ChainMax)
            return;
        _chain++;
        try
        {
            enemy.Hit(MathF.Ceiling(damage), enHitType.buff);
        }
        finally
        {
            _chain--;
        }
    }
}
