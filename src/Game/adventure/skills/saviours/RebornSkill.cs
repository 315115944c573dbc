namespace Adv;

/// <summary>Saves the player from some deadly hits.</summary>
public class RebornSkill : AdvSkillBase
{
    public int reborn = 3;

    public override int skillid => 49;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        reborn = (int)data.value1;
    }

    public override void Cast()
    {
        base.Cast();
        if (--reborn > 0)
            return;
        Cancel();
        useAble = false;
    }
}
