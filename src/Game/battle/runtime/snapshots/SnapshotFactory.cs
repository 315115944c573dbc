/// <summary>Creates the snapshots of attributes that hits and buffs use. Its records are created here, not loaded.</summary>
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

    internal override bool HasFile => false;

    public override void Init()
    {
        base.Init();
        nameCN = "快照";
        // Each snapshot holds dozens of values, so the pool is large enough for a crowded fight.
        _memoryPoolCapacityEach = 500;
        _memoryPoolCapacityTotal = 1000;
    }

    /// <summary>Counts the battle frames. A snapshot targets a card for one of them only.</summary>
    internal int Moment { get; set; }

    /// <summary>The default attributes of a snapshot. The extra holder keeps them from being changed or reused.</summary>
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

    /// <summary>Attributes for one snapshot, from the pool if possible; they may still have the values of an earlier one.</summary>
    internal FrozenNumbers NewNumbers() => _spareNumbers.TryPop(out var numbers) ? numbers : new(_numberRecord);

    /// <summary>Removes a holder; attributes without any return to the pool.</summary>
    internal void Release(FrozenNumbers numbers)
    {
        if (--numbers.Holders == 0 && _spareNumbers.Count < MostSpareNumbers)
            _spareNumbers.Push(numbers);
    }

    internal Snapshot NewSnapshot() => (Snapshot)Produce(SnapshotId)!;

    internal ActionData NewActionData() => (ActionData)Produce(ActionDataId)!;

    /// <summary>A new attribute, with the bounds for its name.</summary>
    internal PropertyUnit NewValue(string type)
    {
        var unit = (PropertyUnit)Produce(PropertyUnitId)!;
        unit.type = type;
        return unit;
    }
}
