/// <summary>Makes the snapshots that hits and buffs keep of their sender. Its records are made here, not read.</summary>
public class SnapshotFactory : FactoryBase
{
    public const int SnapshotId = 10000;
    public const int ActionDataId = 10001;
    public const int PropertyUnitId = 10002;

    private const int MostSpareNumbers = 500;

    private readonly Stack<FrozenNumbers> _spareNumbers = [];
    private readonly PropertyUnitCA _numberRecord = new();

    public int factoryID;

    public SnapshotFactory() => exportTableForQ3 = false;

    public override void Init()
    {
        base.Init();
        nameCN = "快照";
        // Each snapshot holds dozens of values, so the pool keeps as many as a crowded fight uses.
        _memoryPoolCapacityEach = 500;
        _memoryPoolCapacityTotal = 1000;
    }

    /// <summary>Counts the battle's moves. A snapshot aims at a card for one of them only.</summary>
    internal int Moment { get; set; }

    /// <summary>The numbers that a snapshot begins with. The extra holder keeps them from being changed or reused.</summary>
    internal FrozenNumbers Neutral => field ??= new(_numberRecord) { Holders = 1 };

    public override void RegMods()
    {
        RegMod("Snapshot", typeof(Snapshot), typeof(SnapshotCA));
        RegMod("ActionData", typeof(ActionData), typeof(ActionDataCA));
        RegMod("PropertyUnit", typeof(PropertyUnit), typeof(PropertyUnitCA));
    }

    public override void InitParams()
    {
        base.InitParams();
        factoryID = _dataManager!.GetStartID(nameof(SnapshotFactory));
        KeepRecord(factoryID + SnapshotId, "Snapshot", new SnapshotCA());
        KeepRecord(factoryID + ActionDataId, "ActionData", new ActionDataCA());
        KeepRecord(factoryID + PropertyUnitId, "PropertyUnit", new PropertyUnitCA());
    }

    /// <summary>There is no file to read.</summary>
    public override void LoadData()
    {
        if (!hasData)
            SetData(new FactoryData());
    }

    /// <summary>Local ids count from 0 or from 10000.</summary>
    public override Product? Produce(int id) => base.Produce(id switch
    {
        < SnapshotId => factoryID + SnapshotId + id,
        < 100000 => factoryID + id,
        _ => id,
    });

    public override Product? CreateClass(int id) => (id - factoryID) switch
    {
        SnapshotId => new Snapshot((SnapshotCA)CADic[id]),
        ActionDataId => new ActionData((ActionDataCA)CADic[id]),
        PropertyUnitId => new PropertyUnit((PropertyUnitCA)CADic[id]),
        _ => null,
    };

    /// <summary>Numbers for one snapshot, which may still have the values of an earlier one.</summary>
    internal FrozenNumbers NewNumbers() => _spareNumbers.TryPop(out var numbers) ? numbers : new(_numberRecord);

    /// <summary>Removes a holder; numbers without any are kept for reuse.</summary>
    internal void Release(FrozenNumbers numbers)
    {
        if (--numbers.Holders == 0 && _spareNumbers.Count < MostSpareNumbers)
            _spareNumbers.Push(numbers);
    }

    internal Snapshot NewSnapshot() => (Snapshot)Produce(SnapshotId)!;

    internal ActionData NewActionData() => (ActionData)Produce(ActionDataId)!;

    /// <summary>A value with the bounds of its name.</summary>
    internal PropertyUnit NewValue(string type)
    {
        var unit = (PropertyUnit)Produce(PropertyUnitId)!;
        unit.type = type;
        return unit;
    }
}
