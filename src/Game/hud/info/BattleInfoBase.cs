/// <summary>A number or a word that floats over the battle for a while and then recycles itself. It goes on while the battle is paused.</summary>
public class BattleInfoBase(BattleInfoBaseCA ca) : Product(ca)
{
    protected static BattleTextFactory _battleTextFactory => Partner.Factory<BattleTextFactory>();
    protected static BattleInfoManager _battleInfoManager => Partner.Manager<BattleInfoManager>();

    internal const int Layer = 18;

    private const float PerHundred = 0.01f;

    protected SceneObject _container = null!;
    protected int _durationFrame;
    protected int _durationIndex;
    protected int _moveStartFrame;

    private int _scaleStartFrame;
    private float _x;
    private float _y;
    private float _z;
    private float _moveDistanceY;
    private float _offSetX;
    private float _offSetY;
    private Action _update = null!;

    public new BattleInfoBaseCA ca => (BattleInfoBaseCA)base.ca;

    public override void Init()
    {
        base.Init();
        _update = Update;
        _container = new SceneObject(ca.idCN) { Layer = Layer };
        _durationFrame = FramesOf(ca.duration);
        _scaleStartFrame = FramesOf(ca.scaleStartTime);
        _moveStartFrame = FramesOf(ca.moveStartTime);
        _moveDistanceY = (float)ca.moveDistanceY * PerHundred;
    }

    public override void InitParams()
    {
        base.InitParams();
        OEF.Instance.AddCantPauseLink(this, _update);
        _battleInfoManager.Overhead.Numbers.Add(this);
        _container.SetActive(true);
        _durationIndex = 0;
        SetPosition(0, 0, 0);
        DrawOffset();
        SetScale((float)ca.scaleStart, (float)ca.scaleStart, 1);
    }

    public override void RecyclePrivate()
    {
        _battleInfoManager.Overhead.Numbers.Remove(this);
        if (Alive(_container))
        {
            // A tween that still runs would move the next user of this object.
            Tweens.Kill(_container);
            _container.SetActive(false);
        }
        base.RecyclePrivate();
    }

    public override void Destroy()
    {
        OEF.Instance.Remove(this);
        if (Alive(_container))
            _container.DestroyNow();
        base.Destroy();
    }

    public virtual void Update()
    {
        _durationIndex++;
        if (_durationIndex > _durationFrame)
        {
            Recycle();
            return;
        }
        if (_durationIndex == _scaleStartFrame)
            Tweens.Scale(_container, new((float)ca.scale, (float)ca.scale, 1), (float)ca.scaleDuration).SetEase(Ease.OutBack);
        if (_durationIndex == _moveStartFrame)
            Rise();
    }

    public void SetParent(SceneObject? parent) => _container.SetParent(parent, keepWorld: false);

    public void SetPosition(float x, float y, float z)
    {
        (_x, _y, _z) = (x, y, z);
        _container.Position = new(_x + _offSetX, _y + _offSetY, _z);
    }

    /// <summary>Places it over a point of the battle, in front of all units. If others are in the way, it moves beside or above them.</summary>
    public virtual void SetPositionSN(long x_SN, long y_SN, long z_SN)
    {
        SetPosition(SafeMath.SafeNumberToFloat(x_SN), SafeMath.SafeNumberToFloat(y_SN), Overhead.Depth);
        var others = _battleInfoManager.Overhead;
        others.Look(this);
        Move(-FindOverhang(), 0);
        var way = others.FindRoom(Place, _moveDistanceY);
        Move(way.x, way.y);
        Move(-FindOverhang(), 0);
    }

    public void SetScale(float x, float y, float z) => _container.LocalScale = new(x, y, z);

    /// <summary>How far it extends from its place at full size: to the left, to the right, and both up and down.</summary>
    protected virtual (float Left, float Right, float Up) Reach => default;

    private Rect Place
    {
        get
        {
            var ((left, right, up), place) = (Reach, _container.Position);
            return new(place.x - left, place.y - up, left + right, 2 * up);
        }
    }

    /// <summary>Its place and some of the way that it still rises.</summary>
    internal Rect Room => Place is var place ? place with { height = place.height + _moveDistanceY * Math.Min(1, 2f * _durationIndex / _durationFrame) } : default;

    protected void Rise() => Tweens.MoveY(_container, _y + _offSetY + _moveDistanceY, (float)ca.moveDuration).SetEase(Ease.InQuad);

    private void Move(float x, float y)
    {
        (_offSetX, _offSetY) = (_offSetX + x, _offSetY + y);
        SetPosition(_x, _y, _z);
    }

    private void DrawOffset()
    {
        _offSetX = Between(ca.offsetXMin, ca.offsetXMax);
        _offSetY = Between(ca.offsetYMin, ca.offsetYMax);
    }

    // How far it would extend over the left or the right edge of the screen.
    private float FindOverhang()
    {
        var ((left, right, _), place) = (Reach, _container.Position);
        if (left + right <= 0 || Camera.Main is not { } camera)
            return 0;
        var (from, to) = (camera.WorldToScreen(new(place.x - left, place.y, place.z)).x, camera.WorldToScreen(new(place.x + right, place.y, place.z)).x);
        return (Math.Min(0, from) + Math.Max(0, to - Screen.Width)) * (left + right) / (to - from);
    }

    private static int FramesOf(double seconds) => (int)(seconds / GameSetting.Instance.frameTime);

    private static float Between(double min, double max) => (float)(min + SafeMath.RandomUnsafe() * (max - min)) * PerHundred;
}

/// <summary>The record of a floating number or word. Times are seconds, distances hundredths of a unit.</summary>
public class BattleInfoBaseCA : CABase
{
    [Property("持续时间")] public double duration = 1;

    /// <summary>When it begins to grow; shorter than a frame means never.</summary>
    [Property("缩放开始时间")] public double scaleStartTime = -1;

    [Property("缩放持续时间")] public double scaleDuration;
    [Property("初始缩放比例")] public double scaleStart;
    [Property("最终缩放比例")] public double scale = 1;

    /// <summary>When it begins to rise; shorter than a frame means never.</summary>
    [Property("开始上移时间")] public double moveStartTime = -1;

    [Property("上移持续时间")] public double moveDuration;
    [Property("上移总距离")] public double moveDistanceY;
    [Property("X轴偏移左")] public double offsetXMin;
    [Property("X轴偏移右")] public double offsetXMax;
    [Property("Y轴偏移下")] public double offsetYMin;
    [Property("Y轴偏移上")] public double offsetYMax;
}
