namespace Game.Tests.battle;

public sealed class DamageTests : UnitTest
{
    private readonly List<string> _events = [];
    private Unit _unit = null!;
    private BuffDamage _blow = null!;

    private (int Result, long OverflowSN, bool IsImmune, bool IsEvade) Hurt(double points, string type = "Physic", bool isBlock = false)
    {
        var result = _unit.HandleDamage(type, SafeMath.DoubleToSafeNumber(points), false, false, isBlock, _blow, out var overflow, out var isImmune, out var isEvade, true);
        return (result, overflow, isImmune, isEvade);
    }

    private double Hp => _unit.property.GetValueSN("CurrentHp") / 10000.0;

    private void Prepare(double hp)
    {
        BeginFight();
        _unit = Place(0);
        _unit.property.SetAttributeBase(1000000, "HpMax", "Number");
        _unit.property.SetAttributeBase(SafeMath.DoubleToSafeNumber(hp), "CurrentHp", "Number");
        _blow = (BuffDamage)Partner.Factory<BuffFactory>().Produce(Hit)!;
        var bus = Partner.Manager<EventManager>();
        bus.AddListener<Unit>(Enum_Event.UnitKilled, _ => _events.Add("killed"));
        bus.AddListener<Unit>(Enum_Event.OnHeal, _ => _events.Add("healed"));
    }

    [Theory]
    [InlineData(50, 20, 0, 0, 30, true)]
    [InlineData(50, 49, 0, 0, 1, true)]
    [InlineData(50, 49.5, 0, 0, 0, false)]
    [InlineData(50, 50, 0, 0, 0, false)]
    [InlineData(50, 60, -1, 10, 0, false)]
    [InlineData(70, -50, 1, 20, 100, true)]
    [InlineData(70, -10, 0, 0, 80, true)]
    public void A_hit_or_a_heal_tells_what_was_too_much(double hp, double points, int result, double overflow, double left, bool isAlive)
    {
        Prepare(hp);
        Assert.Equal((result, SafeMath.DoubleToSafeNumber(overflow), false, false), Hurt(points));
        Assert.Equal((left, isAlive), (Hp, _unit.isAlive));
        Assert.Equal(points < 0 ? ["healed"] : isAlive ? [] : ["killed"], _events);
    }

    [Fact]
    public void Who_evades_is_not_touched_at_all()
    {
        Prepare(50);
        Give(_unit, "Evasion");
        Assert.Equal((0, 0L, false, true), Hurt(60, isBlock: true));
        Assert.Equal(50, Hp);
    }

    [Fact]
    public void Nothing_hurts_between_two_phases_but_heals_work()
    {
        Prepare(60);
        _unit.controller!.shapeShiftHpPercentSN = 5000;
        Hurt(40);
        Assert.Equal((50, AIController.ShapeShiftState.start), (Hp, _unit.controller.shapeShiftState));
        _unit.controller.shapeShiftHpPercentSN = 0;
        Hurt(40);
        Hurt(-10);
        Assert.Equal(60, Hp);
    }

    [Fact]
    public void What_was_taken_is_remembered_for_who_asks()
    {
        Prepare(50);
        Hurt(10);
        Give(_unit, "RecordGetDamage");
        Hurt(10);
        Assert.Equal(100000, _unit.property.GetValueSN("GetHitDmgRecord"));
    }

    [Fact]
    public void Death_is_handled_in_the_next_frame_and_the_crew_stay_where_they_fell()
    {
        Prepare(10);
        Place(8);
        var summoned = Place(3, Enum_Unit.Side.Team2);
        Hurt(10);
        Assert.False(_unit.HitTest(0, 0, 100000, 100000, Enum_Unit.Side.Team2, false, true));
        Assert.NotEqual(Die, _unit.currentAction!.ca.id);
        Assert.Equal(-1, _unit.AddBuff(Partner.Factory<BuffFactory>().Produce(Hit, _unit, _unit.property.snapshot, null, _unit, default, false, 0, -1)!));
        Step(1);
        Assert.Equal(Die, _unit.currentAction.ca.id);
        Assert.DoesNotContain(_unit, Units.GetUnitList(1));
        Assert.Same(_unit, Units.GetDeadUnit(1, Fighter));
        Step(30);
        Assert.False(_unit.isRecycled);
        _unit.Revive();
        Assert.True(_unit.isAlive);
        Assert.Equal((0, _unit), (Hp, Units.GetUnitList(1)[^1]));
        Assert.Null(Units.GetDeadUnit(1, Fighter));
        Assert.True(summoned.isAlive);
    }
}
