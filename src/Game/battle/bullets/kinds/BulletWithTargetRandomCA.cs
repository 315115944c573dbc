/// <summary>The record of a bullet that leaves to any side and then turns to its target. Angles are degrees.</summary>
public class BulletWithTargetRandomCA : BulletBaseCA
{
    public int maxAngle;
    public int minAngle;

    /// <summary>How far it turns in its first step, and how much more in each one after that.</summary>
    public long frameRotation_SN;

    public long incrementRotation_SN;
    public long speedVector_SN;
}
