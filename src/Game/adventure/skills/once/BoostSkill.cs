namespace Adv;

/// <summary>Heals a little, and makes the player's bonuses larger for a moment.</summary>
public class BoostSkill : AdvSkillBase
{
    private SkillTimer _timer;
    private float _speedBonus, _cooldownBonus;

    public float plus = 0.1f;
    public float heal = 0.006f;
    public float time = 1;

    public override int skillid => 24;

    public override bool IsSpent => !isActive;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        (plus, heal, time) = ((float)data.value1, (float)data.value2, (float)data.value3);
        Cast();
    }

    public override void Cast()
    {
        base.Cast();
        master.Heal(MathF.Ceiling(master.hpMax * heal));
        (_speedBonus, _cooldownBonus) = (plus * master.moveSpeedPlus, plus * Mode.cdDown);
        master.moveSpeedPlus += _speedBonus;
        Mode.cdDown += _cooldownBonus;
    }

    public override void Cancel()
    {
        base.Cancel();
        master.moveSpeedPlus -= _speedBonus;
        Mode.cdDown -= _cooldownBonus;
        UseUp();
    }

    public override void Upgrade()
    {
        base.Upgrade();
        heal = (float)(ca.value2 + ca.level2 * lv);
    }

    public override void Update()
    {
        if (isActive && _timer.Passes(time))
            Cancel();
    }
}
