/// <summary>The ranges from which each play of a sound draws its volume and speed.</summary>
public class SoundRandomValue : Component
{
    public float volumeMin;
    public float volumeMax;
    public float pitchMin;
    public float pitchMax;

    internal float Volume => Draw(volumeMin, volumeMax);

    internal float Pitch => Draw(pitchMin, pitchMax);

    // What is only heard must not move the battle's random numbers.
    private static float Draw(float least, float most) => least + (most - least) * Random.Shared.NextSingle();
}
