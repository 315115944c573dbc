public partial class CardWithCost
{
    private const int NoCost = -999;

    private SceneObject _front = null!;
    private SceneObject _back = null!;
    private Image _roleImage = null!;
    private SceneObject _skillIconArea = null!;
    private Image _skillIcon = null!;
    private Image _cardTypeImage = null!;
    private Image _backImage = null!;
    private SceneObject _cost = null!;
    private Image _cost1 = null!;
    private Image _cost2 = null!;
    private SceneObject _noCostSign = null!;
    private SceneObject _leaderCardSign = null!;
    private Image _cooldown = null!;
    private SceneObject _notEnoughCost = null!;
    private SceneObject _ownerDead = null!;
    private CardWords _words = null!;
    private bool _isCooldown;

    /// <summary>The card is being turned over, so its face isn't updated.</summary>
    private bool _isViewLock;
    private int _lastCost;
    private int _lastCardId;

    /// <summary>Shows the card as it is now.</summary>
    public virtual void RefreshView()
    {
        if (cardProperty?.card is not { } card)
            return;
        UpdateOwnerDead(_front);
        // Despite its name, this object is shown while the owner lives.
        _ownerDead.SetActive(_isLastOwnerAlive);
        if (_isViewLock)
            return;
        SetCostActive(card.ca.color != "Black");
        if (card.ca.color != "Black")
        {
            FollowCost(cardProperty);
            SetCost(SafeMath.SafeNumberToInt(cardProperty.GetCostSN(true)));
        }
        Show(_roleImage, _roleImage.Owner, card.roleSp);
        Show(_skillIcon, _skillIconArea, card.skillIcon);
        if (card.owner is { isAlive: true })
            ColourSkill(card);
        _cardTypeImage.Sprite = card.cardTypeSp;
        _backImage.Sprite = card.backSp;
        _leaderCardSign.SetActive(card.isLeaderCard);
        _words.Show(cardProperty);
    }

    public virtual void SetEnable(bool isEnable) => _roleImage.Color = isEnable ? Color.White : Grey;

    public virtual void SetSkillEnable(bool isEnable) => _skillIcon.Color = isEnable ? Color.White : Grey;

    /// <summary>Shows a share of the card as not ready yet.</summary>
    public void SetCooldown(float percent, bool isCurrentPressedCard)
    {
        _cooldown.Owner.SetActive(percent > 0);
        if (percent > 0)
        {
            _cooldown.FillAmount = percent;
            _isCooldown = true;
            _roleImage.Color = Grey;
            return;
        }
        if (!_isCooldown)
            return;
        if (!isCurrentPressedCard)
            Pop();
        _isCooldown = false;
        _roleImage.Color = Color.White;
    }

    public void SetNotEnoughCostVisible(bool isVisible) => _notEnoughCost.SetActive(isVisible);

    public void SetCostActive(bool isActive)
    {
        _cost.SetActive(isActive);
        _noCostSign.SetActive(!isActive);
    }

    public void SetFaceUp()
    {
        _front.SetActive(true);
        _back.SetActive(false);
        _isViewLock = false;
    }

    public void SetFaceDown()
    {
        _front.SetActive(false);
        _back.SetActive(true);
    }

    public void SyncCardTag(List<CardTagFVO> tagList) => cardProperty?.card?.CloneCardTag(tagList);

    protected void ColourSkill(Card card)
    {
        if (card.ca.color == "Red")
            SkillImage.Color = GameSetting.Instance.redCardColor;
        else
            SetSkillEnable(true);
    }

    private protected virtual Image SkillImage => _skillIcon;

    private void BindFace()
    {
        _front = Owner.Part("Group_Front");
        _back = Owner.Part("Group_Back");
        _roleImage = _front.Part<Image>("Img_MaskCharacter/Img_Character");
        _skillIconArea = _front.Part("Group_SkillIcon");
        _skillIcon = _skillIconArea.Part<Image>("Img_MaskSkill/Img_Skill");
        _cardTypeImage = _front.Part<Image>("Img_CardType");
        _cost = _front.Part("Group_Cost");
        _cost1 = _cost.Part<Image>("Img_Cost1");
        _cost2 = _cost.Part<Image>("Img_Cost2");
        _noCostSign = _front.Part("Img_NoCostSign");
        _leaderCardSign = _front.Part("Img_LeaderCardSign");
        _cooldown = _front.Part<Image>("Img_Cooldown");
        _notEnoughCost = _front.Part("Img_NotEnoughCost");
        _ownerDead = _front.Part("Img_OwnerDead");
        _backImage = _back.Part<Image>("Img_Back");
        _effectTotal = Owner.Part("Group_Effect");
        _effectFront = _front.Part("Group_Effect");
        _words = new CardWords(_front);
        foreach (var sign in (SceneObject[])[_cooldown.Owner, _notEnoughCost, _ownerDead, _noCostSign, _leaderCardSign])
            sign.SetActive(false);
    }

    // The battle changes the cost of its own card, so the copy has to follow.
    private static void FollowCost(CardProperty copy)
    {
        var cards = copy.teamData?.cardSystem;
        if ((copy.isLeaderCard ? cards?.leaderCard : cards?.GetCardPropertyByCardUniqueId(copy.cardUniqueId)) is not { } own)
            return;
        copy.property.SetAttributeBase(own.property.GetValueSN("CostOffset"), "CostOffset", "Number");
        copy.property.SetAttributeBase(own.property.GetValueSN("TempCostOffset"), "TempCostOffset", "Number");
        copy.LockedCostSN = own.LockedCostSN;
    }

    private void SetCost(int cost)
    {
        if (cost == _lastCost)
            return;
        var ca = cardProperty!.card!.ca;
        if (_lastCost >= 0 && _lastCardId == ca.id)
            ShowCostChange(cost > _lastCost ? Rules.cardAddCostEffectId : Rules.cardSubCostEffectId);
        (_lastCost, _lastCardId) = (cost, ca.id);
        var config = _dataManager.battleConfig!;
        var style = SafeMath.IntToSafeNumber(cost).CompareTo(ca.cost_SN) switch
        {
            > 0 => config.cardCostDebuffCA,
            < 0 => config.cardCostBuffCA,
            _ => config.cardCostNormalCA,
        };
        if (style is null)
            return;
        ShowDigit(_cost2, style, cost % 10);
        _cost1.Owner.SetActive(cost >= 10);
        _cost2.Owner.LocalPosition = Vector3.Zero;
        if (cost < 10)
            return;
        ShowDigit(_cost1, style, cost / 10);
        var (tens, ones) = ((int)_cost1.Rect.Width, (int)_cost2.Rect.Width);
        var side = tens / 2 - (tens + ones + style.interval) / 2;
        _cost1.Owner.LocalPosition = new(side, 0, 0);
        _cost2.Owner.LocalPosition = new(-side, 0, 0);
    }

    private void ShowDigit(Image image, BattleInfoNumberCA style, int digit)
    {
        if (style.DigitOf(digit) is not { } picture)
            return;
        image.Sprite = Resources.GetRes<Sprite>(picture.resStr);
        image.Rect.Size = new((int)(picture.scale * picture.width), (int)(picture.scale * picture.height));
    }

    private void Pop() => SetScale(BattleUIConfig.instance.enableScale, BattleUIConfig.instance.enableScale, 1, true, BattleUIConfig.instance.cardEnableScaleTime, SettleDown);

    private void SettleDown() => SetScale(1, 1, 1, true, 0.075f, null);

    private static void Show(Image image, SceneObject area, Sprite? sprite)
    {
        image.Sprite = sprite;
        area.SetActive(sprite is not null);
    }
}
