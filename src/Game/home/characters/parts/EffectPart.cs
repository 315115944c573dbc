namespace tarn.home;

/// <summary>How somebody answers the pointer.</summary>
public class EffectPart : CharacterPart
{
    private const float Shown = 10;
    private const float Width = 6;
    private static readonly Vector3 Middle = new(0, 5, 0), Size = new(4, 10, 1);

    private TouchHandler? touchHandler, childTouchHandler;
    private SceneObject? childSceneObject;
    private bool isOutLine;
    private float curTime;

    /// <summary>The tap that waits for its answer, and whether it has stopped what he was doing.</summary>
    private int tap;
    private bool isHeld;

    public string resPath = "";
    public string touchHandlerResPath = "Home/Prefabs/TouchHandler";

    public override enPart type => enPart.effect;

    private static LuaManager Scripts => Partner.Manager<LuaManager>();

    public override bool OnInit()
    {
        touchHandler = master.view!.GetOrAdd<TouchHandler>();
        var box = master.view.GetOrAdd<HitBox>();
        (box.Centre, box.Size) = (Middle, Size);
        touchHandler.data = master;
        touchHandler.LongPressDuration = (float)Partner.Manager<DataManager>().homeConfig!.ca.ResponseTime;
        touchHandler.clickDownAction = _ => ShowOutline(Shown);
        if (master.ca.catchWalk == "")
            return true;
        touchHandler.longPressAcion = () => master.stateMachine?.GotoState(enCharacterStates.pick, null, true, null);
        touchHandler.clickUpAction = _ => master.stateMachine?.GotoState(enCharacterStates.normal, null, false, null);
        return true;
    }

    public void SetCharacterTouchEvent() => OnRelease(_ => Scripts.CharacterClick?.Invoke(master.ca.id, static () => { }));

    public void SetCharacterTouchEvent(string uipanel, string param)
    {
        touchHandler!.data = param;
        OnRelease(_ => Partner.Manager<UIManager>().Open(uipanel, param));
    }

    public void SetPassengerTouchEvent(string uiId)
    {
        touchHandler!.data = uiId;
        touchHandler.isSpecialCharacter = true;
        touchHandler.clickDownAction = null;
        OnRelease(_ =>
        {
            var answer = Hold();
            if (master.IsIn(enCharacterStates.work) && master.workPart is { } work)
                work.workPause = true;
            Scripts.PassengerClick?.Invoke(master.Home.GetUIPosition(master.view!.LocalPosition), uiId, answer);
        });
    }

    public void SetPetTouchEvent(string uiId)
    {
        touchHandler!.data = uiId;
        touchHandler.clickDownAction = null;
        OnRelease(_ => Scripts.PetClick?.Invoke(master.Home.GetUIPosition(master.view!.LocalPosition), uiId, Hold()));
    }

    /// <summary>Shows a sign over its head that can be touched.</summary>
    public void SetTouchEvent(string path, object param)
    {
        if (!Alive(childSceneObject))
            MakeSign(path);
        if (!Alive(childTouchHandler))
            return;
        childTouchHandler.data = param;
        childTouchHandler.clickUpAction = static data => Scripts.SpecialCharacterTouch?.Invoke(data?.ToString());
    }

    public void ShowOutline(float time)
    {
        if (master.pro != enHomeProType.speical)
            return;
        curTime = time;
        childSceneObject?.SetActive(true);
        if (isOutLine)
            return;
        master.aiPart?.Pause();
        isOutLine = true;
        master.animePart?.SwitchShaderToOutlineSettings(true);
        master.animePart?.SetOutlineColor(new(1, 0.92f, 0.016f, 1), Width);
    }

    public void HideOutline()
    {
        if (!isOutLine)
            return;
        master.aiPart?.RePlay(true);
        isOutLine = false;
        master.animePart?.SwitchShaderToOutlineSettings(false);
        if (!Alive(childSceneObject))
            return;
        childSceneObject.SetActive(false);
        if (int.TryParse(childTouchHandler?.data?.ToString(), out var number))
            Scripts.SpecialCharacterOver?.Invoke(number);
    }

    public void SetLayer(int layer)
    {
        if (Alive(childSceneObject))
            AnimePart.SetLayer(childSceneObject, layer);
    }

    public override void OnUpdate()
    {
        if (isOutLine && (curTime -= Clock.Delta) <= 0)
            HideOutline();
    }

    public override void OnDestroy()
    {
        if (Alive(childSceneObject))
            childSceneObject.Destroy();
        childSceneObject = null;
        touchHandler = null;
        childTouchHandler = null;
        resPath = "";
        isOutLine = false;
        curTime = 0;
    }

    // Whoever can be carried is put down by the release, so that only a click without a lift counts.
    private void OnRelease(Action<object?> action)
    {
        if (touchHandler!.longPressAcion is null)
            touchHandler.clickUpAction = action;
        else
            touchHandler.clickClickAction = data =>
            {
                if (!master.IsIn(enCharacterStates.normal))
                    action(data);
            };
    }

    /// <summary>Keeps him where he is until the answer to this tap, which counts once and only while there is no later one.</summary>
    private Action Hold()
    {
        if (master.aiPart is { IsPlaying: true } mind)
        {
            mind.Pause();
            isHeld = true;
        }
        if (master.IsIn(enCharacterStates.move))
            master.Halt();
        var mine = ++tap;
        return () =>
        {
            if (mine != tap)
                return;
            tap++;
            GoOn();
        };
    }

    private void GoOn()
    {
        if (master.workPart is { } work)
            work.workPause = false;
        // What stood still before the tap, as during an order, stays so.
        if (isHeld)
            master.aiPart?.RePlay(false);
        isHeld = false;
    }

    private void MakeSign(string path)
    {
        childSceneObject = master.resManager.GetRes<Template>(touchHandlerResPath, master)?.Instantiate(master.view);
        if (childSceneObject is null)
            return;
        childSceneObject.LocalPosition = new(0, Size.y + 1, 0);
        if (childSceneObject.Child(0)?.Get<SpriteRenderer>() is { } icon)
            icon.Sprite = master.resManager.GetRes<Sprite>(path, master);
        childTouchHandler = childSceneObject.GetOrAdd<TouchHandler>();
        childSceneObject.SetActive(true);
        resPath = path;
    }
}
