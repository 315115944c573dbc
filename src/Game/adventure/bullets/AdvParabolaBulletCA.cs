/// <summary>Something that is thrown in an arc and bursts on the ground.</summary>
public class AdvParabolaBulletCA : AdvBulletCA
{
    public double aoeRange;

    /// <summary>How steeply it climbs.</summary>
    public double height;
}
