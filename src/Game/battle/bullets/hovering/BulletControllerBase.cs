/// <summary>
/// A ring of bullets that hovers around a unit and follows its direction. Positions that affect the battle are calculated in fixed
/// point; the scene objects only hold views.
/// </summary>
public abstract class BulletControllerBase : Product
{
    private static BattleControlManager Battle => Partner.Manager<BattleControlManager>();

    protected const long Round = 360 * SafeMath.safeNumberTime;

    private static readonly int UnitLayer = Layers.Number("Unit");

    protected readonly List<BulletControllerInfo> _bulletControllerList = [];

    // The records whose refused bullets are firing right now.
    private readonly HashSet<int> _refused = [];

    private SceneObject? _container;
    private SceneObject? _center;
    private Action _update = null!;
    private Unit? _owner;

    protected BulletControllerBase(BulletControllerBaseCA ca) : base(ca) { }

    public new BulletControllerBaseCA ca => (BulletControllerBaseCA)base.ca;

    /// <summary>The unit that the ring surrounds. The ring is recycled after it, and keeps a reference to it until then.</summary>
    public Unit? owner
    {
        get => _owner;
        set
        {
            var old = _owner;
            _owner = value;
            value?.AddRef(this);
            old?.RemoveRef(this);
        }
    }

    /// <summary>The parent of the bullets' views; null in a headless battle.</summary>
    internal SceneObject? Center => _center;

    protected long OriginSN => Wrap(SafeMath.DoubleToSafeNumber(ca.originAngle));

    public override void Init()
    {
        base.Init();
        _update = Update;
        if (Partner.FactoryOrNone<BulletViewFactory>() is null)
            return;
        _container = new SceneObject(ca.idCN) { Layer = UnitLayer };
        _center = new SceneObject("Center", _container) { Layer = UnitLayer, LocalPosition = new PointSN(ca.offsetX_SN, ca.offsetY_SN, ca.offsetZ_SN).ExchangeToVector3() };
    }

    public override void InitParams()
    {
        base.InitParams();
        OEF.Instance.Add(this, _update);
    }

    public override void RecyclePrivate()
    {
        ClearAllBullet(false);
        owner = null;
        base.RecyclePrivate();
    }

    public override void Destroy()
    {
        if (Alive(_container))
            _container.DestroyNow();
        (_container, _center) = (null, null);
        base.Destroy();
    }

    public void SetOwner(Unit owner) => this.owner = owner;

    public void Update()
    {
        if (_owner is { isRecycled: true })
            Recycle();
        else if (Battle.Steps.IsMoving)
            UpdatePrivate();
    }

    public virtual void UpdatePrivate()
    {
        if (_container is null || _owner is null)
            return;
        _container.LocalPosition = _owner.GetUnitOffsetPosition().ExchangeToVector3();
        _container.LocalEulerAngles = new(0, _owner.direction == Enum_Unit.Direction.right ? 0 : 180, 0);
    }

    public int GetCurrentBullentCount() => _bulletControllerList.Count;

    /// <summary>Adds a bullet to the ring. True if the ring was full; the bullet is then already recycled.</summary>
    public abstract bool AddBullet(BulletSuspend bullet);

    public abstract void RemoveBullet(bool isActive);

    /// <summary>Removes one bullet; isActive makes it fire first.</summary>
    public abstract void RemoveBullet(BulletSuspend bullet, bool isActive);

    /// <summary>Fires the given number of bullets.</summary>
    public abstract void ActiveNumberOfBullet(int count);

    /// <summary>Removes all bullets; isActive makes them fire first.</summary>
    public virtual void ClearAllBullet(bool isActive)
    {
        // By index: a bullet that fires may add others.
        for (var index = 0; index < _bulletControllerList.Count; index++)
            _bulletControllerList[index].Active(isActive);
    }

    /// <summary>Converts a position on the ring to battle coordinates.</summary>
    internal PointSN ToBattle(PointSN place)
    {
        var middle = _owner?.GetUnitOffsetPosition() ?? default;
        var facing = (int)(_owner?.direction ?? Enum_Unit.Direction.right);
        return new(middle.x_SN + facing * (ca.offsetX_SN + place.x_SN), middle.y_SN + ca.offsetY_SN + place.y_SN, middle.z_SN + facing * (ca.offsetZ_SN + place.z_SN));
    }

    /// <summary>The position at an angle of the ring, relative to its centre: a horizontal circle, rotated by the record's angles.</summary>
    protected PointSN PlaceAt(long angleSN)
    {
        var radius = SafeMath.DoubleToSafeNumber(ca.radius);
        var angle = SafeMath.SafeNumberToFloat(angleSN);
        var (x, y, z) = (SafeMath.Multiplication(SafeMath.GetCos_SN(angle), radius), 0L, SafeMath.Multiplication(SafeMath.GetSinSN(angle), radius));
        (x, y) = Turn(x, y, ca.angleZ);
        (y, z) = Turn(y, z, ca.angleX);
        (z, x) = Turn(z, x, ca.angleY);
        return new(x, y, z);
    }

    /// <summary>
    /// Handles a bullet that exceeds the limit: it appears, fires if the record says so, and is recycled. If it was
    /// created by such a bullet of the same record, it doesn't fire, which would recurse endlessly.
    /// </summary>
    protected bool RefuseBullet(BulletSuspend bullet)
    {
        var id = bullet.ca.id;
        bullet.SetSuspendPos(PlaceAt(OriginSN));
        bullet.SetAppearEffect();
        var isFirst = _refused.Add(id);
        try
        {
            bullet.Active(isFirst && ca.isActiveExtraBullet);
        }
        finally
        {
            if (isFirst)
                _refused.Remove(id);
        }
        return true;
    }

    protected static long Wrap(long angleSN) => (angleSN % Round + Round) % Round;

    private static (long, long) Turn(long first, long second, double degrees)
    {
        if (degrees == 0)
            return (first, second);
        var (sine, cosine) = (SafeMath.GetSinSN((float)degrees), SafeMath.GetCos_SN((float)degrees));
        return (SafeMath.Multiplication(first, cosine) - SafeMath.Multiplication(second, sine), SafeMath.Multiplication(first, sine) + SafeMath.Multiplication(second, cosine));
    }
}

/// <summary>The record of a ring of hovering bullets: its centre relative to the unit, its rotation and its radius. Angles are in degrees.</summary>
public class BulletControllerBaseCA : CABase
{
    [Property("X轴偏移")] public long offsetX_SN;
    [Property("Y轴偏移")] public long offsetY_SN;
    [Property("Z轴偏移")] public long offsetZ_SN;
    [Property("X轴旋转")] public double angleX;
    [Property("Y轴旋转")] public double angleY;
    [Property("Z轴旋转")] public double angleZ;

    /// <summary>The angle of the first bullet.</summary>
    [Property("起始角度")] public double originAngle;

    [Property("半径")] public double radius = 1;
    [Property("最大数量")] public int maxCount = 1;

    /// <summary>A bullet that exceeds the limit fires immediately.</summary>
    [Property("激活超上限子弹")] public bool isActiveExtraBullet;
}
