namespace tarn.home;

/// <summary>How a character reacts to the pointer.</summary>
public class EffectPart : CharacterPart
{
    private static LuaManager Lua => Partner.Manager<LuaManager>();

    private const float Shown = 10;
    private const float Width = 6;
    private static readonly Vector3 Middle = new(0, 5, 0), Size = new(4, 10, 1);

    private TouchHandler? _touchHandler, _childTouchHandler;
    private SceneObject? _childSceneObject;
    private bool _isOutLine;
    private float _curTime;

    /// <summary>The tap that waits for a response, and whether it has paused the character's behaviour.</summary>
    private int _tap;
    private bool _isHeld;

    public string resPath = "";
    public string touchHandlerResPath = "Home/Prefabs/TouchHandler";

    public override enPart type => enPart.effect;

    public override bool OnInit()
    {
        _touchHandler = master.view!.GetOrAdd<TouchHandler>();
        var box = master.view.GetOrAdd<HitBox>();
        (box.Centre, box.Size) = (Middle, Size);
        _touchHandler.data = master;
        _touchHandler.LongPressDuration = (float)Partner.Manager<DataManager>().homeConfig!.ca.ResponseTime;
        _touchHandler.clickDownAction = _ => ShowOutline(Shown);
        if (master.ca.catchWalk == "")
            return true;
        _touchHandler.longPressAcion = () => master.stateMachine?.GotoState(enCharacterStates.pick, null, true, null);
        _touchHandler.clickUpAction = _ => master.stateMachine?.GotoState(enCharacterStates.normal, null, false, null);
        return true;
    }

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
        if (!Alive(_childSceneObject))
            MakeSign(path);
        if (!Alive(_childTouchHandler))
            return;
        _childTouchHandler.data = param;
        _childTouchHandler.clickUpAction = static data => Lua.SpecialCharacterTouch?.Invoke(data?.ToString());
    }

    public void ShowOutline(float time)
    {
        if (master.pro != enHomeProType.speical)
            return;
        _curTime = time;
        _childSceneObject?.SetActive(true);
        if (_isOutLine)
            return;
        master.aiPart?.Pause();
        _isOutLine = true;
        master.animePart?.SwitchShaderToOutlineSettings(true);
        master.animePart?.SetOutlineColor(new(1, 0.92f, 0.016f, 1), Width);
    }

    public void HideOutline()
    {
        if (!_isOutLine)
            return;
        master.aiPart?.RePlay(true);
        _isOutLine = false;
        master.animePart?.SwitchShaderToOutlineSettings(false);
        if (!Alive(_childSceneObject))
            return;
        _childSceneObject.SetActive(false);
        if (int.TryParse(_childTouchHandler?.data?.ToString(), out var number))
            Lua.SpecialCharacterOver?.Invoke(number);
    }

    public void SetLayer(int layer)
    {
        if (Alive(_childSceneObject))
            AnimePart.SetLayer(_childSceneObject, layer);
    }

    public override void OnUpdate()
    {
        if (_isOutLine && (_curTime -= Clock.Delta) <= 0)
            HideOutline();
    }

    public override void OnDestroy()
    {
        if (Alive(_childSceneObject))
            _childSceneObject.Destroy();
        _childSceneObject = null;
        _touchHandler = null;
        _childTouchHandler = null;
        resPath = "";
        _isOutLine = false;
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
        if (master.aiPart is { IsPlaying: true } mind)
        {
            mind.Pause();
            _isHeld = true;
        }
        if (master.IsIn(enCharacterStates.move))
            master.Halt();
        var mine = ++_tap;
        return () =>
        {
            if (mine != _tap)
                return;
            _tap++;
            GoOn();
        };
    }

    private void GoOn()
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
        _childSceneObject = master.resManager.GetRes<Template>(touchHandlerResPath, master)?.Instantiate(master.view);
        if (_childSceneObject is null)
            return;
        _childSceneObject.LocalPosition = new(0, Size.y + 1, 0);
        if (_childSceneObject.Child(0)?.Get<SpriteRenderer>() is { } icon)
            icon.Sprite = master.resManager.GetRes<Sprite>(path, master);
        _childTouchHandler = _childSceneObject.GetOrAdd<TouchHandler>();
        _childSceneObject.SetActive(true);
        resPath = path;
    }
}
