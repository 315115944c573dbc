public partial class EffectBase
{
    /// <summary>The last position set by a caller, without the effect's own offsets.</summary>
    protected Vector3 _currentLocal;

    /// <summary>The last scale set by a caller, multiplied by the effect's own factors.</summary>
    protected Vector3 _currentScale;

    protected float _currentLocalRotation;

    /// <summary>The offsets, scale and rotation for this use.</summary>
    protected EffectVariation _variation;

    /// <summary>1 for right, -1 for left.</summary>
    public int direction { get; private set; }

    /// <summary>Sets the position relative to the parent. The height follows the tilted world.</summary>
    public virtual void SetLocalPosition(float x, float y, float z)
    {
        if (!Alive(_view))
            return;
        _currentLocal = new(x, y, z);
        Place(x, y, z);
    }

    /// <summary>Sets the position in world coordinates.</summary>
    public virtual void SetPosition(float x, float y, float z)
    {
        if (!Alive(_view))
            return;
        _container.Position = new(_variation.OffsetX + x, 0, z);
        _view.Position = new(_variation.OffsetX + x, _variation.OffsetY + y, z);
        var place = _container.LocalPosition;
        _currentLocal = new(place.x - _variation.OffsetX, _view.LocalPosition.y - _variation.OffsetY, place.z);
    }

    /// <summary>Sets the effect's direction. An effect that faces left keeps that rotation until its next use.</summary>
    public virtual void SetDirection(Enum_Unit.Direction direction)
    {
        this.direction = (int)direction;
        if (direction == Enum_Unit.Direction.left && Alive(_container))
            _container.LocalEulerAngles = new(0, 180, 0);
    }

    public virtual void SetScale(float x, float y, float z)
    {
        if (!Alive(_view))
            return;
        var isPlain = _variation is { ScaleX: < 0.00001f, ScaleY: < 0.00001f };
        _currentScale = isPlain ? new(x, y, z) : new(_variation.ScaleX * x, _variation.ScaleY * y, z);
        _view.LocalScale = _currentScale;
    }

    public virtual void SetScale(double x, double y, double z) => SetScale((float)x, (float)y, (float)z);

    /// <summary>Rotates the view in its plane, in degrees.</summary>
    public virtual void SetRotation(float rotation)
    {
        if (!Alive(_view))
            return;
        Turn(_variation.Rotation + rotation);
        _currentLocalRotation = rotation;
    }

    public void SetOffsetX(float x) => _variation.OffsetX = x;

    public void SetOffsetY(float y) => _variation.OffsetY = y;

    public void AddOffsetX(float x) => _variation.OffsetX += x;

    public void AddOffsetY(float y) => _variation.OffsetY += y;

    /// <summary>Moves the effect to the centre of its parent.</summary>
    protected void Centre() => SetLocalPosition(0, 0, 0);

    /// <summary>Moves the effect without storing the position.</summary>
    protected void Place(float x, float y, float z)
    {
        _container.LocalPosition = new(_variation.OffsetX + x, 0, z);
        var height = new Vector3(0, _variation.OffsetY + y, 0);
        _view.LocalPosition = ca.isNeedRotate ? GameSetting.Instance.viewRotation * height : height;
    }

    /// <summary>Rotates the view without storing the angle.</summary>
    protected void Turn(float rotation)
    {
        var tilt = GameSetting.Instance.viewRotation;
        var angles = tilt == Quaternion.Identity ? default : tilt.EulerAngles;
        _view.LocalRotation = Quaternion.Euler(angles.x, angles.y, rotation);
    }

    private void ResetPlace()
    {
        SetDirection(Enum_Unit.Direction.right);
        _currentLocal = default;
        _variation = EffectVariation.Of(ca);
        SetRotation(0);
        SetScale(1f, 1f, 1f);
        _container.LocalScale = Vector3.One;
    }
}
