/// <summary>Makes a unit flinch, and shows that it was interrupted.</summary>
public class BuffBreakAction(BuffBreakActionCA ca) : BuffStrikeAction(ca)
{
    public new BuffBreakActionCA ca = ca;

    protected override void AddBuff()
    {
        if (target is Unit unit)
            EffectPlace.Show(owner, unit, ca.effectId.id, ca.effectPointType, ca.offsetX, ca.offsetY);
    }
}
