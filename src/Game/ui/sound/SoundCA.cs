/// <summary>The record of a sound: a template with its clip and levels, and when it may play.</summary>
public class SoundCA : CABase
{
    /// <summary>The template whose audio source carries the clip.</summary>
    public string resUrl = "";

    /// <summary>Seconds at which the sound begins, and at which it ends when above 0.</summary>
    public double startTime;
    public double endTime;

    /// <summary>Ends with the action of the unit that owns it.</summary>
    public bool isBindAction;

    /// <summary>The least number of steps between two sounds of this record.</summary>
    public int intervalFrame = 1;

    public int lastCreateFrame = -1;
    public string audioMixerPath = "";
    public string groupName = "";
    public bool mute;
    public bool bypassEffects;
    public bool bypassListenerEffects;
    public bool bypassReverbZones;
    public bool playOnAwake;
    public bool loop;
    public int priority;
    public double volume;
    public double pitch;
    public double stereoPan;

    /// <summary>1 for a sound that is heard where it happens.</summary>
    public double spatialBlend;

    public double reverbZoneMix;

    public bool Is3D => Math.Abs(spatialBlend - 1) < 0.01;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        handler.AddRes(resUrl);
        handler.AddRes(audioMixerPath);
    }
}
