/// <summary>Plays effects at units.</summary>
internal static class EffectPlace
{
    private const float Ground = 2.5f;

    /// <summary>Plays an effect, or its replacement by the source unit's skin. Unless a direction is given, it faces as the source unit does.</summary>
    public static void Show(Unit? from, Unit unit, int effectId, string pointType, double offsetX, double offsetY, Enum_Unit.Direction? direction = null)
    {
        if (effectId < 1 || Partner.FactoryOrNone<EffectFactory>()?.Produce(from?.GetViewExchangeEffect(effectId) ?? effectId) is not EffectBase effect)
            return;
        var place = Of(unit, effect.ca.isCountStateY ? unit.yOffset_SN : 0, pointType, (float)offsetX, (float)offsetY);
        effect.SetOwner(unit);
        effect.SetLocalPosition(place.x, place.y, place.z);
        effect.SetDirection(direction ?? from?.direction ?? unit.direction);
        effect.Excute();
    }

    private static Vector3 Of(Unit unit, long liftSN, string pointType, float offsetX, float offsetY)
    {
        switch (pointType)
        {
            case "GetHit":
                var hit = unit.GetHitPoint();
                return new PointSN(hit.x_SN, hit.y_SN + liftSN, hit.z_SN).ExchangeToVector3() + new Vector3(offsetX * (int)unit.direction, offsetY, 0);
            case "Effect":
                return unit.view?.GetSustainEffectPoint() is { } point ? new(point.x, point.y, 0) : default;
            case "BattleCenter":
                return new(SafeMath.SafeNumberToFloat(Partner.Manager<LevelManager>().GetFightAreaCenterX_SN()) + offsetX, offsetY - Ground, 0);
            default:
                var heightSN = pointType == "Top" ? 2 * unit.ca.hitAreaHalfHeight_SN : 0;
                return new PointSN(unit.x_SN, unit.y_SN + heightSN + liftSN, unit.z_SN).ExchangeToVector3() + new Vector3(offsetX, offsetY, 0);
        }
    }
}
