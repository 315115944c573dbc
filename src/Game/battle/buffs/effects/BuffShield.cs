/// <summary>Takes hits in place of its holder.</summary>
public class BuffShield(BuffShieldCA ca) : BuffSustainWithValue(ca, "Shield")
{
    public new BuffShieldCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        // Announces only a count of exactly one: with a second shield linked the count is 2 and no
        // event goes out. Targets other than units raise none.
        if (target is Unit unit && unit.buffSystem.GetSpecialLink("Shield") is { count: 1 })
            eventManager.Broadcast(Enum_Event.GetShield, unit);
        return 0;
    }

    public void SetHitEffect() { }

    /// <summary>
    /// Level scales the rate before the formula, so level 3 passes three times the rate.
    /// </summary>
    protected override long CountSEValueSNPrivate(long atkSN, long skillRateSN) => Formula.CountShield(atkSN, skillRateSN * Level, snapshot!);
}
