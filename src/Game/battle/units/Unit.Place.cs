public partial class Unit
{
    public long x_SN;
    public long y_SN;
    public long z_SN;

    /// <summary>The height that a flying unit maintains.</summary>
    public long flyY_SN;

    public long lastX_SN;
    public long lastY_SN;
    public long lastZ_SN;

    /// <summary>In slow motion: the view's distance for each of the steps between two battle frames.</summary>
    public long btSpeedX_SN;

    public long btSpeedY_SN;
    public long btSpeedZ_SN;
    public Enum_Unit.Direction direction;
    public HitRect hitRect;

    private HitRect _hitRectCA;

    /// <summary>The hit point, relative to the unit's position.</summary>
    public PointSN hitPointCA { get; private set; }

    /// <summary>The offset of the running action from the unit's position.</summary>
    public long xOffset_SN => currentAction?.GetOffsetXSN() ?? 0;

    public long yOffset_SN => currentAction?.GetOffsetYSN() ?? 0;

    public void SetCoordinate(long x_SN, long y_SN, long z_SN, Enum_Unit.Direction direction)
    {
        this.x_SN = lastX_SN = x_SN;
        this.y_SN = lastY_SN = y_SN;
        this.z_SN = lastZ_SN = z_SN;
        this.direction = direction;
        view?.SetPosition(SafeMath.SafeNumberToFloat(x_SN), SafeMath.SafeNumberToFloat(y_SN), SafeMath.SafeNumberToFloat(z_SN));
        view?.SetDirection(direction);
    }

    public void Blink(long xSN, long zSN) => (x_SN, z_SN) = (xSN, zSN);

    public void CoordinateMove(long xSN, long ySN, long zSN)
    {
        x_SN += xSN;
        y_SN += ySN;
        z_SN += zSN;
    }

    /// <summary>The unit's position including the offset of its action.</summary>
    public PointSN GetUnitOffsetPosition() => new(x_SN + xOffset_SN, y_SN + yOffset_SN, z_SN);

    /// <summary>The point at which hits and bullets aim.</summary>
    public PointSN GetHitPoint() => new(hitPointCA.x_SN + x_SN + xOffset_SN, hitPointCA.y_SN + y_SN + yOffset_SN, z_SN);

    public void UpdateHitRect()
    {
        if (!isAlive)
            return;
        hitRect.x_SN = x_SN + _hitRectCA.x_SN * (int)direction;
        hitRect.y_SN = y_SN + _hitRectCA.y_SN + yOffset_SN;
    }

    /// <summary>Whether a rectangle overlaps the unit's hitbox; touching edges don't count.</summary>
    public virtual bool HitTest(long centerX_SN, long centerY_SN, long halfWidth_SN, long halfHeight_SN, Enum_Unit.Side fromSide, bool isFindTarget, bool isForceSearch)
    {
        if (!isAlive)
            return false;
        var isHidden = isCantBeHit || isFindTarget && isInvisible;
        if (isHidden && fromSide != Side && !isForceSearch)
            return false;
        return Math.Abs(centerX_SN - hitRect.x_SN) < halfWidth_SN + hitRect.halfWidth_SN && Math.Abs(centerY_SN - hitRect.y_SN) < halfHeight_SN + hitRect.halfHeight_SN;
    }

    private void ResetPlace()
    {
        _hitRectCA = new HitRect(ca.hitAreaX_SN, ca.hitAreaY_SN, ca.hitAreaHalfWidth_SN, ca.hitAreaHalfHeight_SN);
        hitRect = _hitRectCA;
        hitPointCA = new PointSN(ca.hitPointX_SN, ca.hitPointY_SN, 0);
        direction = Enum_Unit.Direction.right;
        flyY_SN = ca.originFlyYSN;
        isKnockUp = Enum_Unit.KnockUpState.stop;
        rotation = 0;
    }
}
