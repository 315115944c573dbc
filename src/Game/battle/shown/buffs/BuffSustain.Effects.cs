// The effects that show a lasting buff on a unit.
public partial class BuffSustain
{
    private readonly List<Held<EffectBase>> _allLastingEffects = [];

    // The level of the row whose effects are shown, or -1.
    private int _curLevel;

    public bool IsExistLastingEffect() => _allLastingEffects.Count > 0;

    /// <summary>Plays the effects for a new buff, or for added levels.</summary>
    public void CreateAppearEffect(IBuffSystem? target)
    {
        if (target is Unit unit && ca.appearEffectList.Count > 0)
            ShowOnce(unit, ca.appearEffectList, isAppearance: true);
    }

    /// <summary>Shows the lasting effects anew, after another buff has begun or ceased to replace them.</summary>
    public void ChangeSustainEffect()
    {
        _curLevel = -1;
        OnLevelChangeEffect();
    }

    /// <summary>Shows the lasting effects of the current level. Also runs when the holder has changed its form.</summary>
    public virtual void OnLevelChangeEffect()
    {
        if (ca.buffEffectByLevel.Count == 0 || target is not Unit unit || ShowOtherLook(unit))
            return;
        foreach (var row in ca.buffEffectByLevel)
        {
            if (row.level > Level)
                continue;
            if (row.level == _curLevel)
                return;
            ClearLastingEffects();
            _curLevel = row.level;
            UpgradeEffect(unit, row.effectIdFirst.id, row.effectPointType, row.offsetX, row.offsetY);
            UpgradeEffect(unit, row.effectIdSecond.id, row.effectPointType, row.offsetX, row.offsetY);
            UpgradeEffect(unit, row.effectIdThird.id, row.effectPointType, row.offsetX, row.offsetY);
            return;
        }
    }

    /// <summary>Places an effect at a unit and starts it.</summary>
    protected void SetEffect(EffectBase effect, Unit unit, float offsetZ, string effectPointType, double offsetX, double offsetY)
    {
        var liftSN = effect.ca.isCountStateY ? unit.yOffset_SN : 0;
        var place = new PointSN(unit.x_SN, unit.y_SN + liftSN, unit.z_SN).ExchangeToVector3();
        switch (effectPointType)
        {
            case "GetHit":
                var hit = unit.GetHitPoint();
                place = new PointSN(hit.x_SN, hit.y_SN + liftSN, hit.z_SN).ExchangeToVector3();
                break;
            case "Effect":
                var point = unit.view?.GetSustainEffectPoint() ?? place;
                place = new Vector3(point.x, point.y + SafeMath.SafeNumberToFloat(liftSN), place.z - offsetZ);
                break;
            case "BattleCenter":
                place = new Vector3(SafeMath.SafeNumberToFloat(Partner.Manager<LevelManager>().GetFightAreaCenterX_SN()), -2.5f, 0);
                break;
            default:
                place.y += effectPointType == "Top" ? SafeMath.SafeNumberToFloat(unit.ca.hitAreaHalfHeight_SN * 2) : 0;
                offsetX *= (int)unit.direction;
                break;
        }
        effect.SetOwner(unit);
        effect.AddOffsetX((float)offsetX);
        effect.AddOffsetY((float)offsetY);
        effect.SetLocalPosition(place.x, place.y, place.z);
        effect.SetDirection(unit.direction);
        effect.Excute();
    }

    private void ShowDisappearance()
    {
        if (target is Unit unit && ca.disappearEffectList.Count > 0 && !CBus.Instance.IsDestroying)
            ShowOnce(unit, ca.disappearEffectList, isAppearance: false);
    }

    private void ShowOnce(Unit unit, List<BuffEffectFVO> rows, bool isAppearance)
    {
        var isReplaced = false;
        foreach (BuffChangeSustainEffect look in Looks(unit))
            if (look.ca is var other && other.buffId.id == ca.id)
            {
                isReplaced = true;
                if (isAppearance)
                    ShowOnce(unit, other.appearEffectId.id, other.appearEffectPointType, other.appearOffsetX, other.appearOffsetY);
                else
                    ShowOnce(unit, other.disappearEffectId.id, other.disappearEffectPointType, other.disappearOffsetX, other.disappearOffsetY);
            }
        if (!isReplaced)
            foreach (var row in rows)
                ShowOnce(unit, row.effectId.id, row.effectPointType, row.offsetX, row.offsetY);
    }

    private void ShowOnce(Unit unit, int effectId, string effectPointType, double offsetX, double offsetY)
    {
        if (MakeEffect(effectId) is { } effect)
            SetEffect(effect, unit, 0.2f, effectPointType, offsetX, offsetY);
    }

    // Another buff may replace the effects of this one.
    private bool ShowOtherLook(Unit unit)
    {
        if (!unit.buffSystem.Holds("ChangeSustainEffect"))
            return false;
        ClearLastingEffects();
        var isReplaced = false;
        foreach (BuffChangeSustainEffect look in Looks(unit))
            if (look.ca is var other && other.buffId.id == ca.id)
            {
                isReplaced = true;
                UpgradeEffect(unit, other.sustainEffectId.id, other.sustainEffectPointType, other.sustainOffsetX, other.sustainOffsetY);
            }
        return isReplaced;
    }

    private void UpgradeEffect(Unit unit, int effectId, string effectPointType, double offsetX, double offsetY)
    {
        if (MakeEffect(unit.GetViewExchangeEffect(effectId)) is not { } effect)
            return;
        _allLastingEffects.Add(new(effect));
        SetEffect(effect, unit, 0.5f, effectPointType, offsetX, offsetY);
        if (unit.view?.ca.effectScale is > 0 and var scale)
            effect.SetScale(scale, scale, 1);
    }

    private EffectBase? MakeEffect(int effectId)
    {
        effectId = owner?.GetViewExchangeEffect(effectId) ?? effectId;
        return effectId > 0 ? Partner.FactoryOrNone<EffectFactory>()?.Produce(effectId) as EffectBase : null;
    }

    private void ClearLastingEffects()
    {
        foreach (var effect in _allLastingEffects)
            effect.Recycle();
        _allLastingEffects.Clear();
    }

    private void ShowLevelInfo()
    {
        if (!ca.bShowLevel || ca.showLevelInfoId.id < 1 || target is not Unit unit)
            return;
        if (Partner.ManagerOrNone<BattleInfoManager>()?.CreateNumber(ca.showLevelInfoId.id) is not { } number)
            return;
        number.SetNumber(Level);
        number.SetPositionSN(unit.x_SN, unit.y_SN + unit.yOffset_SN, unit.z_SN);
    }

    private static BuffWalk Looks(Unit unit) => unit.buffSystem.All("ChangeSustainEffect", isLiveOnly: true);
}
