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

    private ButtonExtension? _button;
    private Image? _image;

    /// <summary>The hit area of a button that isn't rectangular.</summary>
    private HitArea? _polygon;

    private string? _clickParameter = "";

    private Action? _onExtraClick;

    // A panel that fades out has already run its script's "ondestroy", so nothing would end what a click begins.
    private bool Answers => _interactable && root is not { IsClosed: true };

    public ButtonExtension? Btn { get { Init(); return _button; } }

    public Image? Img { get { Init(); return _image; } }

    protected override bool HasPlace => _image is not null;

    protected override Sprite? Sprite
    {
        get => _image?.Sprite;
        set
        {
            _image!.Sprite = value;
            if (_button is not null)
                _button.NormalSprite = value;
        }
    }

    protected override Material? Surface { set => _image!.Material = value; }

    public string clickCallBackName => StringUtility.GetCurrTransformCallBackName(Owner, "Click");
    public string longPressCallBackName => StringUtility.GetCurrTransformCallBackName(Owner, "LongPress");
    public string moveEnterCallBackName => StringUtility.GetCurrTransformCallBackName(Owner, "MoveEnter");
    public string moveExitCallBackName => StringUtility.GetCurrTransformCallBackName(Owner, "MoveExit");

    protected override void InitPrivate()
    {
        _button = Owner.Get<ButtonExtension>();
        _image = Owner.Get<Image>();
        _polygon = Owner.GetBelow<HitArea>(includeInactive: true);
        if (_button is not null)
        {
            _button.LongPressDuration = LongPressDuration;
            _button.clickIntervalTime = ClickIntervalTime;
            _button.Clicked += BtnClick;
            if (IsCanLongPress)
                _button.onLongPress += BtnLongPress;
            if (IsMove)
            {
                _button.onMoveEnter += BtnMoveEnter;
                _button.onMoveExit += BtnMoveExit;
            }
        }
        _interactable = true;
        base.InitPrivate();
    }

    public override void Clear()
    {
        base.Clear();
        if (_button is not null)
        {
            _button.Clicked -= BtnClick;
            _button.onLongPress -= BtnLongPress;
            _button.onMoveEnter -= BtnMoveEnter;
            _button.onMoveExit -= BtnMoveExit;
        }
        _onExtraClick = null;
        _luaBtnClick = _luaBtnLongPress = _luaBtnMoveEnter = _luaBtnMoveExit = null;
        _clickParameter = null;
    }

    /// <summary>Handles a click: plays the sound and calls the script, unless a guide forbids it.</summary>
    public void BtnClick()
    {
        Partner.ManagerOrNone<SoundManager>()?.PlayUISound(clickSoundType, soundId, isOriginPack, soundOriginPackUrl);
        if (!Answers || Guides is { isForbidBtnClick: true })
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
        var extra = _onExtraClick;
        _luaBtnClick?.Invoke(this, _clickParameter ?? "");
        extra?.Invoke();
    }

    private void BtnLongPress() => Call(_luaBtnLongPress);

    private void BtnMoveEnter() => Call(_luaBtnMoveEnter);

    private void BtnMoveExit() => Call(_luaBtnMoveExit);

    private void Call(Action<UIBtn, string>? callback)
    {
        if (Answers && !IsGuide)
            callback?.Invoke(this, _clickParameter ?? "");
    }
}
