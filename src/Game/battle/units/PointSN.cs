/// <summary>A fixed-point position in the battle: x along the lane, y up, z into the depth.</summary>
public struct PointSN(long x_SN, long y_SN, long z_SN)
{
    public long x_SN = x_SN;
    public long y_SN = y_SN;
    public long z_SN = z_SN;

    /// <summary>Converts the point for drawing.</summary>
    public readonly Vector3 ExchangeToVector3() =>
        new(SafeMath.SafeNumberToFloat(x_SN), SafeMath.SafeNumberToFloat(y_SN), SafeMath.SafeNumberToFloat(z_SN));
}
