using Engine;

public static partial class SafeMath
{
    /// <summary>The sine of every tenth of a degree from 0 to 90.</summary>
    public static readonly int[] sinArray =
        [.. Enumerable.Range(0, 901).Select(tenth => (int)Math.Floor(Math.Sin(tenth * 0.1 * Math.PI / 180) * 10000 + 0.000001))];

    /// <summary>The tangent of every whole degree from 0 to 89.</summary>
    private static readonly int[] Tangents =
    [
        0, 174, 349, 524, 699, 874, 1051, 1227, 1405, 1583,
        1763, 1943, 2125, 2308, 2493, 2679, 2867, 3057, 3249, 3443,
        3639, 3838, 4040, 4244, 4452, 4663, 4877, 5095, 5317, 5543,
        5773, 6008, 6248, 6494, 6745, 7002, 7265, 7535, 7812, 8097,
        8390, 8692, 9004, 9325, 9656, 9999, 10355, 10723, 11106, 11503,
        11917, 12348, 12799, 13270, 13763, 14281, 14825, 15398, 16003, 16642,
        17320, 18040, 18806, 19625, 20502, 21444, 22459, 23558, 24750, 26050,
        27474, 29041, 30775, 32707, 34872, 37319, 40106, 43312, 47043, 51442,
        56709, 63132, 71147, 81435, 95132, 114283, 142980, 190763, 286252, 572450,
    ];

    /// <summary>The pseudo-random distribution: for each chance in percent, the threshold to multiply by the tries since the last success.</summary>
    public static readonly int[] prd =
    [
        0, 2, 6, 14, 24, 38, 54, 73, 95, 121,
        148, 177, 212, 245, 282, 322, 367, 408, 457, 507,
        558, 614, 668, 723, 787, 849, 913, 978, 1050, 1110,
        1195, 1264, 1340, 1412, 1500, 1589, 1664, 1751, 1837, 1921,
        2015, 2107, 2207, 2307, 2389, 2496, 2607, 2704, 2805, 2918,
        3014, 3118, 3237, 3356, 3474, 3594, 3736, 3863, 3987, 4112,
        4217, 4344, 4466, 4587, 4694, 4827, 4931, 5067, 5306, 5504,
        5715, 5946, 6075, 6322, 6504, 6669, 6837, 7009, 7198, 7325,
        7503, 7660, 7824, 7967, 8104, 8225, 8388, 8500, 8628, 8754,
        8876, 9002, 9134, 9245, 9350, 9460, 9591, 9688, 9781, 9898,
        10000,
    ];

    /// <summary>The sine of an angle in degrees, which is truncated to a tenth of a degree.</summary>
    public static long GetSinSN(float angle)
    {
        var sign = angle < 0 ? -1 : 1;
        var tenths = unchecked((int)((safeNumberFix + Math.Abs(angle)) * 10.0));
        var place = Math.Abs(sign * tenths % 3600);
        while (place > 900)
        {
            if (1800 - place >= 0)
                place = 1800 - place;
            else
            {
                place -= 1800;
                sign = -sign;
            }
        }
        return sign * sinArray[place];
    }

    public static long GetCos_SN(float angle) => GetSinSN(angle + 90f);

    /// <summary>The direction of a point on the ground, from −180 to 180 degrees, in whole degrees.</summary>
    public static long GetRotationSNByXZ(long xSN, long zSN)
    {
        if (xSN == 0)
            return Math.Sign(zSN) * 900000L;
        var slope = Math.Abs(Division(zSN, xSN));
        var degrees = LeastDegrees(slope);
        if (xSN < 0)
            degrees = zSN > 0 ? 180 - degrees : degrees - 180;
        else if (zSN <= 0)
            degrees = -degrees;
        return degrees * 10000L;
    }

    /// <summary>The angle between two directions on the ground, 0 to 180 degrees.</summary>
    public static long GetRotationSN(long fromX_SN, long fromZ_SN, long toX_SN, long toZ_SN)
    {
        var from = new Vector2((float)(fromX_SN / 10000.0), (float)(fromZ_SN / 10000.0));
        var to = new Vector2((float)(toX_SN / 10000.0), (float)(toZ_SN / 10000.0));
        var lengths = MathF.Sqrt(from.LengthSquared * to.LengthSquared);
        if (lengths < 1e-15f)
            return 0;
        var cosine = Math.Clamp(Vector2.Dot(from, to) / lengths, -1f, 1f);
        return FloatToSafeNumber(MathF.Acos(cosine) * (180f / MathF.PI));
    }

    /// <summary>The smallest whole degree whose tangent reaches the slope, 90 when none does.</summary>
    private static int LeastDegrees(long slope)
    {
        var low = 0;
        for (var high = Tangents.Length; low < high;)
        {
            var middle = (low + high) / 2;
            if (Tangents[middle] < slope)
                low = middle + 1;
            else
                high = middle;
        }
        return low;
    }
}
