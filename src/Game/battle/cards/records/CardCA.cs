/// <summary>The record of a card: how it looks, what it costs, and what happens when.</summary>
public class CardCA : CABase
{
    public string name = "";

    /// <summary>Announces the skill over the battle when the card is played without an action.</summary>
    public bool isCutIn;

    public string iconPath = "";
    public string backPath = "";

    /// <summary>The picture of whoever plays it; empty for the owner's own.</summary>
    public string roleImgPath = "";

    public string cardType = "";

    /// <summary>Cards of one group count as the same card.</summary>
    public FactoryOrder sameCardGroupId = new();

    public FactoryOrder actionId = new();
    public FactoryOrder inhandBuffId = new();
    public FactoryOrder inhandOverBuffId = new();
    public FactoryOrder startBuffId = new();
    public FactoryOrder discardBuffId = new();
    public FactoryOrder discardBySkillBuffId = new();
    public FactoryOrder banishBuffId = new();
    public string color = "";
    public long cost_SN;
    public string atkAreaType = "";
    public bool isNoCD;
    public bool isChain;
    public bool isChainBreaker;
    public int chainBreakNum;
    public string atkAreaColor = "";
    public string targetColor = "";
    public FactoryOrder disappearEffectId = new();
    public FactoryOrder appearEffectId = new();
    public FactoryOrder createEffectId = new();
    public FactoryOrder destroyEffectId = new();
    public int createTweenDelay;
    public List<CardTagFVO> tagList = [];
    public List<CardTagFVO> tagOutsideList = [];
    public List<CardDeriveFVO> deriveCardList = [];
    public bool isCostX;

    /// <summary>Plays itself as soon as it is in the hand.</summary>
    public bool isUseInHand;

    public bool isNotDiscard;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddRes(iconPath);
        handler.AddRes(backPath);
        handler.AddRes(roleImgPath);
        foreach (var order in (FactoryOrder[])[actionId, inhandBuffId, inhandOverBuffId, startBuffId, discardBuffId, banishBuffId, disappearEffectId, appearEffectId, createEffectId])
            handler.AddId(order);
        foreach (var tag in tagList)
            handler.AddId(tag.tagId);
        foreach (var tag in tagOutsideList)
            handler.AddId(tag.tagId);
    }
}
