using Order = ControllerBase.Order;

namespace Game.Tests.battle;

public sealed class ControllerTests : UnitTest
{
    private const int Mind = 10300901;

    private void BeginWithMind(string mind)
    {
        BeginFight();
        // The records were read when the battle began: this one is made in code.
        var ca = Partner.Factory<ControllerFactory>();
        WriteConfig("ControllerFactory", $"<item id='{Mind}' idCN='mind'><mod>基础AI</mod>{mind}</item>");
        Partner.Manager<DataManager>().Load([nameof(ControllerFactory)], false);
        Partner.Manager<DataManager>().SetFactoryData();
        ca.GetCA(Mind, false);
    }

    private static Unit PlaceWith(int controller, int x) => Units.CreateUnit(Fighter, Enum_Unit.Side.Team1, x * 10000L, 0, 0, controller);

    [Fact]
    public void The_nearest_foe_is_chosen_and_whoever_stands_in_front_comes_first()
    {
        BeginFight();
        var unit = Place(0);
        var aside = Units.CreateUnit(Fighter, Enum_Unit.Side.Team2, 10000, 0, -25000, -1);
        var ahead = Place(3, Enum_Unit.Side.Team2);
        unit.controller!.FindNearestTarget();
        Assert.Same(ahead, unit.controller.Target);
        var far = Place(20, Enum_Unit.Side.Team2);
        aside.ca.line = 3;
        ((Product)far).ca = new UnitCA { id = far.ca.id, factory = far.ca.factory, line = -1 };
        unit.controller.FindNearestTarget();
        Assert.Same(far, unit.controller.Target);
        var neutral = Place(50, Enum_Unit.Side.Team3);
        unit.controller.FindNearestTarget();
        Assert.Same(neutral, unit.controller.Target);
        neutral.isInvisible = true;
        Assert.False(unit.controller.IsTargetCanAim(neutral));
        Assert.True(Place(51, Enum_Unit.Side.Team3).controller!.IsTargetCanAim(neutral));
    }

    [Fact]
    public void A_target_that_vanishes_puzzles_anew_in_each_action()
    {
        BeginFight();
        var unit = Place(0);
        foreach (var x in new[] { 5, 9 })
        {
            // The second time, the action comes from the pool.
            unit.ChangeAction(unit.GetAction(Skill), true);
            var foe = Place(x, Enum_Unit.Side.Team2);
            unit.controller!.AimTarget(foe, false);
            foe.isInvisible = true;
            for (var frame = 0; frame < 20; frame++)
                unit.controller.FindTarget();
            Assert.Null(unit.controller.Target);
            unit.ChangeAction(Enum_Unit.BaseAction.Stand, true);
            OEF.Instance.RecycleProducts();
            foe.isInvisible = false;
        }
    }

    [Fact]
    public void Orders_lead_to_their_place()
    {
        BeginFight();
        var unit = Place(0);
        Place(1, Enum_Unit.Side.Team2);
        unit.controller!.SetOrder(Order.MoveTo, -10000, 0);
        Assert.Equal((false, false), (unit.controller.isArriveOrderDest, unit.controller.isOrderDirRight));
        Give(unit, "MoveCommand");
        Step(15);
        Assert.Equal((Walk, Enum_Unit.Direction.left), (unit.currentAction!.ca.id, unit.direction));
        Step(10);
        Assert.Equal((Order.Null, true), (unit.controller.currentOrder, unit.x_SN <= -9500));
        Step(1);
        Assert.Null(unit.buffSystem.GetSpecialLink("MoveCommand"));
        unit.Dead();
        unit.controller.SetOrder(Order.Stay, 5, 5);
        Assert.Equal(Order.Null, unit.controller.currentOrder);
    }

    [Fact]
    public void Skills_come_in_their_frames_and_the_chain_begins_anew()
    {
        BeginWithMind($"<skillLoopDelayFrame>1</skillLoopDelayFrame><skillList><_item><activeFrame>60</activeFrame><actionId>{Stunned}</actionId><rangeSN>-1</rangeSN></_item>"
            + $"<_item><activeFrame>30</activeFrame><actionId>{Skill}</actionId><rangeSN>-1</rangeSN></_item></skillList>");
        var unit = PlaceWith(Mind, 0);
        Place(9, Enum_Unit.Side.Team2);
        var starts = new List<(int Frame, int Action)>();
        var frame = 0;
        Partner.Manager<EventManager>().AddListener<int>(Enum_Event.GuidanceCondition_SwitchActionById, id =>
        {
            if (id is Skill or Stunned)
                starts.Add((frame, id));
        });
        for (; frame < 100; frame++)
            Step(1);
        // A command is carried out in the next frame.
        Assert.Equal([(0, Skill), (30, Stunned), (62, Skill)], starts.Select(start => (start.Frame - starts[0].Frame, start.Action)));
    }

    [Fact]
    public void Full_energy_brings_its_skill_and_is_spent()
    {
        BeginWithMind($"<isUseEnergy>True</isUseEnergy><energyRestorePerFrameSN>100000</energyRestorePerFrameSN><energySkillList><_item><actionId>{Skill}</actionId><isClearEnergy>True</isClearEnergy><rangeSN>-1</rangeSN></_item></energySkillList>");
        var unit = PlaceWith(Mind, 0);
        Place(9, Enum_Unit.Side.Team2);
        Step(9);
        Assert.Equal(900000, unit.property.GetValueSN("Energy"));
        Give(unit, "BanCharge");
        Step(5);
        Assert.Equal(900000, unit.property.GetValueSN("Energy"));
        unit.buffSystem.Dispel();
        Step(3);
        Assert.Equal((Skill, true), (unit.currentAction!.ca.id, unit.currentAction.isSkill));
        Assert.InRange(unit.property.GetValueSN("Energy"), 0, 200000);
    }

    [Fact]
    public void The_entrance_comes_first_and_phases_bring_their_own()
    {
        BeginWithMind($"<isInvisibleBeforeShowUp>True</isInvisibleBeforeShowUp><showupSkillList><_item><actionId>{Skill}</actionId></_item></showupSkillList>"
            + $"<shapeShiftList><_item><hpPercentSN>5000</hpPercentSN><controllerID>10300901</controllerID></_item></shapeShiftList>");
        var unit = PlaceWith(Mind, 0);
        Place(1, Enum_Unit.Side.Team2);
        Step(1);
        Assert.Equal((Skill, true), (unit.currentAction!.ca.id, unit.IsVisible()));
        Step(45);
        Assert.NotEqual(Skill, unit.currentAction.ca.id);
        unit.controller!.ShapShiftStart();
        unit.ChangeAction(Enum_Unit.BaseAction.Stun, true);
        Step(1);
        Assert.Equal(AIController.ShapeShiftState.processing, unit.controller.shapeShiftState);
        Assert.Equal(0, unit.controller.shapeShiftHpPercentSN);
        Step(90);
        Assert.Equal(AIController.ShapeShiftState.end, unit.controller.shapeShiftState);
        Assert.NotNull(unit.controller.Target);
        unit.controller.SetOrder(Order.MoveTo, -10000, 0);
        Step(45);
        Assert.Equal(Order.Null, unit.controller.currentOrder);
    }

    [Theory]
    [InlineData(Skill)]
    [InlineData(Attack)]
    public void A_unit_that_is_summoned_into_a_fight_leaves_out_no_part_of_its_entrance(int first)
    {
        var exchange = Buff("替换动作", "bForever=True", Rows("changeActionList", $"sourceActionID={Skill} targetActionID={Attack}"));
        BeginWithMind($"<showupSkillList><_item><actionId>{Skill}</actionId></_item><_item><actionId>{Stunned}</actionId></_item></showupSkillList>");
        var unit = PlaceWith(Mind, 5);
        unit.controller!.ShowUp();
        if (first != Skill)
            unit.AddBuff(exchange);
        Step(1);
        Assert.Equal(first, unit.currentAction!.ca.id);
        Step(45);
        Assert.Equal(Stunned, unit.currentAction.ca.id);
    }

    [Fact]
    public void A_phase_that_ends_takes_its_command_along()
    {
        var phase = $"<_item><controllerID>{Mind}</controllerID></_item>";
        BeginWithMind($"<shapeShiftList>{phase}{phase}</shapeShiftList>");
        var unit = PlaceWith(Mind, 0);
        unit.controller!.ShapeShift();
        unit.controller.SetAction(Skill, null, 0, 0, 0);
        unit.controller.ShapShiftStart();
        Assert.False(unit.ChangeAction(unit.controller.setAction!, false));
        Step(1);
        Assert.Equal((Stand, null), (unit.currentAction!.ca.id, unit.controller.setAction));
    }

    [Fact]
    public void Attacks_keep_their_pause_in_later_phases()
    {
        BeginWithMind($"<actionList><_item><actionID>{Attack}</actionID></_item></actionList><shapeShiftList><_item><controllerID>{Mind}</controllerID></_item></shapeShiftList>");
        var unit = PlaceWith(Mind, 0);
        foreach (var fighter in new[] { unit, Place(1, Enum_Unit.Side.Team2) })
            foreach (var points in new[] { "HpMax", "CurrentHp" })
                fighter.property.SetAttributeBase(100_000_000_000, points, "Number");
        var attacks = 0;
        Partner.Manager<EventManager>().AddListener<int>(Enum_Event.GuidanceCondition_SwitchActionById, id => attacks += id == Attack ? 1 : 0);
        var first = Count();
        unit.controller!.ShapeShift();
        Assert.InRange(first, 2, 30);
        Assert.InRange(Count(), first - 1, first + 1);

        int Count()
        {
            attacks = 0;
            Step(1200);
            return attacks;
        }
    }

    [Fact]
    public void A_frame_in_which_nothing_changes_takes_no_memory()
    {
        BeginFight();
        var units = Enumerable.Range(0, 10).Select(index => Place(index * 30 - 150, index % 2 == 0 ? Enum_Unit.Side.Team1 : Enum_Unit.Side.Team2)).ToArray();
        foreach (var unit in units)
            unit.controller!.SetOrder(Order.MoveTo, unit.x_SN + 100_000_000, 0);
        Step(40);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Step(15);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
