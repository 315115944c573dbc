using Plume;

/// <summary>The name of a buff that rises over a unit and fades. It moves with the battle.</summary>
public class BattleTag(BattleTagCA ca) : Product(ca)
{
    /// <summary>Between the tag and its unit's bar. Those that fly bob up and down.</summary>
    private const float Gap = 0.12f;

    /// <summary>The view whose list holds the tag, or none.</summary>
    public UnitView? _owner;

    private SceneObject? _view;
    private Image? _background;
    private Image? _icon;
    private Label? _name;
    private CanvasGroup? _nameGroup;
    private float _widest;
    private int _durationFrame;
    private int _fadeOutStartFrame;
    private int _curFrame;
    private Action _update = null!;

    public new BattleTagCA ca => (BattleTagCA)base.ca;

    public float _x => _view?.LocalPosition.x ?? 0;

    public float _y => _view?.LocalPosition.y ?? 0;

    public float _z => _view?.LocalPosition.z ?? 0;

    public override void Init()
    {
        base.Init();
        _update = Update;
        _view = resManager.GetRes<Template>(ca.resStr)?.Instantiate();
        _widest = _view?.Rect?.Width ?? 0;
        var back = _view?.Child(0);
        _background = back?.Get<Image>();
        _icon = back?.Child(0)?.Get<Image>();
        _name = back?.Child(1)?.Get<Label>();
        _nameGroup = back?.Child(1)?.GetOrAdd<CanvasGroup>();
    }

    public override void InitParams()
    {
        base.InitParams();
        OEF.Instance.Add(this, _update, true);
        _fadeOutStartFrame = ca.fadeInFrame + ca.keepFrame;
        _durationFrame = _fadeOutStartFrame + ca.fadeOutFrame;
        _curFrame = 0;
        _view?.SetActive(true);
    }

    public override void RecyclePrivate()
    {
        if (Alive(_view))
        {
            Tweens.Kill(_view);
            _view.SetActive(false);
        }
        ClearOwner();
        base.RecyclePrivate();
    }

    public override void Destroy()
    {
        OEF.Instance.Remove(this);
        resManager.UnloadRes(ca.resStr, true, ca.resStr);
        if (Alive(_view))
            _view.DestroyNow();
        _view = null;
        _background = null;
        _icon = null;
        _name = null;
        _nameGroup = null;
        ClearOwner();
        base.Destroy();
    }

    public virtual void Update()
    {
        var frame = _curFrame++;
        if (frame > _durationFrame)
        {
            Recycle();
            return;
        }
        if (frame == 0)
            StartMove((float)ca.fadeInDistance, ca.fadeInFrame);
        if (_curFrame == _fadeOutStartFrame)
            StartMove((float)ca.fadeOutDistance, ca.fadeOutFrame);
        if (_curFrame <= ca.fadeInFrame)
            SetAlpha((float)_curFrame / ca.fadeInFrame);
        else
            SetAlpha(_curFrame > _fadeOutStartFrame ? (float)(_durationFrame - _curFrame) / ca.fadeOutFrame : 1);
    }

    /// <summary>Shows the picture and the name of a tag.</summary>
    public void SetViewByTagId(int id)
    {
        var tags = Partner.Factory<TagFactory>();
        if (!tags.HasRecord(id))
            return;
        var tag = tags.GetCA<TagCA>(id)!;
        if (_icon is not null)
            _icon.Sprite = resManager.GetRes<Sprite>(tag.icon);
        if (_name is not null)
            ShowName(_name, tag.tagNameRichText);
        if (_nameGroup is not null)
            _nameGroup.Alpha = 1;
    }

    public void SetOwner(UnitView? owner) => _owner = owner;

    public void SetParent(SceneObject? parent) => _view?.SetParent(parent, keepWorld: false);

    public void SetPosition(float x, float y)
    {
        if (_view is not null)
            _view.LocalPosition = new(x, y, Overhead.Depth);
    }

    /// <summary>Moves the tag along the lane, to follow its unit.</summary>
    public void SetPositionX(float x) => SetPosition(x, _y);

    /// <summary>Moves the tag up to where it covers the least of the bars, numbers and other tags, and in any case above its unit's bar.</summary>
    internal void MakeRoom(Rect? bar)
    {
        if (bar is { Top: var top } && Room.y < top + Gap)
            SetPosition(_x, _y + top + Gap - Room.y);
        if (_view is null || Partner.ManagerOrNone<BattleInfoManager>()?.Overhead is not { } others)
            return;
        others.Look(this);
        SetPosition(_x, _y + others.FindRoom(Room, 0, isAbove: true).y);
    }

    /// <summary>Its place and the way that it still rises.</summary>
    internal Rect Room
    {
        get
        {
            if (_view is not { Rect: { } plate })
                return default;
            var (place, scale) = (_view.Position, _view.LossyScale);
            var (width, height) = (plate.Width * scale.x, plate.Height * scale.y);
            var rise = ca.fadeInDistance * Math.Max(0, 1 - (double)_curFrame / ca.fadeInFrame) + (_curFrame < _fadeOutStartFrame ? ca.fadeOutDistance : 0);
            return new(place.x - width / 2, place.y - height / 2, width, height + (float)rise);
        }
    }

    public void RefreshRes()
    {
        if (_view is not null)
            Util.DoAllChild<UIBase>(_view, widget => widget.LoadDefaultRes());
    }

    // The plate is no wider than its name needs, or those of neighbours would cover each other.
    private void ShowName(Label label, string name)
    {
        label.Text = name;
        if (_view?.Rect is { } plate)
            plate.Width = MathF.Min(_widest, plate.Width - label.Rect.Width + MathF.Ceiling(label.UnwrappedSize.x));
    }

    private void ClearOwner()
    {
        var owner = _owner;
        _owner = null;
        owner?.RemoveBattleTag(this);
    }

    private void StartMove(float moveY, int frames)
    {
        if (_view is not null)
            Tweens.MoveY(_view, _view.LocalPosition.y + moveY, GameSetting.Instance.frameTime * frames).SetEase(Ease.InQuad);
    }

    private void SetAlpha(float alpha)
    {
        if (_background is not null)
            _background.Color = _background.Color.WithAlpha(alpha);
        if (_icon is not null)
            _icon.Color = _icon.Color.WithAlpha(alpha);
        if (_nameGroup is not null)
            _nameGroup.Alpha = alpha;
    }
}

/// <summary>The record of how a buff's name rises over a unit.</summary>
public class BattleTagCA : CABase
{
    [ForBattle, Property("资源路径")] public string resStr = "UI\\Battle\\BuffTag\\BattleTag";
    [Property("淡入帧数")] public int fadeInFrame = 20;
    [Property("停留帧数")] public int keepFrame = 40;
    [Property("淡出帧数")] public int fadeOutFrame = 20;
    [Property("淡入位移")] public double fadeInDistance = 0.55;
    [Property("淡出位移")] public double fadeOutDistance = 0.28;
}
