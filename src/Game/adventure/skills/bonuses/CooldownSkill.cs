namespace Adv;

/// <summary>Shortens the time between two shots.</summary>
public class CooldownSkill : AdvSkillBase
{
    public float plus = 0.3f;

    /// <summary>The bonus that is applied at the moment.</summary>
    public float plusValue;

    public override int skillid => 12;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        (plus, isActive, lv) = ((float)data.value1, false, 1);
        Cast();
    }

    public override void Cast()
    {
        if (isActive)
            return;
        base.Cast();
        Apply();
    }

    public override void Cancel()
    {
        base.Cancel();
        Mode.cdDown -= plusValue;
        plusValue = 0;
    }

    public override void Upgrade()
    {
        base.Upgrade();
        Mode.cdDown -= plusValue;
        plus += (float)ca.level1;
        Apply();
    }

    private void Apply()
    {
        Mode.cdDown += plus;
        plusValue = plus;
    }
}
