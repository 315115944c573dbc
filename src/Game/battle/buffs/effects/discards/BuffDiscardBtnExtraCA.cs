/// <summary>The record of what comes with a new hand.</summary>
public class BuffDiscardBtnExtraCA : BuffSustainCA
{
    public bool isCancelAutoDraw;

    /// <summary>Once for each card that would be drawn.</summary>
    public bool isDrawCard;

    public FactoryOrder buffId = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(buffId);
    }
}
