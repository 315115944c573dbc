/// <summary>A sound that is another one each time.</summary>
public class SoundRandomCA : SoundCA
{
    public List<SoundRandomFVO> list = [];

    /// <summary>The place of the last one.</summary>
    internal int last = -1;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        foreach (var entry in list)
            handler.AddId(entry.sound);
    }
}
