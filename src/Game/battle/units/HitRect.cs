/// <summary>The hitbox of a unit: a rectangle in the plane of the lane.</summary>
public struct HitRect(long xSN, long ySN, long halfWidthSN, long halfHeightSN)
{
    public long y_SN = ySN;
    public long halfWidth_SN = halfWidthSN;
    public long halfHeight_SN = halfHeightSN;
    public long width_SN = halfWidthSN * 2;
    public long height_SN = halfHeightSN * 2;
    public long left_SN = xSN - halfWidthSN;
    public long right_SN = xSN + halfWidthSN;
    private long _x_SN = xSN;

    /// <summary>The centre; its sides move with it.</summary>
    public long x_SN
    {
        readonly get => _x_SN;
        set
        {
            _x_SN = value;
            left_SN = value - halfWidth_SN;
            right_SN = value + halfWidth_SN;
        }
    }
}
