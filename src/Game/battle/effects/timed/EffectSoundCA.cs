/// <summary>The record of a sound among effects.</summary>
public class EffectSoundCA : EffectCA
{
    public FactoryOrder soundId = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(soundId);
    }
}
