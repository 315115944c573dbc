namespace QV.Core.Pool;

/// <summary>The sums that both kinds of pool share.</summary>
internal static class PoolSize
{
    // In single precision: 50 x 0.2 is 10 there, but above 10 in double precision.
    public static int WarningLine(int capacity, float share) => (int)MathF.Ceiling(capacity * Math.Clamp(share, 0.1f, 1f));
}
