/// <summary>The record of a blow.</summary>
public class FrameEventAttackCA : FrameEventCA
{
    public FactoryOrder hitSoundID = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(hitSoundID);
    }
}
