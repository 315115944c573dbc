namespace Adv;

/// <summary>Heals at intervals for a limited time.</summary>
public class LimitedHealSkill : TimedHealSkill
{
    private float _stillTime;

    public float still = 10;

    public override int skillid => 43;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        still = (float)data.value3;
    }

    public override void Upgrade()
    {
        lv++;
        percent += (int)ca.level1;
        time = (float)ca.value2 + (int)ca.level2;
        still = (float)ca.value3 + (int)ca.level3;
        Cast();
    }

    public override void Update()
    {
        if (!isActive)
            return;
        _stillTime += Clock.Delta;
        base.Update();
        if (_stillTime > still)
            Cancel();
    }
}
