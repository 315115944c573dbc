public partial class Unit
{
    /// <summary>The rotation of the view during a knock-up, in degrees.</summary>
    public float rotation;

    private long _speedY_SN;
    private long _knockUpSpeedX_SN;
    private float _knockUpRotationPerFrame;

    public Enum_Unit.KnockUpState isKnockUp { get; private set; }

    /// <summary>Knocks the unit up; without a vertical speed it only slides.</summary>
    public void KnockUp(long speedYSN, long speedXSN, Enum_Unit.Direction direction)
    {
        _speedY_SN = speedYSN;
        _knockUpSpeedX_SN = speedXSN;
        _knockUpRotationPerFrame = CountSpin(speedYSN) * (int)direction;
        isKnockUp = speedYSN < 1 ? Enum_Unit.KnockUpState.onGround : Enum_Unit.KnockUpState.inSky;
    }

    /// <summary>Knocks the unit up so that it comes to rest at a position.</summary>
    public void KnockUpToFixPos(long speedYSN, long toXSN)
    {
        var awaySN = toXSN - x_SN;
        var toSide = awaySN >= 1 ? 1 : -1;
        double friction = SafeMath.SafeNumberToFloat(BattleConfig.frictionSN);
        double framesInSky = speedYSN / BattleConfig.gravitySN * 2;
        // Flight and slide add up to the whole distance, which gives a quadratic equation for the speed.
        var root = Math.Sqrt(framesInSky * framesInSky + 2 * Math.Abs(SafeMath.SafeNumberToFloat(awaySN)) / friction);
        KnockUp(speedYSN, SafeMath.DoubleToSafeNumber((root * friction - framesInSky * friction) * toSide), (Enum_Unit.Direction)toSide);
    }

    private float CountSpin(long speedYSN)
    {
        var fps = GameSetting.Instance.fps;
        var seconds = (float)speedYSN * 2 / BattleConfig.gravitySN / fps;
        var turns = seconds > 0 ? (int)(BattleConfig.knockUpTurnRound * seconds) : 0;
        return turns < 1 ? 0 : turns * -360 / fps / seconds;
    }

    private void Slide()
    {
        if (isKnockUp == Enum_Unit.KnockUpState.stop)
            return;
        x_SN += _knockUpSpeedX_SN;
        if (isKnockUp == Enum_Unit.KnockUpState.inSky)
        {
            rotation += _knockUpRotationPerFrame;
            return;
        }
        var sign = _knockUpSpeedX_SN >= 1 ? 1 : -1;
        _knockUpSpeedX_SN -= BattleConfig.frictionSN * sign;
        if (_knockUpSpeedX_SN * sign > 0)
            return;
        _knockUpSpeedX_SN = 0;
        isKnockUp = Enum_Unit.KnockUpState.stop;
    }

    private void Fall()
    {
        if (y_SN <= (ca.isFly ? flyY_SN : 0) && _speedY_SN <= 0)
            return;
        _speedY_SN -= BattleConfig.gravitySN;
        y_SN = Math.Max(0, y_SN + _speedY_SN);
        // For a flying unit the knock-up ends at the highest point, where it stays.
        if (_speedY_SN <= 0 && (ca.isFly || y_SN == 0))
            Land();
        view?.UpdateShadowScale(y_SN);
    }

    private void Land()
    {
        isKnockUp = Enum_Unit.KnockUpState.onGround;
        rotation = 0;
        if (isAlive)
            ChangeAction(Enum_Unit.BaseAction.Stand, true);
        _speedY_SN = 0;
    }
}
