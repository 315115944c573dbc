/// <summary>Does something more when the hand is thrown away.</summary>
public class BuffDiscardBtnExtra(BuffDiscardBtnExtraCA ca) : BuffSustain(ca, "DiscardBtnExtra")
{
    public new BuffDiscardBtnExtraCA ca = ca;

    /// <summary>True when no new hand is to be drawn.</summary>
    public bool Excute(int time)
    {
        for (var left = ca.isDrawCard ? time : 1; left > 0 && ca.buffId.id > 0; left--)
            AddNext(ca.buffId.id, owner);
        return ca.isCancelAutoDraw;
    }
}
