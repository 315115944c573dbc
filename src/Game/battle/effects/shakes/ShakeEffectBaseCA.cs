/// <summary>The record of a shake that swings along one axis and dies away.</summary>
public class ShakeEffectBaseCA : EffectCA
{
    /// <summary>The name of an <see cref="Enum_Common.Axis"/>.</summary>
    public string axis = "";

    public double amplitude;

    /// <summary>Frames from rest to the farthest point.</summary>
    public int duration;

    /// <summary>How many swings.</summary>
    public int time;

    public bool isUIShake;
    public bool isEnvShake;
}
