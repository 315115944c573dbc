namespace Adv;

/// <summary>Places an object ahead of the player.</summary>
public class PlaceItemSkill : AdvSkillBase
{
    private const float Ahead = 5;

    public override int skillid => 4;

    public override enSkillType GetSkillType() => enSkillType.item;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        GameManager.Inst?.AddItem(skillid, data.name);
    }

    public override void Cast()
    {
        base.Cast();
        MakeEffect(resId).go_fx!.Position = master.Owner.Position + master.Owner.Forward * Ahead;
    }
}
