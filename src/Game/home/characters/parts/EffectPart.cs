namespace tarn.home;

/// <summary>How a character reacts to the pointer.</summary>
public class EffectPart : CharacterPart
{
    private static LuaManager Lua => Partner.Manager<LuaManager>();

    private const float Shown = 10;
    private const float Width = 6;

    /// <summary>Where the sign hangs over somebody without a figure.</summary>
    private const float UsualHeight = 10;

    private TouchHandler? _touchHandler, _signTouch;
    private SceneObject? _sign;
    private bool _isOutlined;
    private float _curTime;

    /// <summary>The tap that waits for a response, and whether it has paused the character's behaviour.</summary>
    private int _tap;
    private bool _isHeld;

    public string resPath = "";
    public string touchHandlerResPath = "Home/Prefabs/TouchHandler";

    public override enPart type => enPart.effect;

    public override bool OnInit()
    {
        // Its words and its shadow take no presses.
        var figure = master.animePart!.model!;
        figure.Add<HitBox>();
        _touchHandler = figure.Add<TouchHandler>();
        _touchHandler.data = master;
        _touchHandler.LongPressDuration = (float)Partner.Manager<DataManager>().homeConfig!.ca.ResponseTime;
        _touchHandler.clickDownAction = _ => ShowOutline(Shown);
        if (master.ca.catchWalk == "")
            return true;
        _touchHandler.longPressAcion = () => master.stateMachine?.GotoState(enCharacterStates.pick, null, true, null);
        _touchHandler.clickUpAction = _ => master.stateMachine?.GotoState(enCharacterStates.normal, null, false, null);
        return true;
    }

    /// <summary>Keeps the player from lifting an actor, who would then stop acting.</summary>
    public void IgnoreTouch() => (_touchHandler!.longPressAcion, _touchHandler.clickUpAction) = (null, null);

    public void SetCharacterTouchEvent() => OnRelease(_ => Lua.CharacterClick?.Invoke(master.ca.id, static () => { }));

    public void SetCharacterTouchEvent(string panel, string param)
    {
        _touchHandler!.data = param;
        OnRelease(_ => Partner.Manager<UIManager>().Open(panel, param));
    }

    public void SetPassengerTouchEvent(string uiId)
    {
        _touchHandler!.data = uiId;
        _touchHandler.isSpecialCharacter = true;
        _touchHandler.clickDownAction = null;
        OnRelease(_ =>
        {
            var answer = Hold();
            if (master.IsIn(enCharacterStates.work) && master.workPart is { } work)
                work.workPause = true;
            Lua.PassengerClick?.Invoke(master.Home.GetUIPosition(master.view!.LocalPosition), uiId, answer);
        });
    }

    public void SetPetTouchEvent(string uiId)
    {
        _touchHandler!.data = uiId;
        _touchHandler.clickDownAction = null;
        OnRelease(_ => Lua.PetClick?.Invoke(master.Home.GetUIPosition(master.view!.LocalPosition), uiId, Hold()));
    }

    /// <summary>Shows a sign above the character's head that can be touched.</summary>
    public void SetTouchEvent(string path, object param)
    {
        if (!Alive(_sign))
            MakeSign(path);
        if (!Alive(_signTouch))
            return;
        _signTouch.data = param;
        _signTouch.clickUpAction = static data => Lua.SpecialCharacterTouch?.Invoke(data?.ToString());
    }

    public void ShowOutline(float time)
    {
        if (master.pro != enHomeProType.speical)
            return;
        _curTime = time;
        _sign?.SetActive(true);
        if (_isOutlined)
            return;
        master.aiPart?.Pause();
        _isOutlined = true;
        master.animePart?.SwitchShaderToOutlineSettings(true);
        master.animePart?.SetOutlineColor(new(1, 0.92f, 0.016f, 1), Width);
    }

    public void HideOutline()
    {
        if (!_isOutlined)
            return;
        master.aiPart?.RePlay(true);
        _isOutlined = false;
        master.animePart?.SwitchShaderToOutlineSettings(false);
        if (!Alive(_sign))
            return;
        _sign.SetActive(false);
        if (int.TryParse(_signTouch?.data?.ToString(), out var number))
            Lua.SpecialCharacterOver?.Invoke(number);
    }

    public void SetLayer(int layer)
    {
        if (Alive(_sign))
            AnimePart.SetLayerOfAll(_sign, layer);
    }

    public override void OnUpdate()
    {
        if (_isOutlined && (_curTime -= Clock.Delta) <= 0)
            HideOutline();
    }

    public override void OnDestroy()
    {
        if (Alive(_sign))
            _sign.Destroy();
        _sign = null;
        _touchHandler = null;
        _signTouch = null;
        resPath = "";
        _isOutlined = false;
        _curTime = 0;
    }

    // A release also puts down a lifted character, so that only a click without a lift counts.
    private void OnRelease(Action<object?> action)
    {
        if (_touchHandler!.longPressAcion is null)
            _touchHandler.clickUpAction = action;
        else
            _touchHandler.clickClickAction = data =>
            {
                if (!master.IsIn(enCharacterStates.normal))
                    action(data);
            };
    }

    /// <summary>Pauses the character until the returned callback runs. Only the one for the latest tap counts, and only once.</summary>
    private Action Hold()
    {
        if (master.aiPart is { IsPlaying: true } ai)
        {
            ai.Pause();
            _isHeld = true;
        }
        var thisTap = ++_tap;
        return () =>
        {
            if (thisTap != _tap)
                return;
            _tap++;
            Resume();
        };
    }

    private void Resume()
    {
        if (master.workPart is { } work)
            work.workPause = false;
        // A behaviour that was paused before the tap, as during an order, stays so.
        if (_isHeld)
            master.aiPart?.RePlay(false);
        _isHeld = false;
    }

    private void MakeSign(string path)
    {
        _sign = master.resManager.GetRes<Template>(touchHandlerResPath, master)?.Instantiate(master.view);
        if (_sign is null)
            return;
        _sign.LocalPosition = new(0, (master.animePart?.Renderer?.Bounds.Size.y ?? UsualHeight) + 0.5f, 0);
        if (_sign.Child(0)?.Get<SpriteRenderer>() is { } icon)
            icon.Sprite = master.resManager.GetRes<Sprite>(path, master);
        _signTouch = _sign.GetOrAdd<TouchHandler>();
        _sign.SetActive(true);
        resPath = path;
    }
}
