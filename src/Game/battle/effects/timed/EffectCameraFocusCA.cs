/// <summary>The record of a look at something: the way there, the stay and the way back.</summary>
public class EffectCameraFocusCA : EffectCA
{
    public int duration;
    public int moveFrame;
    public int backFrame;

    /// <summary>How much of the way into the depth the camera goes, in percent.</summary>
    public int focusPercent;

    /// <summary>Moves like something heavy in place of even steps.</summary>
    public bool useDamp;

    public double smoothTime;
    public double maxSpeed;
}
