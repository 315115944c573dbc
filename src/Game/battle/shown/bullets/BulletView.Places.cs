public partial class BulletView
{
    /// <summary>The length of a ray's unscaled view.</summary>
    private const float RayLength = 3.6f;

    public void SetActive(bool isActive)
    {
        if (Alive(_container))
            _container.SetActive(isActive);
    }

    public void SetScale(float x, float y, float z) => _view.LocalScale = new(x, y, z);

    public void SetParent(SceneObject? parent) => _container.SetParent(parent, keepWorld: false);

    public virtual void SetPosition(float x, float y, float z)
    {
        _container.LocalPosition = new(x, 0, z);
        _view.LocalPosition = Lift(y);
    }

    public void SetDirection(Enum_Unit.Direction direction) => _container.LocalScale = new((int)direction, 1, 1);

    /// <summary>Rotates the view about the vertical axis, towards a target at a different depth.</summary>
    public void SetContainerRotation(float angleY) => _container.LocalEulerAngles = _container.LocalEulerAngles with { y = angleY };

    /// <summary>Rotates the view in the direction of the flight.</summary>
    public virtual void SetRotation()
    {
        if (!ca.isRotate || Owner is not { } bullet)
            return;
        var angle = MathF.Atan2(bullet.speedY_SN, bullet.speedX_SN) * 180 / MathF.PI;
        SetRotation(angle, 0);
        _trailEffect.Product?.SetRotation(angle);
    }

    public void SetRotation(float rotation, float yaw)
    {
        if (ca.isFlip)
        {
            var isLeft = Math.Abs(rotation) > 90;
            SetDirection(isLeft ? Enum_Unit.Direction.left : Enum_Unit.Direction.right);
            if (isLeft)
                rotation = (Math.Sign(rotation) * 180 - rotation) % 180;
        }
        _view.LocalRotation = Quaternion.Euler(GameSetting.Instance.viewRotation.EulerAngles.x, yaw, rotation);
    }

    /// <summary>Hides a ray by scaling it to zero, until it has a target.</summary>
    protected void FoldRay() => _view.LocalScale = _view.LocalScale with { x = 0 };

    /// <summary>Stretches the view from the bullet to its target.</summary>
    protected void StretchRay()
    {
        if (Owner is not { Target: { } target } bullet)
            return;
        var start = new PointSN(bullet.x_SN, bullet.y_SN, bullet.z_SN).ExchangeToVector3();
        SetPosition(start.x, start.y, start.z);
        var end = target.GetHitPoint().ExchangeToVector3();
        var height = Lift(end.y);
        var toTarget = new Vector3(end.x, height.y, end.z + height.z) - _view.Position;
        _view.LocalScale = _view.LocalScale with { x = toTarget.Length / RayLength };
        _view.Rotation = Quaternion.LookRotation(toTarget) * Quaternion.Euler(GameSetting.Instance.viewRotation.EulerAngles.x, -90, 0);
    }

    // In the tilted world, heights are drawn along the tilted vertical axis.
    private Vector3 Lift(float y) => ca.isNotRotateCoordinate ? new(0, y, 0) : GameSetting.Instance.viewRotation * new Vector3(0, y, 0);
}
