/// <summary>The record of a frame event.</summary>
public class FrameEventCA : CABase
{
    public FactoryOrder buffId = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(buffId);
    }
}
