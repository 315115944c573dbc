/// <summary>The record of how something floats over the battle. Times are seconds, distances hundredths of a unit.</summary>
public class BattleInfoBaseCA : CABase
{
    public double duration;

    /// <summary>When it begins to grow; shorter than a frame means never.</summary>
    public double scaleStartTime;
    public double scaleDuration;
    public double scaleStart;
    public double scale;

    /// <summary>When it begins to rise; shorter than a frame means never.</summary>
    public double moveStartTime;
    public double moveDuration;
    public double moveDistanceY;
    public double offsetXMin;
    public double offsetXMax;
    public double offsetYMin;
    public double offsetYMax;
}
