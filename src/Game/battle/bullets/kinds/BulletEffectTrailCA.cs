/// <summary>The record of a light that flies somewhere in a certain time.</summary>
public class BulletEffectTrailCA : BulletWithTargetCA
{
    /// <summary>Steps from start to end.</summary>
    public long frame_SN;
}
