/// <summary>Lets the player take one of several cards. The battle is paused meanwhile.</summary>
public class PanelChooseCard
{
    private static BattleControlManager Battle => Partner.Manager<BattleControlManager>();
    private static EventManager Events => Partner.Manager<EventManager>();
    private static GuideManager Guides => Partner.Manager<GuideManager>();

    /// <summary>The cards are new ones, not those of the deck.</summary>
    public bool isFoundCard;

    private readonly List<TeamCardChooseUnit> _cardList = [];
    private readonly SceneObject _transform;

    /// <summary>The only card that a lesson lets the player take; -1 is any.</summary>
    private int _lessonCardId = -1;

    private bool _isChosen;

    public PanelChooseCard(SceneObject transform)
    {
        _transform = transform;
        for (var index = GameSetting.Instance.teamRoleNum - 2; index >= 0; index--)
        {
            var slot = transform.Part("TeamCard" + index).GetOrAdd<TeamCardChooseUnit>();
            slot.Init();
            slot.SetActive(false);
            slot.mouseClickCallBack = CardMouseClickCallBack;
            _cardList.Add(slot);
        }
    }

    public bool IsShown => _transform.ActiveSelf;

    /// <summary>Offers the first cards of a list; nothing happens when there are none.</summary>
    public void ShowCards(LinkHead<CardProperty> list, int cardCount)
    {
        if (cardCount < 1 || list.count < 1)
            return;
        var shown = 0;
        for (var node = list.first; node is not null && shown < cardCount && shown < _cardList.Count; node = node.next)
            Fill(_cardList[shown++], node.item!);
        var interval = BattleUIConfig.instance.teamCardInterval;
        for (var index = 0; index < _cardList.Count; index++)
        {
            _cardList[index].SetActive(index < shown);
            _cardList[index].SetPosition(index * interval + interval * (1 - shown) / 2, 0, 0);
        }
        _isChosen = false;
        SetActive(true);
    }

    public void SetActive(bool isActive)
    {
        OEF.Instance.sysPause.Set(this, isActive);
        _transform.SetActive(isActive);
    }

    /// <summary>Hides the panel when a new card starts to move, unless the player still has to choose.</summary>
    public void HideAfterChoice()
    {
        if (_isChosen)
            SetActive(false);
    }

    public TeamCardChooseUnit? GetUnitByIndex(int index) => _cardList.ElementAtOrDefault(index);

    public void SetGuideCardId(int id) => _lessonCardId = id;

    public void CardMouseClickCallBack(TeamCardChooseUnit slot)
    {
        var index = _cardList.IndexOf(slot);
        if (_isChosen || Guides.isForbidBtnClick || index < 0 || slot.card.cardProperty is not { card: { } card } || _lessonCardId != card.ca.id && _cardList.Exists(IsLessonCard))
            return;
        _isChosen = true;
        _lessonCardId = -1;
        var cardId = card.ca.id;
        if (isFoundCard)
            Battle.ChooseFoundCard(index);
        else
            Battle.currentPlayerTeamData!.AddOperation(-1, 0, false, index);
        OEF.Instance.sysPause.Set(this, false);
        Battle.AfterChoseTeamCard();
        Events.Broadcast(Enum_Event.OnChooseCard, cardId);
    }

    public void Destroy() => _cardList.Clear();

    // A lesson whose card isn't offered must not hold up the battle.
    private bool IsLessonCard(TeamCardChooseUnit slot) => slot.Owner.ActiveSelf && slot.card.cardProperty?.card?.ca.id == _lessonCardId;

    private void Fill(TeamCardChooseUnit slot, CardProperty property)
    {
        slot.SetCard(property);
        var id = property.card!.ca.id;
        if (isFoundCard && Battle.curCardFountLimit.GetValueOrDefault(id) is > 0 and var limit)
            slot.SetRemain(limit - Battle.GetFoundCardNum(id, Battle.curFoundCardBuffId));
    }
}
