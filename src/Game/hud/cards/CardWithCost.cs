/// <summary>
/// One card as the player sees it. It shows a copy of the battle's card, which it owns until <see cref="Release"/>, and plays every
/// move of a card.
/// </summary>
public partial class CardWithCost : Component
{
    protected static DataManager _dataManager => Partner.Manager<DataManager>();
    protected static EffectFactory _effectFactory => Partner.Factory<EffectFactory>();
    private static ResManager Resources => Partner.Manager<ResManager>();
    private static BattleUIManager? BattleUIManager => Partner.ManagerOrNone<BattleUIManager>();

    protected static readonly Color Grey = new(0.5f, 0.5f, 0.5f);

    public CardProperty? cardProperty;

    public Action<CardWithCost>? mouseDownCallBack;
    public Action<CardWithCost>? mouseUpCallBack;
    public Action<CardWithCost>? mouseClickCallBack;

    /// <summary>Called when Return is pressed while the card has the keyboard focus.</summary>
    public Action<CardWithCost>? keyCallBack;

    /// <summary>Steps until a destroyed card's view is removed, and until it is hidden.</summary>
    public int destroyDelayFrameLeft;
    public int hideDelayFrameLeft;

    /// <summary>The card is moving, so the hand doesn't place it.</summary>
    public bool isTweening;

    /// <summary>The card is drawn over the others while it moves.</summary>
    public bool isLastSibling;

    /// <summary>Presses are passed to the callbacks.</summary>
    protected bool _isMouseEnable;

    private CardKey? _key;

    protected BattleConfigCA Rules => _dataManager.battleConfig!.ca;

    public virtual void Init(bool isNeedMouseListener)
    {
        BindFace();
        _isMouseEnable = true;
        _isInitOwnerState = true;
        _isSwitchEffect = false;
        _lastCost = NoCost;
        if (isNeedMouseListener)
            Listen(Owner, _front);
    }

    /// <summary>Shows or hides the card's face and back; the object itself stays active.</summary>
    public virtual void SetActive(bool isActive)
    {
        _front.SetActive(isActive);
        _back.SetActive(isActive);
    }

    /// <summary>Gives the card the keyboard focus.</summary>
    public void Focus() => PointerEvents.Select(_key);

    public void MouseDown(PointerState? pointer)
    {
        if (Input.ButtonPressed() && _isMouseEnable)
            mouseDownCallBack?.Invoke(this);
    }

    public void MouseUp(PointerState? pointer) => mouseUpCallBack?.Invoke(this);

    public void MouseClick(PointerState? pointer)
    {
        if (Input.ButtonReleased() && _isMouseEnable)
            mouseClickCallBack?.Invoke(this);
    }

    /// <summary>Recycles the card and resets the view for the next one.</summary>
    public void Release()
    {
        SetFaceUp();
        cardProperty?.Recycle();
        cardProperty = null;
        ClearTween();
        isTweening = false;
        _isSwitchEffect = false;
        _isInitOwnerState = true;
        ClearEffects();
        _lastCost = NoCost;
    }

    /// <param name="thing">What takes the pointer.</param>
    /// <param name="face">What is visible while the card can be chosen.</param>
    protected void Listen(SceneObject thing, SceneObject face)
    {
        var trigger = thing.GetOrAdd<PointerTrigger>();
        trigger.Add(PointerKind.Down, MouseDown);
        trigger.Add(PointerKind.Up, MouseUp);
        trigger.Add(PointerKind.Click, MouseClick);
        _key = face.GetOrAdd<CardKey>();
        _key.Clicked += () => keyCallBack?.Invoke(this);
    }

    protected override void OnDestroyed()
    {
        mouseDownCallBack = mouseUpCallBack = mouseClickCallBack = keyCallBack = null;
    }
}
