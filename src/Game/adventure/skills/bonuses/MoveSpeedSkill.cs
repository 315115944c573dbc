namespace Adv;

/// <summary>The player walks faster.</summary>
public class MoveSpeedSkill : AdvSkillBase
{
    public float plus = 0.15f;

    public override int skillid => 34;

    private float Gain => master.speed * lv * (float)ca.level1;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        (plus, lv) = ((float)data.value1, 1);
        Cast();
    }

    public override void Cast()
    {
        base.Cast();
        ShowFX(resId, 0);
        master.moveSpeedPlus += Gain;
    }

    public override void Upgrade()
    {
        master.moveSpeedPlus -= Gain;
        base.Upgrade();
        Cast();
    }
}
