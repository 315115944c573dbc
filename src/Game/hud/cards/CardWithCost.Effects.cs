public partial class CardWithCost
{
    private SceneObject _effectTotal = null!;
    private SceneObject _effectFront = null!;
    private Dictionary<int, Held<EffectBase>>? _effects;

    /// <summary>The card glows because it would put an end to what a foe is doing.</summary>
    internal bool IsAnswer { get; private set; }

    /// <summary>The parent for effects of a kind: the face, or the whole card.</summary>
    private protected virtual SceneObject LayerOf(Enum_Cards.CardEffect effectType) =>
        effectType is Enum_Cards.CardEffect.Charge or Enum_Cards.CardEffect.Change or Enum_Cards.CardEffect.Chosen or Enum_Cards.CardEffect.SetCost ? _effectFront : _effectTotal;

    /// <summary>Starts an effect on the card.</summary>
    public void AddEffect(EffectBase? effect, Enum_Cards.CardEffect effectType)
    {
        if (effect is null)
            return;
        effect.SetParent(LayerOf(effectType));
        effect.Excute();
    }

    /// <summary>Shows or hides a lasting effect, which the card stores under its record's id.</summary>
    public virtual void SetCardEffect(int effectId, bool isActive)
    {
        if (KeepEffect(effectId) is not { } effect)
            return;
        effect.SetParent(effect.ca.isCardTotalEffect ? _effectTotal : _effectFront);
        effect.Excute();
        effect.SetActive(isActive);
    }

    public void SetAnswer(bool isAnswer)
    {
        if (isAnswer == IsAnswer)
            return;
        IsAnswer = isAnswer;
        if (Rules.cardAnswerEffectId.id is > 0 and var glow && KeepEffect(glow) is { } effect)
        {
            AddEffect(effect, Enum_Cards.CardEffect.Chosen);
            effect.SetActive(isAnswer);
        }
    }

    /// <summary>Creates an effect and replaces the one stored under the same id.</summary>
    private protected EffectBase? KeepEffect(int effectId)
    {
        _effects ??= [];
        if (_effects.Remove(effectId, out var last))
            last.Recycle();
        if (_effectFactory.Produce(effectId) is not EffectBase effect)
            return null;
        _effects[effectId] = new(effect);
        return effect;
    }

    private void ShowCostChange(FactoryOrder order)
    {
        if (order.id >= 1)
            AddEffect(_effectFactory.Produce(order.id) as EffectBase, Enum_Cards.CardEffect.SetCost);
    }

    private void ClearEffects()
    {
        foreach (var effect in _effects?.Values ?? Enumerable.Empty<Held<EffectBase>>())
            effect.Recycle();
        _effects?.Clear();
        IsAnswer = false;
        _deadEffect.Recycle();
        _deadEffect = default;
    }
}
