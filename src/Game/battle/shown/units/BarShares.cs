/// <summary>The shares of one bar that hit points and shield take; their sum is never more than the whole.</summary>
internal readonly record struct BarShares(float Hp, float Shield)
{
    public static BarShares Of(float hp, float shield) => hp + shield is > 1 and var whole ? new(hp / whole, 1 - hp / whole) : new(hp, shield);
}
