/// <summary>The ranges for the random volume and pitch of a sound.</summary>
public class SoundRandomValue : Component
{
    public float volumeMin;
    public float volumeMax;
    public float pitchMin;
    public float pitchMax;

    internal float Volume => Draw(volumeMin, volumeMax);

    internal float Pitch => Draw(pitchMin, pitchMax);

    // The battle's random number generator must stay deterministic, so sounds don't use it.
    private static float Draw(float least, float most) => least + (most - least) * Random.Shared.NextSingle();
}
