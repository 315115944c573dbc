using System.Runtime.CompilerServices;
using Engine;

/// <summary>
/// The battle's fixed-point arithmetic: whole numbers scaled by 10000 (names end in SN), with defined rounding, so that a battle
/// has the same result on every machine.
/// </summary>
public static partial class SafeMath
{
    public const int safeNumberTime = 10000;

    /// <summary>Added before a floating-point number is truncated, so that 0.3 becomes 3000 and not 2999.</summary>
    public static double safeNumberFix = 0.000001;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static long Multiplication(long a_SN, long b_SN) => unchecked(a_SN * b_SN) / safeNumberTime;

    public static long Division(long a_SN, long b_SN)
    {
        if (b_SN is 0 or -1)
            return b_SN == 0 ? 0 : unchecked(-(a_SN * safeNumberTime));
        var scaled = unchecked(a_SN * safeNumberTime);
        // A 32-bit division takes a fraction of a 64-bit one, and most battle numbers fit.
        return (scaled | b_SN) >> 31 == 0 ? (uint)scaled / (uint)b_SN : scaled / b_SN;
    }

    /// <summary>Divides by a plain whole number.</summary>
    public static long Division(long a_SN, int b) => b switch
    {
        0 => 0,
        -1 => unchecked(-a_SN),
        _ => a_SN / b,
    };

    /// <summary>Truncates to a whole number.</summary>
    public static long Floor(long a) => a / safeNumberTime * safeNumberTime;

    public static long IntToSafeNumber(int value) => (long)value * safeNumberTime;

    public static int SafeNumberToInt(long valueSN) => unchecked((int)(valueSN / safeNumberTime));

    public static long FloatToSafeNumber(float value) => DoubleToSafeNumber(value);

    public static long DoubleToSafeNumber(double value)
    {
        var scaled = (Math.Abs(value) + safeNumberFix) * 10000.0;
        return unchecked((long)scaled) * (value < 0 ? -1 : 1);
    }

    public static float SafeNumberToFloat(double valueSN) => (float)(valueSN / 10000.0);

    /// <summary>The result has only single precision.</summary>
    public static double SafeNumberToDouble(long valueSN) => (float)valueSN / 10000f;

    /// <summary>Truncates to four decimal places.</summary>
    public static double DecimalPlaceHandler(double value)
    {
        var sign = value < 0 ? -1.0 : 1.0;
        return Math.Floor(Math.Abs(value) * 10000 + safeNumberFix) * sign / 10000;
    }

    public static void SetRandomSeed(int seed) => SRandom.Init(seed);

    /// <summary>The battle's next random number, 0 to 9999. Nothing outside the battle's logic may call this.</summary>
    public static long RandomSN() =>
        ShownScope.RefusesDice ? throw new InvalidOperationException("Something that is only seen draws the battle's numbers.") : SRandom.Next();

    /// <summary>Decides a chance with the battle's generator; always uses exactly one number.</summary>
    public static bool CountProbability(long chance_SN, long chanceMax_SN) =>
        unchecked(RandomSN() * chanceMax_SN) / safeNumberTime < chance_SN;

    /// <summary>A random number from 0.00 to 0.99, for presentation only.</summary>
    public static double RandomUnsafe() => KX.Basic.Random.Range(0, 100) / 100f;
}
