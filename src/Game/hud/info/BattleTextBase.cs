/// <summary>One picture of a floating number or word, such as a digit.</summary>
public class BattleTextBase(BattleTextBaseCA ca) : Product(ca)
{
    private const int SortingOrder = 10010;
    private const float UnitsPerPixel = 0.01f;

    /// <summary>In units of the world.</summary>
    public float width;
    public float height;

    private SceneObject _view = null!;
    private Vector3 _localPosition;
    private Vector3 _localScale;

    public new BattleTextBaseCA ca => (BattleTextBaseCA)base.ca;

    public float x => _view.LocalPosition.x;

    public float y => _view.LocalPosition.y;

    public float z => _view.LocalPosition.z;

    public override void Init()
    {
        base.Init();
        width = (float)(ca.scale * ca.width) * UnitsPerPixel;
        height = (float)(ca.scale * ca.height) * UnitsPerPixel;
        _view = new SceneObject(ca.idCN) { Layer = BattleInfoBase.Layer };
        var renderer = _view.Add<SpriteRenderer>();
        renderer.SortingOrder = SortingOrder;
        renderer.Sprite = resManager.GetRes<Sprite>(ca.resStr);
        var scale = (float)ca.scale;
        _view.LocalScale = new(scale, scale, scale);
    }

    public override void InitParams()
    {
        base.InitParams();
        _view.SetActive(true);
    }

    public override void RecyclePrivate()
    {
        if (Alive(_view))
        {
            // A tween that still runs would move the next user of this object.
            Tweens.Kill(_view);
            _view.SetActive(false);
            SetParent(null);
        }
        base.RecyclePrivate();
    }

    public override void Destroy()
    {
        resManager.UnloadRes(ca.resStr, false, ca.resStr);
        if (Alive(_view))
            _view.DestroyNow();
        base.Destroy();
    }

    public void SetParent(SceneObject? parent) => _view.SetParent(parent, keepWorld: false);

    public void SetActive(bool isActive) => _view.SetActive(isActive);

    /// <summary>Moves to a position, immediately or over the given number of seconds.</summary>
    public void SetLocalPosition(float x, float y, float z, float tweenTime, Action? onComplete)
    {
        _localPosition = new(x, y, z);
        if (tweenTime > 0)
            Tweens.MoveLocal(_view, _localPosition, tweenTime).SetEase(Ease.InQuad).OnComplete(onComplete);
        else
            _view.LocalPosition = _localPosition;
    }

    /// <summary>Changes its size, immediately or over the given number of seconds.</summary>
    public void SetLocalScale(float x, float y, float z, float tweenTime, Action? onComplete)
    {
        _localScale = new(x, y, z);
        if (tweenTime > 0)
            Tweens.Scale(_view, _localScale, tweenTime).SetEase(Ease.OutBack).OnComplete(onComplete);
        else
            _view.LocalScale = _localScale;
    }

    /// <summary>Hops up and returns to its place.</summary>
    public void SetLocalMove(float upTime, float downTime, Action? onComplete, float moveY)
    {
        if (upTime <= 0)
        {
            _view.LocalPosition = _localPosition;
            return;
        }
        Tweens.Sequence()
            .Append(Tweens.MoveLocalY(_view, _localPosition.y + moveY, upTime).SetEase(Ease.Linear))
            .Append(Tweens.MoveLocalY(_view, _localPosition.y, downTime).SetEase(Ease.Linear))
            .OnComplete(onComplete)
            .SetTarget(_view);
    }
}

/// <summary>The record of one picture of a floating number or word.</summary>
public class BattleTextBaseCA : CABase
{
    [Picture("素材路径", "1:1")] public string resStr = "";

    /// <summary>In pixels.</summary>
    [Property("原始宽度")] public int width;

    [Property("原始高度")] public int height;
    [Property("缩放")] public double scale = 1;
}
