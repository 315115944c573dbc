/// <summary>The record of a bullet that is thrown.</summary>
public class BulletGrenadeCA : BulletToGroundCA
{
    public long ySpeedStart_SN;
    public long ySpeedOffSet_SN;

    /// <summary>Swings out into the depth as it rises and falls.</summary>
    public bool isAddSpeedZ;
}
