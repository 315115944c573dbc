public abstract partial class UnitView
{
    /// <summary>The height from which a unit has no shadow.</summary>
    private const float MaxY = 5;

    public PointSN hitPoint;
    public PointSN hitPointCA;

    /// <summary>The horizontal offset of a shake.</summary>
    public double shakeOffsetX;

    public SpriteEffect? shadowEffect;

    private float _containerOffsetX;
    private float _containerOffsetY;
    private float _currentScale;
    private float _targetScale;
    private long _scaleSN;

    /// <summary>Moves the view to the unit's position. In slow motion it is interpolated between two battle frames.</summary>
    public virtual void UpdatePosition()
    {
        if (_owner is not { } owner)
            return;
        var (xSN, ySN, zSN) = (owner.x_SN, owner.y_SN, owner.z_SN);
        if (_battleControlManager is { isBulletTime: true, Steps.Glide: var step })
            (xSN, ySN, zSN) = (owner.lastX_SN + owner.btSpeedX_SN * step, owner.lastY_SN + owner.btSpeedY_SN * step, owner.lastZ_SN + owner.btSpeedZ_SN * step);
        SetPosition(SafeMath.SafeNumberToFloat(xSN) + owner.GetRoleShakeOffSet(), SafeMath.SafeNumberToFloat(ySN), SafeMath.SafeNumberToFloat(zSN));
        SetDirection(owner.direction);
    }

    public void SetPosition(float x, float y, float z)
    {
        var facing = (int)(_owner?.direction ?? Enum_Unit.Direction.right);
        _container.LocalPosition = new(x + (float)shakeOffsetX + _containerOffsetX * facing, y + _containerOffsetY, z);
        _view.LocalPosition = GameSetting.Instance.viewRotation * new Vector3(-_containerOffsetX, -_containerOffsetY, 0);
        // The shadow stays on the ground, however high the unit is.
        shadowEffect?.SetLocalPosition(-_containerOffsetX, -_containerOffsetY - y, 0);
        PlaceBar(x, y, z);
        foreach (var tag in _battleTagList)
            tag.SetPositionX(_container.LocalPosition.x - (_battleTagOffset.x + _containerOffsetX) * facing);
    }

    public void SetDirection(Enum_Unit.Direction direction) => _container.LocalScale = new((int)direction, 1, 1);

    public void SetRotation(float x, float y, float z) => _container.LocalEulerAngles = new(x, y, (_owner?.rotation ?? 0) + z);

    public void SetHitPoint(long xSN, long ySN, long zSN) => hitPoint = hitPointCA = new PointSN(xSN, ySN, zSN);

    public void ShakeView(double offsetX) => shakeOffsetX = offsetX;

    /// <summary>The position of effects that belong to the unit.</summary>
    public virtual Vector3 GetSustainEffectPoint()
    {
        if (_owner is { } owner)
            hitPoint = new PointSN(owner.x_SN + hitPointCA.x_SN, owner.y_SN + hitPointCA.y_SN, owner.z_SN + hitPointCA.z_SN);
        return hitPoint.ExchangeToVector3();
    }

    /// <summary>The view's position. Skeletons with an animated root return the offset of the root instead.</summary>
    public virtual Vector3 GetCurrentPos() => _view.Position;

    /// <summary>Sets the scale of the body, optionally with a tween.</summary>
    public void SetScaleSN(long scaleSN, bool needTween)
    {
        _scaleSN = scaleSN;
        _targetScale = SafeMath.SafeNumberToFloat(scaleSN);
        if (!needTween)
            ShowScale(_targetScale);
    }

    /// <summary>Scales the shadow down with the unit's height.</summary>
    public void UpdateShadowScale(long ySN)
    {
        var height = SafeMath.SafeNumberToFloat(ySN);
        ScaleShadow(height > MaxY ? 0 : (MaxY - height) / MaxY);
    }

    public void ResetShadowScale() => ScaleShadow(1);

    private protected void ShowShadow(bool isShown) =>
        shadowEffect?.SetActive(isShown && _owner is { } owner && (!owner.isReady2Recycle || GetsUp(owner)) && owner.IsVisible());

    /// <summary>After the last fight the fallen crew members get up, so that the others neither cheer over them nor leave them behind.</summary>
    private protected static bool GetsUp(Unit owner) =>
        owner is Player { isReady2Recycle: true, Side: Enum_Unit.Side.Team1 }
        && (_battleControlManager.currentState == BattleControlManager.State.Victory || Partner.Manager<LevelManager>().IsGameOver);

    private void UpdateScale()
    {
        if (_owner is not { isRecycled: false } owner)
            return;
        if (owner.property.GetValueSN("BodyScale") is var scaleSN && scaleSN != _scaleSN)
            SetScaleSN(scaleSN, true);
        if (_currentScale == _targetScale)
            return;
        var step = GameSetting.Instance.unitViewScaleTween;
        ShowScale(_currentScale + Math.Clamp(_targetScale - _currentScale, -step, step));
    }

    private void ShowScale(float scale)
    {
        _currentScale = scale;
        _view.LocalScale = new(scale, scale, scale);
    }

    private void AddShadow()
    {
        if (ca.shadowID.id < 1 || Partner.FactoryOrNone<EffectFactory>()?.Produce(ca.shadowID.id) is not { } effect)
            return;
        shadowEffect = effect as SpriteEffect;
        if (shadowEffect is null)
        {
            effect.Recycle();
            return;
        }
        ResetShadowScale();
        shadowEffect.SetParent(_container);
        shadowEffect.Excute();
    }

    private void RemoveShadow()
    {
        shadowEffect?.Recycle();
        shadowEffect = null;
    }

    private void ScaleShadow(float share)
    {
        var scale = (float)ca.shadowScale * _currentScale * share;
        shadowEffect?.SetScale(scale, scale, 1f);
    }
}
