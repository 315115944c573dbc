/// <summary>The part of a unit that can be hit: a rectangle over the lane.</summary>
public struct HitRect(long iX_SN, long iY_SN, long iHalfWidth_SN, long iHalfHeight_SN)
{
    public long y_SN = iY_SN;
    public long halfWidth_SN = iHalfWidth_SN;
    public long halfHeight_SN = iHalfHeight_SN;
    public long width_SN = iHalfWidth_SN * 2;
    public long height_SN = iHalfHeight_SN * 2;
    public long left_SN = iX_SN - iHalfWidth_SN;
    public long right_SN = iX_SN + iHalfWidth_SN;
    private long _x_SN = iX_SN;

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
