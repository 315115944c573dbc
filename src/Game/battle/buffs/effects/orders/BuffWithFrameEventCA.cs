/// <summary>The record of what happens.</summary>
public class BuffWithFrameEventCA : BuffBaseCA
{
    public List<BuffWithFrameEventFVO> frameEventList = [];

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        foreach (var row in frameEventList)
            handler.AddId(row.frameEventId);
    }
}
