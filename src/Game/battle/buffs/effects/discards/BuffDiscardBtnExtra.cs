/// <summary>Gives its owner another buff when the discard button is pressed.</summary>
public class BuffDiscardBtnExtra(BuffDiscardBtnExtraCA ca) : BuffSustain(ca, "DiscardBtnExtra")
{
    public new BuffDiscardBtnExtraCA ca => (BuffDiscardBtnExtraCA)base.ca;

    /// <summary>Gives the buff. True if no new hand should be drawn.</summary>
    public bool Excute(int time)
    {
        for (var left = ca.isDrawCard ? time : 1; left > 0 && ca.buffId.id > 0; left--)
            AddNext(ca.buffId.id, owner);
        return ca.isCancelAutoDraw;
    }
}

/// <summary>The record of another buff for the discard button.</summary>
public class BuffDiscardBtnExtraCA : BuffSustainCA
{
    [Reference<BuffFactory>("目标添加buff")] public FactoryOrder buffId = new();
    [Property("取消自动抽牌")] public bool isCancelAutoDraw;

    /// <summary>Gives the buff once for each card that would be drawn.</summary>
    [Property("按抽牌数执行")] public bool isDrawCard;
}
