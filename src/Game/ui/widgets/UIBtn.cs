namespace Plume;

/// <summary>A button ("Btn"): it plays its sound and calls the panel's script.</summary>
public partial class UIBtn : SpriteWidget
{
    private static LuaManager Lua => Partner.Manager<LuaManager>();
    private static GuideManager? Guides => Partner.ManagerOrNone<GuideManager>();

    public UIBgmConfigCA.UISoundType clickSoundType = UIBgmConfigCA.UISoundType.Null;
    public int soundId = -1;
    public bool isOriginPack;
    public string soundOriginPackUrl = "";
    public bool IsCanLongPress;
    public float LongPressDuration = 0.9f;
    public float ClickIntervalTime;

    /// <summary>Whether the script is called when the pointer enters and exits.</summary>
    public bool IsMove;

    internal Action<UIBtn, string>? _luaBtnClick;
    internal Action<UIBtn, string>? _luaBtnLongPress;
    internal Action<UIBtn, string>? _luaBtnMoveEnter;
    internal Action<UIBtn, string>? _luaBtnMoveExit;
    internal bool _interactable;

    private ButtonExtension? _btn;
    private Image? _img;

    /// <summary>The hit area of a button that isn't rectangular.</summary>
    private HitArea? _polygon;

    private string? _clickParams = "";

    private Action? _extraBtnClick;

    public ButtonExtension? Btn { get { Init(); return _btn; } }

    public Image? Img { get { Init(); return _img; } }

    protected override bool HasPlace => _img is not null;

    protected override Sprite? Sprite
    {
        get => _img?.Sprite;
        set
        {
            _img!.Sprite = value;
            if (_btn is not null)
                _btn.NormalSprite = value;
        }
    }

    protected override Material? Surface { set => _img!.Material = value; }

    public string clickCallBackName => StringUtility.GetCurrTransformCallBackName(Owner, "Click");
    public string longPressCallBackName => StringUtility.GetCurrTransformCallBackName(Owner, "LongPress");
    public string moveEnterCallBackName => StringUtility.GetCurrTransformCallBackName(Owner, "MoveEnter");
    public string moveExitCallBackName => StringUtility.GetCurrTransformCallBackName(Owner, "MoveExit");

    protected override void InitPrivate()
    {
        _btn = Owner.Get<ButtonExtension>();
        _img = Owner.Get<Image>();
        _polygon = Owner.GetBelow<HitArea>(includeInactive: true);
        if (_btn is not null)
        {
            _btn.LongPressDuration = LongPressDuration;
            _btn.clickIntervalTime = ClickIntervalTime;
            _btn.Clicked += BtnClick;
            if (IsCanLongPress)
                _btn.onLongPress += BtnLongPress;
            if (IsMove)
            {
                _btn.onMoveEnter += BtnMoveEnter;
                _btn.onMoveExit += BtnMoveExit;
            }
        }
        _interactable = true;
        base.InitPrivate();
    }

    public override void Clear()
    {
        base.Clear();
        if (_btn is not null)
        {
            _btn.Clicked -= BtnClick;
            _btn.onLongPress -= BtnLongPress;
            _btn.onMoveEnter -= BtnMoveEnter;
            _btn.onMoveExit -= BtnMoveExit;
        }
        _extraBtnClick = null;
        _luaBtnClick = _luaBtnLongPress = _luaBtnMoveEnter = _luaBtnMoveExit = null;
        _clickParams = null;
    }

    /// <summary>Handles a click: plays the sound and calls the script, unless a guide forbids it.</summary>
    public void BtnClick()
    {
        Partner.ManagerOrNone<SoundManager>()?.PlayUISound(clickSoundType, soundId, isOriginPack, soundOriginPackUrl);
        if (!_interactable || Guides is { isForbidBtnClick: true })
            return;
        if (!IsGuide)
        {
            // The script may destroy the button, so the name is read first.
            var name = clickCallBackName;
            CallScript();
            Lua.toLuaUIClickErrorLog?.Invoke(CBus.Instance.currentFrame, name);
        }
        else if (CurrFunction == clickCallBackName)
        {
            GuideSuccessCallBack?.Invoke();
            Guides?.StopPanelGuide();
            Guides?.PanelBtnClick();
            CallScript();
        }
    }

    private void CallScript()
    {
        var extra = _extraBtnClick;
        _luaBtnClick?.Invoke(this, _clickParams ?? "");
        extra?.Invoke();
    }

    private void BtnLongPress() => Call(_luaBtnLongPress);

    private void BtnMoveEnter() => Call(_luaBtnMoveEnter);

    private void BtnMoveExit() => Call(_luaBtnMoveExit);

    private void Call(Action<UIBtn, string>? callback)
    {
        if (_interactable && !IsGuide)
            callback?.Invoke(this, _clickParams ?? "");
    }
}
