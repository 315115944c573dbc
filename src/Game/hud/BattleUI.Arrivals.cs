using CardNode = R.LinkNode<CardWithCost>;

// Cards that are on their way outside the hand, and what happens when they arrive.
public partial class BattleUI
{
    private readonly LinkHead<CardWithCost> _movingCards = new();
    private readonly LinkHead<CardWithCost> _freeMovingCards = new();

    public CardNode GetCardTweeningNode(CardProperty property, bool isActive)
    {
        if (_freeMovingCards.first is null)
            _freeMovingCards.AddLast(MakeView(false));
        var node = _freeMovingCards.RemoveFirst(false)!;
        var card = node.item!;
        card.cardProperty = property;
        card.RefreshView();
        card.SetActive(isActive);
        card.Owner.SetAsFirstSibling();
        return node;
    }

    public CardNode CreateTweenCard(CardProperty cardProperty, Vector3 position, Vector3 rotation, Vector3 scale, bool isActive)
    {
        var node = GetCardTweeningNode(cardProperty, isActive);
        Place(node.item!, position, rotation, scale);
        _movingCards.AddLast(node);
        return node;
    }

    public void CardTweeningFinish(CardNode? node)
    {
        if (node?.item is not { } card || node.head != _movingCards)
            return;
        card.Release();
        card.SetActive(false);
        node.Detach();
        _freeMovingCards.AddLast(node);
    }

    public void CardTweeningFinishToDeck(CardNode? node) => CardTweeningFinish(node);

    public void CardTweeningFinishToGrave(CardNode? node)
    {
        PlaySoundCardToGrave();
        ShowGraveEffect();
        CardTweeningFinish(node);
    }

    /// <summary>Plays the destruction of a card; its view is removed after a delay.</summary>
    public void CardTweeningFinishDestroy(CardNode? node)
    {
        if (node?.item is not { cardProperty: { card: { } own } property } card)
            return;
        AddEffect(card, own.GetDestroyEffectId() is > 0 and var id ? id : Rules.cardDestroyEffectId.id, Enum_Cards.CardEffect.Destroy);
        property.state = Enum_Cards.CardViewState.Destroy;
        card.hideDelayFrameLeft = own.temporaryViewHideDelay < 1 ? Config.cardDestroyDelayFrame : own.temporaryViewHideDelay;
        card.destroyDelayFrameLeft = own.temporaryViewDestroyDelay < 1 ? Config.cardDestroyDelayFrame : own.temporaryViewDestroyDelay;
    }

    public void PlaySoundCardRefresh() => AddSounds(Rules.cardRefreshSoundList);

    public void PlaySoundCardLeaveDeck() => AddSounds(Rules.cardGetStartSoundList);

    public void PlaySoundCardToGrave() => AddSounds(Rules.cardUseEndSoundList);

    public void PlaySoundCardToHand(CardNode? node) => AddSounds(Rules.cardGetEndSoundList);

    /// <summary>Makes the pile of played cards jump and flash.</summary>
    public void ShowGraveEffect()
    {
        Tweens.Kill(_graveyard, complete: true);
        Tweens.Kill(_graveEffect, complete: true);
        _graveyard.LocalScale = new(1.05f, 1.05f, 1);
        Tweens.Sequence()
            .Append(Tweens.Scale(_graveyard, new(0.9f, 0.9f, 1), 0.06f).SetEase(Ease.InQuad))
            .Append(Tweens.Scale(_graveyard, Vector3.One, 0.06f).SetEase(Ease.InQuad));
        Tweens.Sequence()
            .Append(Tweens.Fade(_graveEffect, 1, 0.03f).SetEase(Ease.OutQuint))
            .Append(Tweens.Fade(_graveEffect, 0, 0.21f).SetEase(Ease.InQuad));
    }

    private void StepTweeningCards()
    {
        for (var node = _movingCards.first; node is not null;)
        {
            var next = node.next;
            var card = node.item!;
            if (card.isLastSibling)
                card.Owner.SetAsLastSibling();
            else
                card.Owner.SetAsFirstSibling();
            if (card.cardProperty?.state == Enum_Cards.CardViewState.Destroy)
            {
                if (--card.hideDelayFrameLeft < 0)
                    card.SetActive(false);
                if (--card.destroyDelayFrameLeft < 0)
                    CardTweeningFinish(node);
            }
            node = next;
        }
    }
}
