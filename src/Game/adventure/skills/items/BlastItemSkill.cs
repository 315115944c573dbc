namespace Adv;

/// <summary>Hurts every foe around the player, a limited number of times.</summary>
public class BlastItemSkill : AdvSkillBase
{
    public int damage = 150;
    public float range = 1;
    public int useTime = 1;

    public override int skillid => 41;

    public override enSkillType GetSkillType() => enSkillType.item;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        (damage, range, useTime) = ((int)data.value1, (float)data.value2, (int)data.value3);
        GameManager.Inst?.AddItem(skillid, data.name);
    }

    public override void Cast()
    {
        base.Cast();
        var place = master.Owner.Position;
        foreach (var enemy in GameManager.Inst?.Living() ?? [])
        {
            if (Vector3.Distance(place, enemy.Owner.Position) > range)
                continue;
            MakeEffect(resId).go_fx!.Position = enemy.Owner.Position;
            enemy.Hit(damage, enHitType.buff);
        }
        if (--useTime <= 0)
            Cancel();
    }

    public override void Cancel()
    {
        base.Cancel();
        useAble = false;
        UseUp();
    }
}
