namespace Game.Tests.battle.buffs;

/// <summary>A test with a unit of the player's side, a foe, and records of buffs that it writes itself.</summary>
public abstract class BuffTest : CardTest
{
    /// <summary>A buff that counts how often it was given: each time adds a level.</summary>
    private int mark;

    protected int Mark => mark = mark == 0 ? Buff("持续效果", "bForever=True levelMax=99 overlayType=NotChange") : mark;

    protected Unit Hero { get; private set; } = null!;

    protected Unit Foe { get; private set; } = null!;

    /// <summary>The properties with which buffs are given, and the values that they record.</summary>
    protected Snapshot Values { get; private set; } = null!;

    protected void BeginWithBuffs()
    {
        _ = Mark;
        BeginCards();
        Hero = Place(0);
        Foe = Place(3, Enum_Unit.Side.Team2);
        foreach (var unit in new[] { Hero, Foe })
            unit.controller!.SetOrder(ControllerBase.Order.Stay, unit.x_SN, 0);
        var snapshots = Partner.Factory<SnapshotFactory>();
        Values = snapshots.NewSnapshot();
        Values.actionData = snapshots.NewActionData();
    }

    protected BuffBase Make(int id, IBuffSystem holder, Unit? owner = null) =>
        Partner.Factory<BuffFactory>().Produce(id, owner ?? Hero, Values, null, holder, default, false, 1, -1)!;

    protected int Give(int id, IBuffSystem holder, Unit? owner = null) => holder.AddBuff(Make(id, holder, owner));

    protected BuffSustain Lay(int id, IBuffSystem holder, Unit? owner = null)
    {
        Give(id, holder, owner);
        return holder.buffSystem.GetSpecifiedBuff(id)!;
    }

    /// <summary>A buff with an amount that is used up.</summary>
    protected BuffSustainWithValue MakeAmount(int id, long amountSN, string overlayValueType = "", int group = 0)
    {
        var ca = new BuffSustainWithValueCA
        {
            id = id,
            factory = Partner.Factory<BuffFactory>(),
            bForever = true,
            level = 1,
            levelMax = 1,
            overlayType = "NotChange",
            buffTypeFO = new() { id = group },
            source = "FixedValue",
            skillRateFactorSN = amountSN,
            overlayValueType = overlayValueType,
        };
        var buff = new BuffSustainWithValue(ca, "Null");
        buff.SetSnapshot(Values);
        return buff;
    }

    /// <summary>How often the mark was given.</summary>
    protected int Marks(IBuffSystem holder) => holder.buffSystem.GetBuffLevel(Mark);

    /// <summary>A value that a buff has recorded in the action.</summary>
    protected long Noted(string name) => Values.GetValueSN(name, true);

    protected void Note(string name, long valueSN) => Values.SetAttributeBase(valueSN, name, "Number", true);

    /// <summary>One frame of a holder's buffs alone.</summary>
    protected static void StepBuffs(IBuffSystem holder, int frames = 1)
    {
        for (var frame = 0; frame < frames; frame++)
            holder.UpdateBuff();
    }
}
