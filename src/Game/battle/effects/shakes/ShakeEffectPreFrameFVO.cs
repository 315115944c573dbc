/// <summary>Where the picture is pushed in one frame.</summary>
public class ShakeEffectPreFrameFVO
{
    public double shakeX;
    public double shakeY;
    public double shakeZ;
}
