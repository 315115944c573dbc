/// <summary>The leader's card: it charges during the battle, and the player pulls it up to play it.</summary>
public class LeaderCard : CardWithCost
{
    /// <summary>The fraction of the picture that is hidden by its frame. The end of the mask must be visible beside the frame.</summary>
    private const float HiddenShare = 0.12f;

    /// <summary>Seconds that the mask takes from 0 to full.</summary>
    public float percentTweenTime = 1;

    private SceneObject _moveArea = null!;
    private Image _skillIcon = null!;
    private Image _progressBar = null!;
    private SceneObject _effectLayer = null!;
    private CardWords _words = null!;
    private bool _isEnable;
    private ShownEffect _enableEffect;
    private float _currentPercent;

    private protected override Image SkillImage => _skillIcon;

    public override void Init(bool isNeedMouseListener)
    {
        _moveArea = Owner.Part("MoveArea");
        _skillIcon = _moveArea.Part<Image>("Mask/SkillIcon");
        _progressBar = _moveArea.Part<Image>("CD");
        _effectLayer = _moveArea.Part("Effect");
        _words = new CardWords(_moveArea);
        var button = _moveArea.Part("BtnSkill");
        Listen(button, button);
        _isMouseEnable = true;
        _enableEffect.Recycle();
        _enableEffect = default;
        _isEnable = false;
    }

    public void InitLeaderCard()
    {
        RefreshView();
        SetMoveAreaPosition(Vector3.Zero);
        SetProgress(1, false, true);
    }

    public override void RefreshView()
    {
        if (cardProperty?.card is not { owner: { } owner } card)
            return;
        UpdateOwnerDead(_skillIcon.Owner);
        _skillIcon.Sprite = card.skillIcon;
        if (owner.isAlive)
            ColourSkill(card);
        _words.Show(cardProperty);
    }

    public override void SetActive(bool isActive) => Owner.SetActive(isActive);

    public override void SetSkillEnable(bool isEnable) => _skillIcon.Color = isEnable ? Color.White : Grey;

    /// <summary>Shows that the card can be played: first a flare, then a lasting glow.</summary>
    public override void SetEnable(bool isEnable)
    {
        if (!isEnable)
        {
            if (_isEnable)
                ShowReadiness(Rules.leaderCardDisappearEffectId);
            _isEnable = false;
            return;
        }
        if (!_isEnable)
        {
            _isEnable = true;
            ShowReadiness(Rules.leaderCardReadyEffectId.id >= 1 ? Rules.leaderCardReadyEffectId : Rules.leaderCardEnableEffectId);
        }
        if (_enableEffect.HasEnded && Rules.leaderCardEnableEffectId.id >= 1)
            ShowReadiness(Rules.leaderCardEnableEffectId);
    }

    public override void SetCardEffect(int effectId, bool isActive)
    {
        var effect = KeepEffect(effectId);
        effect?.SetParent(_effectLayer);
        effect?.SetActive(isActive);
    }

    /// <summary>Pulls the card up, as far as it goes.</summary>
    public void SetMoveAreaPosition(Vector3 position) => _moveArea.LocalPosition = new(0, Math.Clamp(position.y, 0, (float)Rules.leaderCardOffsetYMax), 0);

    /// <summary>Covers the part of the card that isn't charged.</summary>
    public void SetProgress(float percent, bool isNeedTween, bool isForce)
    {
        percent = Math.Clamp(percent, 0, 1);
        if (percent == _currentPercent && !isForce)
            return;
        Tweens.Kill(_progressBar);
        var covered = percent > 0 ? HiddenShare + (1 - HiddenShare) * percent : 0;
        if (isNeedTween)
            Tweens.Fill(_progressBar, covered, percentTweenTime * MathF.Abs(percent - _currentPercent));
        else
            _progressBar.FillAmount = covered;
        _currentPercent = percent;
    }

    protected override void OnDestroyed()
    {
        if (_progressBar is not null)
            Tweens.Kill(_progressBar);
        _enableEffect.Recycle();
        base.OnDestroyed();
    }

    private protected override SceneObject LayerOf(Enum_Cards.CardEffect effectType) => _effectLayer;

    private void ShowReadiness(FactoryOrder order)
    {
        _enableEffect.Recycle();
        _enableEffect = new(_effectFactory.PlayOn(order, _effectLayer));
    }
}
