/// <summary>The record of a ring that turns.</summary>
public class BulletControllerRotateCA : BulletControllerBaseCA
{
    /// <summary>Units along the ring in a second.</summary>
    public double speed;

    /// <summary>Counter-clockwise.</summary>
    public bool isForward;
}
