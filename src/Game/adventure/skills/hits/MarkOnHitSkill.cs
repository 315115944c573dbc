namespace Adv;

/// <summary>Marks a foe that was hit.</summary>
public class MarkOnHitSkill : ChanceSkill
{
    public override int skillid => 43;

    protected override void Strike(Enemy e)
    {
        ShowFX(resId, 0);
        go_fx!.Position = e.Owner.Position;
    }
}
