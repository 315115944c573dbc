/// <summary>The record of a bullet that flies over the screen, from the battle to a place of the panel.</summary>
public class BulletUICA : BulletBaseCA
{
    public int duration;

    /// <summary>Steps before its end at which the last effects begin.</summary>
    public int disappearFrame;

    /// <summary>Steps for which it stays when it has come.</summary>
    public int delayFrame;

    public bool adjustScreenResolution;

    /// <summary>Flies to a place of the screen, in pixels of the design.</summary>
    public bool useSpecifiedPos;

    public long specifiedPosX_SN;
    public long specifiedPosY_SN;
    public long ySpeedStart_SN;
    public long ySpeedOffSet_SN;
    public long xSpeedSetStart_SN;
    public long xSpeedOffset_SN;
    public double startScale;
    public double finalScale;

    /// <summary>Leaves to either side of the straight way by chance.</summary>
    public bool useRandomSN;

    /// <summary>Leaves anywhere within a range.</summary>
    public bool useRangeRandomSN;
}
