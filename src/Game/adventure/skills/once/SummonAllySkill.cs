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
        // To the side of the screen that the player faces: in front of the figure or behind it, one would cover the other.
        var (player, right) = (master.Owner, Quaternion.Euler(HpBarControl.ToCamera) * Vector3.Right);
        (Summoner.Position, Summoner.Rotation) = (player.Position + (Vector3.Dot(player.Forward, right) < 0 ? -right : right), player.Rotation);
    }
}
