/// <summary>The record of a ring of hovering bullets around a unit: where its middle is, how it is tilted and how large it is. Angles are degrees.</summary>
public class BulletControllerBaseCA : CABase
{
    public long offsetX_SN;
    public long offsetY_SN;
    public long offsetZ_SN;
    public double angleX;
    public double angleY;
    public double angleZ;

    /// <summary>Where on the ring the first bullet hovers.</summary>
    public double originAngle;

    public double radius;
    public int maxCount;

    /// <summary>A bullet for which there is no room fires at once.</summary>
    public bool isActiveExtraBullet;
}
