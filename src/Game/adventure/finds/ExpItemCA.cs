/// <summary>Experience to pick up, and how it jumps out of a fallen foe.</summary>
public class ExpItemCA : CABase
{
    public int exp;
    public double stillTime;
    public double timeMin;
    public double timeMax;
    public string modelUrl = "";

    /// <summary>The player must have been so near once.</summary>
    public double distance;

    public double jumpPower;
    public int jumpNum;
    public double duration;
}
