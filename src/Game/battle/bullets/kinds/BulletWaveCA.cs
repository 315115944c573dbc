/// <summary>The record of a wave along the lane.</summary>
public class BulletWaveCA : BulletBaseCA
{
    /// <summary>Steps of one way.</summary>
    public int durationFrame;

    /// <summary>What it reaches: from here to there, seen in its direction.</summary>
    public long xlSN;

    public long xrSN;

    /// <summary>Steps from one hit to the next.</summary>
    public int intervalFrame;

    /// <summary>Hits everybody at every hit, not once on each way.</summary>
    public bool bRepeated;

    /// <summary>How often it turns back.</summary>
    public int reentrantCount;

    /// <summary>How fast it may rise and fall, and after how many steps at most that changes.</summary>
    public long rangeSpeedY_SN;

    public int rangeShakeFrame;
}
