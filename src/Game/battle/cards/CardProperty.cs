/// <summary>One card of a side in this battle.</summary>
public class CardProperty : Product
{
    public int cardUniqueId = -1;

    /// <summary>The place in the hand; 99 is the leader's card, -1 none.</summary>
    public int handIndexLogical = -1;

    public CardProperty(CABase ca) : base(ca) { }

    public Card? card { get; private set; }

    public Property property { get; } = new();

    public long GetCostSN(bool isIgnoreLockCost) => 0;

    public Enum_Cards.CardViewState state;
    public bool isLeaderCard;
    public int appearEffectID;
    public TeamData? teamData;
    public BuffSystem buffSystem = null!;

    public bool IsEnoughCost() => false;

    public string GetCardName() => "";

    public int GetCardLv() => 0;

    public string GetCardDes() => "";

    public int AddBuff(BuffBase buff) => 0;

    public int Dispel(int buffId, int dispelTime, bool isTriggerDispelEffect) => 0;

    public void Use(Unit? target, long targetXSN, long targetZSN, bool isHand) { }
}
