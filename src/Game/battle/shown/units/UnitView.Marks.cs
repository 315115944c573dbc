public abstract partial class UnitView
{
    /// <summary>The colour that marks the unit as hit, targeted or tinted by a buff, and its strength.</summary>
    /// <param name="hitColour">The record's own colour for hits, or null.</param>
    /// <param name="plain">The strength of white when the unit has no mark.</param>
    private protected (Color Colour, float Share) MarkOf(Unit owner, Color? hitColour, float plain, float attackTest)
    {
        var setting = GameSetting.Instance;
        var (attack, heal) = ((setting.areaColorRed, attackTest), (setting.ColorHealTest, setting.viewColorHealTestPhase));
        return owner.viewStatus switch
        {
            Enum_Unit.ViewStatus.GetHit when hitColour is { } special => (special, 1),
            Enum_Unit.ViewStatus.GetHit => (setting.ColorBeHit, setting.viewColorBeHitPhase),
            Enum_Unit.ViewStatus.AttackTest => attack,
            Enum_Unit.ViewStatus.HealTest => heal,
            Enum_Unit.ViewStatus.HealAndAttackTest => owner.selfMask == (int)Enum_Unit.SelfMask.Team2 ? attack : heal,
            _ => ColourOfBuffs(owner) ?? (Color.White, plain),
        };
    }

    private protected Color? HitColour() => ca.useSpecialBeHitColor ? new(ca.r / 255f, ca.g / 255f, ca.b / 255f, ca.a / 255f) : null;

    private protected static Color Strength(Color colour, float share) => new(colour.r * share, colour.g * share, colour.b * share, colour.a);

    // The newest buff wins.
    private static (Color, float)? ColourOfBuffs(Unit owner)
    {
        (Color, float)? found = null;
        foreach (BuffChangeUnitColor buff in owner.buffSystem.All("ChangeUnitColor", isLiveOnly: true))
            found = (buff.color, (float)buff.ca.aNormalize);
        return found;
    }
}
