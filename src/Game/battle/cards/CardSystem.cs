/// <summary>The cards of one side: its deck, its hand, and what has been played.</summary>
public class CardSystem(TeamData iTeamData)
{
    public LinkHead<CardProperty> deck = new();
    public LinkHead<CardProperty> hand = new();
    public LinkHead<CardProperty> graveyard = new();
    public LinkHead<CardProperty> teamCardLink = new();
    public LinkHead<CardProperty> cardFoundList = new();
    public CardProperty? leaderCard;
    public bool isBanDrawCard;

    private readonly TeamData _teamData = iTeamData;

    public TeamData teamData => _teamData;

    public bool isLeaderCardEnable => false;

    public int GetDeckCardNum() => deck.count;

    public int GetHandCardNum() => hand.count;

    public int GetGraveCardNum() => graveyard.count;

    public float GetAutoDrawCardPercent() => 0;

    public float GetLeaderCardProgressPercent() => 0;

    public int GetHandCardIndexByHandCardUniqueId(int cardUniqueId) => -1;

    public CardProperty? GetCardPropertyByCardUniqueId(int cardUniqueId) => null;

    public void DealNewCard(CardProperty card, Enum_Cards.CardPositionType position, bool isSkill) { }

    public void Destroy() { }

    public void Update() { }

    public CardProperty? GetCardPropertyByHandIndex(int handIndex) => null;

    public void AddCardToLibrary(int skillId, int skillLevel, Unit owner, int cardNum, bool isRandomIndex) { }

    public void AddCardToLibrary(CardProperty cardProperty, bool isRandomIndex) { }

    public void ShuffleCards(bool isInit) { }

    public void DrawCardToStartNum() { }

    public void DrawCardAfterBattle() { }

    public void DrawCardAfterDiscardBtnClick() { }

    public void DiscardAllHandCards(bool isToGraveyard, bool isDiscardBtn, bool isSkill, BuffBase? buff) { }

    public void ChoseDeckCard(int cardIndex) { }

    public void RemoveCardsByOwner(Unit unit) { }

    public void SetLeaderCard(CardProperty card) => leaderCard = card;

    public void SetLeaderCardCondition(SkillActiveCA ca) { }

    public void SetLeaderCardCondition() { }

    public void OrderFullLeaderProgress() { }

    public string GetDeck() => "[]";

    public string GetGraveYard() => "[]";
}
