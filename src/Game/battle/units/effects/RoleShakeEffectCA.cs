/// <summary>The record of a shake.</summary>
public class RoleShakeEffectCA : EffectCA
{
    public double xPerFrame;

    /// <summary>Frames of each half, out and back.</summary>
    public int duration;
}
