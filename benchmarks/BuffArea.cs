using Engine;
using R;

namespace Bench;

/// <summary>What buffs cost a battle: those that last in each frame, and those that come and go.</summary>
public sealed class BuffArea : Area
{
    private const int Holders = 20;
    private const int Kinds = 50;
    private const int Lasting = 10499100;
    private const int Passing = 10499002;
    private const int Blow = 10499003;
    private const int Periodic = 10499004;

    private BuffFactory _buffs = null!;

    protected override void Measure()
    {
        GameSetting.Instance.virtualStreamingAddress = Folders.Installed;
        _ = new VerificationServerMain();
        CBus.Instance.InitParams();
        _buffs = Partner.Factory<BuffFactory>();
        WriteRecords();
        var units = Partner.Manager<UnitManager>();
        var crowd = Enumerable.Range(0, Holders).Select(place => units.CreateUnit(10000001, Enum_Unit.Side.Team1, place * 10000, 0, 0, -1)).ToArray();
        foreach (var unit in crowd)
        {
            // The units must survive the damage.
            unit.property.SetAttributeBase(long.MaxValue / 1_000_000, "HpMax", "Number");
            unit.property.SetAttributeBase(long.MaxValue / 1_000_000, "CurrentHp", "Number");
        }
        MeasureComings(crowd);
        MeasureFrames(crowd);
    }

    private void MeasureComings(Unit[] crowd)
    {
        AtMost("buffs.hit", Nanoseconds(500, times => Repeat(times, crowd, Blow), 15) / Holders, "ns", 3000);
        AtMost("buffs.lasting_one_comes_and_goes", Nanoseconds(500, times => Repeat(times, crowd, Passing), 15) / Holders, "ns", 4000);
        AtMost("buffs.memory_of_comings", Allocated(() => Repeat(10, crowd, Blow, Passing)), "bytes", 0);
    }

    private void MeasureFrames(Unit[] crowd)
    {
        foreach (var unit in crowd)
            for (var kind = 0; kind < Kinds; kind++)
                Give(unit, Lasting + kind);
        AtMost("buffs.frame_of_a_lasting_one", Nanoseconds(500, times => Step(times, crowd), 15) / Holders / Kinds, "ns", 20);
        foreach (var unit in crowd)
            Give(unit, Periodic);
        AtMost("buffs.memory_of_frames", Allocated(() => Step(100, crowd)), "bytes", 0);
    }

    private void WriteRecords()
    {
        for (var kind = 0; kind < Kinds; kind++)
            Keep(Lasting + kind, "持续效果", new BuffSustainCA { bForever = true, level = 1, levelMax = 1 });
        Keep(Passing, "设置周期buff属性", new BuffSetDotAttributeCA { level = 1, levelMax = 1 });
        Keep(Blow, "伤害", new BuffDamageCA { type = "Real", source = "FixedValue", skillRateFactorSN = 0 });
        var strike = new BuffDotEffectFVO { targetType = "Target", buffId = new() { id = Blow } };
        Keep(Periodic, "周期效果", new BuffDotCA { bForever = true, level = 1, levelMax = 1, intervalFrame = 1, dotEffectList = [strike] });
    }

    private void Keep(int id, string mod, BuffBaseCA record) => _buffs.KeepRecord(id, mod, record);

    private void Repeat(int times, Unit[] crowd, params ReadOnlySpan<int> ids)
    {
        for (var time = 0; time < times; time++)
        {
            foreach (var id in ids)
                foreach (var unit in crowd)
                    Give(unit, id);
            // One frame to end the buffs, and one to remove them.
            Step(2, crowd);
        }
    }

    private static void Step(int times, Unit[] crowd)
    {
        for (var time = 0; time < times; time++)
        {
            foreach (var unit in crowd)
                unit.UpdateBuff();
            OEF.Instance.RecycleProducts();
        }
    }

    private void Give(Unit unit, int id) => unit.AddBuff(_buffs.Produce(id, unit, unit.property.snapshot, null, unit, default, false, 1, -1)!);
}
