/// <summary>The record of cards for the hand: from where, how many, and which.</summary>
public class BuffDrawCardBaseCA : BuffBaseCA
{
    /// <summary>The name of an <see cref="Enum_Buff.CardSource"/>.</summary>
    public string cardSource = "";

    /// <summary>The name of an <see cref="Enum_Buff.DamageSource"/>.</summary>
    public string source = "FixedValue";

    public string customDataTag = "";
    public long cardNum_SN;
    public string cardNumRateTag = "";

    /// <summary>The name of an <see cref="Enum_Buff.Condition"/>.</summary>
    public string condition = "";

    public long cost_SN;

    /// <summary>What is missing comes from the top of the deck.</summary>
    public bool isRandomDeck;

    /// <summary>What is still missing comes from what was played.</summary>
    public bool isRandomGrave;

    public bool isCardNumFillHand;
    public FactoryOrder buffId = new();
    public FactoryOrder targetBuffId = new();

    /// <summary>A tree of buffs branches at whether a card has come.</summary>
    public bool isJudge;

    public bool isRandom;

    /// <summary>The card that brought this about may come back.</summary>
    public bool isReturnInHand;

    public bool isOverHandNum;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(buffId);
        handler.AddId(targetBuffId);
    }
}
