using CardNode = R.LinkNode<CardWithCost>;
using Finish = System.Action<R.LinkNode<CardWithCost>?>;

// The movements of cards between the deck, the hand and the played cards. Each runs its callback with the view's node at its end.
public partial class CardWithCost
{
    private const float RaisedBy = 300;

    private float _lastScaleX;
    private float _lastScaleY;
    private Finish? _tweeningCallback;
    private CardNode? _tweeningCallbackParams;

    private static BattleUIConfig Config => BattleUIConfig.instance;

    private BattleUI Hud => BattleUIManager!.battleUI!;

    private Vector3 Here => Owner.LocalPosition;

    private Vector3 Raised => Here + new Vector3(0, RaisedBy, 0);

    public void DeckDraw(Finish? callback, CardNode? node) => End(ShowAt(Begin(callback, node), Hud.deckDrawShowPosition));

    public void DeckDrawToGrave(Finish? callback, CardNode? node) => End(ToGrave(ShowAt(Begin(callback, node), Hud.deckDrawShowPosition).AppendCallback(TurnUpToDown)));

    public void DeckSearch(Finish? callback, CardNode? node) => End(ShowAt(Begin(callback, node), Hud.deckShowPosition));

    public void DeckSearchToGrave(Finish? callback, CardNode? node) => End(ToGrave(ShowAt(Begin(callback, node), Hud.deckShowPosition).AppendCallback(TurnUpToDown)));

    public void DeckDestroy(Finish? callback, CardNode? node) => End(ShowAt(Begin(callback, node), Hud.deckShowPosition));

    public void GraveSearchToHand(Finish? callback, CardNode? node)
    {
        var moves = Begin(callback, node);
        TurnDownToUp();
        End(ShowAt(moves, Hud.graveShowPosition));
    }

    public void GraveSearchToDeck(Finish? callback, CardNode? node)
    {
        var moves = Begin(callback, node);
        TurnDownToUp();
        ShowAt(moves, Hud.graveShowPosition).AppendCallback(TurnUpToDown).Append(Move(Hud.deckShowPosition, Config.showTime));
        End(ToDeck(moves, Config.showTime));
    }

    public void GraveDestroy(Finish? callback, CardNode? node) => End(ShowAt(Begin(callback, node), Hud.graveShowPosition));

    public void Shuffle(Finish? callback, CardNode? node)
    {
        var (moves, time) = (Begin(callback, node), Config.shuffleTime);
        SetFaceDown();
        // Up to 20 cards a second follow each other here. At full size they would flicker over half the view, which can cause seizures.
        Pose(moves, Hud.graveShowPosition, Vector3.Zero, Config.graveScale, time).Append(Move(Hud.deckShowPosition, time));
        End(ToDeck(moves, time));
    }

    public void CreateCardToDeck(Finish? callback, CardNode? node) => End(ToDeck(Hold(Begin(callback, node)), Config.showTime));

    public void CreateCardToGrave(Finish? callback, CardNode? node)
    {
        var moves = Begin(callback, node);
        SetActive(true);
        End(ToGrave(Hold(moves)));
    }

    public void CreateCardToHand(Finish? callback, CardNode? node)
    {
        var moves = Begin(callback, node);
        SetActive(false);
        moves.AppendInterval((cardProperty?.card?.ca.createTweenDelay ?? 0) * GameSetting.Instance.frameTime).AppendCallback(AppearIfUsed);
        End(Hold(moves));
    }

    public void CreateCardToDestroy(Finish? callback, CardNode? node)
    {
        var moves = Begin(callback, node);
        SetActive(true);
        End(Hold(moves));
    }

    public void HandToDeck(Finish? callback, CardNode? node)
    {
        var moves = Begin(callback, node);
        TurnUpToDown();
        End(ToDeck(moves.Append(Move(Raised, Config.showTime)), Config.showTime));
    }

    public void HandToGrave(Finish? callback, CardNode? node)
    {
        var moves = Begin(callback, node);
        TurnUpToDown();
        End(ToGrave(moves.Append(Move(Raised, Config.showTime))));
    }

    public void HandToDestroy(Finish? callback, CardNode? node) => End(Begin(callback, node).Append(Move(Raised, Config.showTime)));

    /// <summary>Swells once, when the card gets a buff.</summary>
    public void HandCardAddBuff(Finish? callback, CardNode? node) =>
        End(Begin(callback, node).Append(Tweens.Scale(Owner, Config.addBuffScale, Config.addBuffScaleTime)).Append(Tweens.Scale(Owner, Vector3.One, Config.addBuffScaleTime)));

    /// <summary>Moves to the front for the player to look at.</summary>
    public void ShowHandCard(float posX, float posY, float scaleX, float scaleY, Finish? callback, CardNode? node)
    {
        var moves = Begin(callback, node);
        (_lastScaleX, _lastScaleY) = (Owner.LocalScale.x, Owner.LocalScale.y);
        End(moves.Append(Move(Here with { x = posX, y = posY }, Config.showTime)).Join(Tweens.Scale(Owner, new(scaleX, scaleY, 1), Config.addBuffScaleTime)));
    }

    /// <summary>Moves back to a place in the hand.</summary>
    public void ShowHandCardOver(Vector3 position, Finish? callback, CardNode? node)
    {
        var isLast = isLastSibling;
        var moves = Begin(callback, node);
        isLastSibling = isLast;
        Tweens.Scale(Owner, new(_lastScaleX, _lastScaleY, 1), Config.addBuffScaleTime);
        End(moves.Append(Move(position, Config.showTime)));
    }

    private Sequence Begin(Finish? callback, CardNode? node)
    {
        _isMouseEnable = false;
        isTweening = isLastSibling = true;
        (_tweeningCallback, _tweeningCallbackParams) = (callback, node);
        var moves = Tweens.Sequence();
        moves.SetTarget(Owner);
        return moves;
    }

    private void End(Sequence moves) => moves.AppendCallback(CardTweenFinish);

    private void CardTweenFinish()
    {
        isTweening = false;
        _isMouseEnable = true;
        _tweeningCallback?.Invoke(_tweeningCallbackParams);
    }

    private void AppearIfUsed()
    {
        if (cardProperty?.card is not null)
            SetActive(true);
    }

    private Tween Move(Vector3 place, float seconds) => Tweens.MoveLocal(Owner, place, seconds);

    private Sequence Hold(Sequence moves) => moves.AppendInterval(Config.showTime);

    private Sequence ShowAt(Sequence moves, Vector3 place) => Pose(moves, place, Vector3.Zero, Vector3.One, Config.showTime);

    private Sequence ToDeck(Sequence moves, float seconds) => Pose(moves, Hud.deckPosition, Config.deckRotation, Config.deckScale, seconds);

    private Sequence ToGrave(Sequence moves) => Pose(moves, Hud.gravePosition, Config.graveRotation, Config.graveScale, Config.showTime);

    private Sequence Pose(Sequence moves, Vector3 place, Vector3 turn, Vector3 scale, float seconds) =>
        moves.Append(Move(place, seconds)).Join(Tweens.Rotate(Owner, turn, seconds)).Join(Tweens.Scale(Owner, scale, seconds));
}
