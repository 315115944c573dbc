/// <summary>The record of a sound that goes on, and how it ends.</summary>
public class BuffSoundLoopCA : BuffSustainCA
{
    public FactoryOrder soundId = new();

    /// <summary>Fades out at once; otherwise it is heard to its end.</summary>
    public bool isStop;

    public double duration;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(soundId);
    }
}
