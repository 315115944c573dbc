/// <summary>The record of a hit-stop.</summary>
public class EffectPauseCA : EffectCA
{
    public int frame;
}
