public partial class BattleUI
{
    private EnergyBar _energyBar = null!;
    private EnergyBarSub _energyBarSub = null!;
    private SceneObject _barEffectNode = null!;
    private long _shownMaxCost;

    public void RefreshCostView()
    {
        var (cost, max) = (_currentPlayerTeamData!.Cost_SN, _currentPlayerTeamData.CostMax_SN);
        var part = SafeMath.SafeNumberToFloat(cost % SafeMath.safeNumberTime);
        if (part == 0 && cost >= 1)
            part = 1;
        var whole = SafeMath.SafeNumberToInt(cost);
        _energyBarSub.SetEnergy(whole, SafeMath.SafeNumberToInt(max), part);
        var ratio = SafeMath.SafeNumberToFloat(SafeMath.Division(cost, max));
        _energyBar.SetEnergyTweenPercent(ratio);
        _energyBar.SetCost(whole);
        _energyBar.SetHighLightActive(ratio >= 1);
        _energyBar.SetEnergyBarPercent(SafeMath.SafeNumberToFloat(SafeMath.Division(SafeMath.Floor(cost), max)));
    }

    /// <summary>Buffs may change the maximum of energy.</summary>
    public void RefreshMaxCost()
    {
        var team = _currentPlayerTeamData!;
        var max = team.property.GetValueSN("MaxCost");
        if (max == _shownMaxCost)
            return;
        _shownMaxCost = max;
        _energyBar.SetEnergyMax(SafeMath.SafeNumberToInt(max));
    }

    private void InitEnergy()
    {
        _energyBarSub = _cardArea.Part("EnergyBarSub").GetOrAdd<EnergyBarSub>();
        _energyBar = _cardArea.Part("EnergyBar").GetOrAdd<EnergyBar>();
        _energyBar.Init(0);
        _costSign = new CostSign();
        _costSign.SetParams(_energyBar.Owner.Part("CostUseSign"));
        _costSign.SetActive(false);
        _barEffectNode = _cardArea.Part("BarEffectNode");
    }
}
