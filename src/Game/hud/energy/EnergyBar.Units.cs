public partial class EnergyBar
{
    /// <summary>The effects of single units are drawn for a bar with this number of units.</summary>
    private const int UnitEffectBase = 12;

    /// <summary>How far the first unit's mask extends past the end of the bar, and the height of all masks.</summary>
    public int unitEffectMaskWidthOffset = 100;
    public int unitEffectMaskHeight = 100;

    private readonly List<SceneObject> _partitionList = [];
    private readonly List<SceneObject> _unitEffectMaskList = [];
    private readonly List<int> _energyUnitPositionList = [];
    private SceneObject _partitionLayer = null!;
    private float _energyUnitEffectScale;

    /// <summary>Divides the bar into the given number of units.</summary>
    public void SetEnergyMax(int energyMax)
    {
        var known = _partitionList.Count;
        _energyUnitEffectScale = (float)UnitEffectBase / energyMax;
        _energyUnitPositionList.Clear();
        costWidth = _barWidth / energyMax;
        for (var unit = 0; unit < energyMax; unit++)
        {
            var centre = costWidth * (unit + 1) - _barWidth / 2 - costWidth / 2;
            _energyUnitPositionList.Add((int)centre);
            PlaceMask(unit, energyMax, centre);
            if (unit < energyMax - 1)
                PlacePartition(unit, unit < known);
        }
        for (var index = Math.Max(0, energyMax - 1); index < known; index++)
            _partitionList[index].SetActive(false);
    }

    private void BindUnits()
    {
        _partitionLayer = Owner.Part("partitionLayer");
        var partition = _partitionLayer.Part("partition");
        partition.SetActive(false);
        _partitionList.Add(partition);
        _unitEffectMaskList.Add(_aboveBarEffectLayer.Part("EnergyBarUnitEffectMask"));
    }

    private void PlaceMask(int unit, int energyMax, float centre)
    {
        while (_unitEffectMaskList.Count <= unit)
            _unitEffectMaskList.Add(CopyMask());
        var mask = _unitEffectMaskList[unit];
        var (x, width) = (centre, costWidth);
        if (energyMax == 1)
            (x, width) = (0, _barWidth + 2 * unitEffectMaskWidthOffset);
        else if (unit == 0)
            (x, width) = (centre - unitEffectMaskWidthOffset / 2, costWidth + unitEffectMaskWidthOffset);
        if (mask.Rect is { } rect)
            rect.SizeDelta = new(width, unitEffectMaskHeight);
        mask.LocalPosition = new(x, 0, 0);
    }

    // Copies the first mask without the effects that it may be showing.
    private SceneObject CopyMask()
    {
        var copy = _unitEffectMaskList[0].Clone(_aboveBarEffectLayer);
        while (copy.Child(0) is { } shown)
            shown.DestroyNow();
        return copy;
    }

    private void PlacePartition(int unit, bool isKnown)
    {
        if (!isKnown)
            _partitionList.Add(_partitionList[0].Clone(_partitionLayer));
        var partition = _partitionList[unit];
        partition.SetParent(_partitionLayer, keepWorld: false);
        partition.SetActive(true);
        partition.LocalPosition = new((unit + 1) * costWidth - _barWidth / 2, 0, 0);
        partition.LocalScale = Vector3.One;
    }

    // The effect covers the whole bar; the mask shows only the unit's part of it.
    private void ShowEnergyUnitEffect(int unit)
    {
        if (Rules.energyFullUnitEffectId.id < 1 || unit >= _energyUnitPositionList.Count)
            return;
        var over = unit == 0 ? unitEffectMaskWidthOffset / 2 : 0;
        ShowUnitEffect(Rules.energyFullUnitEffectId, unit, over - _energyUnitPositionList[unit]);
        ShowUnitEffect(Rules.energyFullUnitEffect2Id, unit, over);
    }

    private void ShowUnitEffect(FactoryOrder order, int unit, float x)
    {
        if (Effects.ProduceOn(order, _unitEffectMaskList[unit]) is not { } effect)
            return;
        effect.SetLocalPosition(x, 0, 0);
        effect.SetScale(_energyUnitEffectScale, 1f, 1f);
        effect.Excute();
    }
}
