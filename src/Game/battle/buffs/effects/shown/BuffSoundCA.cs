/// <summary>The record of a sound.</summary>
public class BuffSoundCA : BuffBaseCA
{
    public FactoryOrder soundId = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(soundId);
    }
}
