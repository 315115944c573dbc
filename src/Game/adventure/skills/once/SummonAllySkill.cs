namespace Adv;

/// <summary>A friend comes to help.</summary>
public class SummonAllySkill : AdvSkillBase, IResGCKey
{
    public SceneObject? Summoner;

    public override int skillid => 5;

    public override enSkillType GetSkillType() => enSkillType.summon;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        Cast();
    }

    public override void Cast()
    {
        base.Cast();
        Summoner = Arena.Show("Adv/aliy_01", this);
        (Summoner.Position, Summoner.Rotation) = (master.Owner.Position, master.Owner.Rotation);
    }
}
