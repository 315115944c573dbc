/// <summary>Ends a battle with an animation and texts. The battle is paused meanwhile. The game doesn't use this.</summary>
public class GalEndingMain : Component, IWaitable
{
    private const float MixTime = 0.4f;
    private const float LetterTime = 0.05f;

    /// <summary>A text or an animation.</summary>
    public class ActionUnit
    {
        public bool isText;
        public string text = "";
        public string actionName = "";
        public bool isLoop;

        /// <summary>Seconds until the next one starts; 0 waits for the end of the animation.</summary>
        public float finishTime;
    }

    private SkeletonRenderer? _animation;
    private SceneObject? _dialog;
    private Label? _text;
    private Action? _callback;
    private int _index;
    private float _animationTime;
    private bool _isTyped;
    private bool _isMouseDown;
    private bool _isFinish = true;

    public List<ActionUnit> actionList = [];
    public string _skeletonPath = "Skel/CG/PROLOGUE/prologue";

    /// <summary>The pause ends with it.</summary>
    bool IWaitable.IsDone => _isFinish;

    private ActionUnit Current => actionList[_index - 1];

    public void StartCG(Action? callback)
    {
        _callback = callback;
        _dialog = Owner.Find("CGCanvas/Btn_Dialog");
        _text = _dialog?.Find("Txt")?.Get<Label>();
        _dialog?.SetActive(false);
        OEF.Instance.sysPause.Set(this, true);
        _animation = Owner.Get<SkeletonRenderer>();
        if (_animation is not null && Partner.ManagerOrNone<ResManager>()?.GetRes<SkeletonData>(_skeletonPath) is { } data)
            _animation.Data = data;
        (_index, _isMouseDown, _isFinish) = (0, false, false);
        StartNext();
    }

    protected override void OnFrame()
    {
        // The last picture moves until the scene is left.
        var step = GameSetting.Instance.frameTime;
        _animation?.Skeleton?.Advance(step);
        if (_isFinish)
            return;
        if (_isTyped)
            WaitForClick();
        else if (!Current.isText)
        {
            _animationTime += step;
            var length = _animation?.Skeleton?.Animation?.Length ?? 0;
            if (_animationTime >= (Current.finishTime > 0 ? Math.Min(Current.finishTime, length) : length))
                StartNext();
        }
    }

    protected override void OnDestroyed()
    {
        if (CBus.Exists)
            Partner.ManagerOrNone<ResManager>()?.UnloadRes(_skeletonPath, false, _skeletonPath);
    }

    // Waits for a press and its release, so that the click that ended the battle doesn't count.
    private void WaitForClick()
    {
        if (Input.ButtonPressed())
            _isMouseDown = true;
        else if (_isMouseDown && Input.ButtonReleased())
        {
            _isMouseDown = false;
            StartNext();
        }
    }

    private void StartNext()
    {
        if (_index >= actionList.Count)
        {
            _isFinish = true;
            _callback?.Invoke();
            return;
        }
        _index++;
        (_isTyped, _animationTime) = (false, 0);
        _dialog?.SetActive(Current.isText);
        if (!Current.isText)
            _animation?.Skeleton?.Play(Current.actionName, Current.isLoop, MixTime);
        else
            _text!.Type(Current.text, Current.text.Length * LetterTime).OnComplete(() => _isTyped = true);
    }
}
