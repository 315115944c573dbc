using Plume;

// Longer demonstrations: a finger that drags a card, a place on the ground, a card that comes forward.
public partial class BattleUI
{
    private const int GroundOrder = -11;

    private SceneObject _groupDrag = null!;
    private RectLayout _dragLine = null!;
    private SceneObject _groupPoint = null!;
    private SceneObject _dropMarker = null!;
    private Tween? _groupTween;
    private AttackAreaEffect? _lessonAreaSign;

    /// <summary>Shows how a card is dragged somewhere; card 0 is the leader's.</summary>
    public void DragFinger(bool isActive, int cardIndex, float endX, float endY, float duration)
    {
        _showDragAgain = isActive ? () => DragFinger(true, cardIndex, endX, endY, duration) : null;
        _groupDrag.SetActive(isActive);
        _dropMarker.SetActive(false);
        if (!isActive || (cardIndex == 0 ? OnScreen(_leaderCard.Owner.LocalPosition) : PlaceOfHandCard(cardIndex)) is not { } start)
            return;
        var (end, from) = (new Vector3(endX, endY, 0), start with { z = 0 });
        var way = end - from;
        _dragLine.Owner.LocalPosition = from;
        _groupPoint.LocalPosition = from;
        _dragLine.SizeDelta = new(10, way.Length);
        var angle = Vector3.Angle(way.Normalized, Vector3.Up);
        _dragLine.Owner.EulerAngles = new(0, 0, end.x > from.x ? -angle : angle);
        _groupTween?.Kill();
        _groupTween = TweenTools.DOLocalMove(_groupPoint, endX, endY, 0, duration).OnComplete(() => _dropMarker.SetActive(true));
    }

    /// <summary>Marks the part of the lane where the player has to release a card.</summary>
    public void CreateGroundArea(float x, float scaleX)
    {
        _lessonAreaSign ??= MakeSign<AttackAreaEffect>(Rules.attackSignDiagonalId);
        if (_lessonAreaSign is not { } sign)
            return;
        sign.SetActive(false);
        sign.SetColor(new(1, 0, 0));
        sign.SetOrder(GroundOrder);
        sign.SetScale(scaleX, 5f, 1f);
        sign.SetLocalPosition(x, 0, -3);
        sign.SetDirection(Enum_Unit.Direction.right);
    }

    public void ShowGroundArea(bool show)
    {
        if (_lessonAreaSign is null)
            return;
        _lessonAreaSign.SetActive(show);
        if (show)
            SetScreenNormal();
    }

    public void DestroyGuildanceArea()
    {
        _lessonAreaSign?.Recycle();
        _lessonAreaSign = null;
    }

    /// <summary>Shows an enlarged copy of a card in the hand, with its description.</summary>
    public void ShowHandCard(int handCardUniqueId, float posX, float posY, float scaleX, float scaleY, float offsetX, float offsetY)
    {
        if (ViewInHand(handCardUniqueId) is not { cardProperty: { } property } card)
            return;
        var node = CreateTweenCard(property, card.Owner.LocalPosition, Vector3.Zero, Vector3.One, true);
        node.item!.SetCooldown(0, false);
        node.item.ShowHandCard(posX, posY, scaleX, scaleY, _ => OpenCardDes(property, offsetX, offsetY), node);
        card.SetActive(false);
    }

    /// <summary>Moves the copy back into the hand and removes it.</summary>
    public void ShowHandCardOver(int handCardUniqueId, Action? callback)
    {
        CloseCardDes();
        // The card may not have arrived yet.
        if (ViewInHand(handCardUniqueId) is not { cardProperty: { } property } card)
        {
            callback?.Invoke();
            return;
        }
        var node = _movingCards.last;
        while (node is not null && node.item!.cardProperty != property)
            node = node.pre;
        // A card that has changed meanwhile has lost its copy.
        if (node is null)
        {
            EndPreview(null, card, callback);
            return;
        }
        // The card belongs to the view in the hand, so the copy must not recycle it. Another lesson may show a copy as well, and finds that one next.
        node.item!.cardProperty = null;
        node.item.ShowHandCardOver(card.Owner.LocalPosition, shown => EndPreview(shown, card, callback), node);
    }

    private void EndPreview(LinkNode<CardWithCost>? shown, CardWithCost card, Action? callback)
    {
        callback?.Invoke();
        // The card may have left the hand while its copy moved back.
        if (card.cardProperty is not null)
            card.SetActive(true);
        CardTweeningFinish(shown);
    }

    private void InitDrag(SceneObject drag)
    {
        _groupDrag = drag;
        _dragLine = drag.Part<RectLayout>("Img_Line");
        _groupPoint = drag.Part("Group_Point");
        _dropMarker = _groupPoint.Part("Skel_Box");
        _groupDrag.SetActive(false);
    }
}
