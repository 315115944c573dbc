public partial class CardWithCost
{
    private bool _isLastOwnerAlive;

    /// <summary>The mark that appears at a death is over soon, and the lasting one has to follow.</summary>
    private bool _isSwitchEffect;

    /// <summary>The card is shown for the first time, so a dead owner gets the lasting mark at once.</summary>
    private bool _isInitOwnerState;
    private ShownEffect _deadEffect;

    /// <summary>Marks the card while its owner is dead.</summary>
    protected void UpdateOwnerDead(SceneObject parent)
    {
        var isAlive = cardProperty!.card!.owner is { isAlive: true };
        if (!_isInitOwnerState && isAlive == _isLastOwnerAlive)
        {
            if (_deadEffect.Effect is { isEnd: false })
                return;
            _deadEffect = _isSwitchEffect ? MakeDeadEffect(Rules.cardOwnerDeadEffectId, parent) : default;
            _isSwitchEffect = false;
            return;
        }
        var hadEffect = _deadEffect.Effect is not null;
        _deadEffect.Recycle();
        if (_isInitOwnerState)
            _deadEffect = isAlive ? default : MakeDeadEffect(Rules.cardOwnerDeadEffectId, parent);
        else if (!isAlive)
            _deadEffect = MakeDeadEffect(Rules.cardOwnerDeadAppearEffectId, parent);
        else
            _deadEffect = hadEffect ? MakeDeadEffect(Rules.cardOwnerDeadDisappearEffectId, parent) : default;
        _isSwitchEffect = !_isInitOwnerState && !isAlive;
        _isInitOwnerState = false;
        _isLastOwnerAlive = isAlive;
        SetSkillEnable(isAlive);
    }

    private ShownEffect MakeDeadEffect(FactoryOrder order, SceneObject parent) => new(_effectFactory.PlayOn(order, parent));
}
