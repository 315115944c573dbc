namespace Game.Tests.battle;

public sealed class UnitStateTests : UnitTest
{
    private const int Frog = 10000910;
    private const int Helper = 10000911;
    private const int FrogStand = 10100911;

    private void BeginWithOthers() => BeginFight(
        $"<item id='{Frog}' idCN='frog'><mod>基础单位</mod><controllerId>10300900</controllerId><actionStandID>{FrogStand}</actionStandID><actionMoveID>{Walk}</actionMoveID></item>" +
        $"<item id='{Helper}' idCN='helper'><mod>召唤物</mod><controllerId>10300900</controllerId><actionStandID>{Stand}</actionStandID><actionDeadID>{Die}</actionDeadID>" +
        $"<ownerDeadAddBuffID>{Lasting}</ownerDeadAddBuffID><deadAddBuffToOwner>{Lasting}</deadAddBuffToOwner><fightEndBuffId>{Lasting}</fightEndBuffId></item>",
        Action(FrogStand, "Stand"), State(FrogStand, "Stand", 10));

    [Theory]
    [InlineData(3)]
    [InlineData(-4)]
    public void A_thrown_unit_comes_to_rest_where_it_was_thrown_to(int x)
    {
        BeginWithOthers();
        (Rules.gravitySN, Rules.frictionSN) = (100, 100);
        var unit = Place(0);
        unit.KnockUpToFixPos(2000, x * 10000);
        Step(1);
        Assert.Equal((Stunned, Enum_Unit.KnockUpState.inSky), (unit.currentAction!.ca.id, unit.isKnockUp));
        var top = 0L;
        for (var frame = 0; frame < 500 && unit.isKnockUp != Enum_Unit.KnockUpState.stop; frame++)
        {
            Step(1);
            top = Math.Max(top, unit.y_SN);
        }
        Assert.Equal((0, 0), (unit.y_SN, unit.rotation));
        Assert.InRange(top, 15000, 20000);
        Assert.InRange(unit.x_SN, x * 10000 - 2500, x * 10000 + 2500);
    }

    [Fact]
    public void A_flying_unit_that_is_thrown_stays_where_it_is_highest()
    {
        BeginWithOthers();
        (Rules.gravitySN, Rules.frictionSN) = (100, 100);
        var unit = Place(0);
        unit.ca.isFly = true;
        unit.KnockUp(1000, 500, Enum_Unit.Direction.right);
        Step(10);
        var top = unit.y_SN;
        Step(10);
        Assert.Equal((true, top, Enum_Unit.KnockUpState.stop), (top > 0, unit.y_SN, unit.isKnockUp));
    }

    [Fact]
    public void Who_dies_in_the_air_finishes_dying()
    {
        BeginWithOthers();
        Place(9);
        (Rules.gravitySN, Rules.frictionSN) = (100, 100);
        var unit = Place(0, Enum_Unit.Side.Team2);
        unit.KnockUp(400, 500, Enum_Unit.Direction.right);
        Step(2);
        unit.Dead();
        for (var frame = 0; frame < 9; frame++)
        {
            Step(1);
            Assert.Equal(Die, unit.currentAction!.ca.id);
        }
        Step(3);
        Assert.True(unit.isRecycled);
        // Only the next one could be revived.
        var next = Place(9, Enum_Unit.Side.Team2);
        Units.UnregUnit(next);
        Assert.Same(next, Units.GetDeadUnit(2, Fighter));
    }

    [Fact]
    public void The_frozen_stand_still_and_the_stunned_only_think_of_nothing()
    {
        BeginWithOthers();
        var (frozen, stunned) = (Place(0), Place(0));
        Place(9, Enum_Unit.Side.Team2);
        var (freeze, stun) = (Give(frozen, "Freeze"), Give(stunned, "Stun"));
        Step(60);
        Assert.Equal((0, 0), (frozen.x_SN, stunned.x_SN));
        Assert.Equal(Stunned, stunned.currentAction!.ca.id);
        Assert.Equal(40, freeze.CurrentFrame);
        stun.Dispel(9, true);
        Step(1);
        Assert.Equal(Walk, stunned.currentAction!.ca.id);
        Step(50);
        Assert.True(frozen.x_SN > 0 && stunned.x_SN > 0);
    }

    [Fact]
    public void A_form_ends_and_the_one_before_comes_back()
    {
        BeginWithOthers();
        var unit = Place(0);
        var forms = new[] { MakeForm(Lasting), MakeForm(Lasting + 1) };
        foreach (var form in forms)
        {
            unit.AddBuff(form);
            unit.Polymorph(form);
        }
        Assert.Equal((FrogStand, Frog, true), (unit.currentAction!.ca.id, unit.polymorphUnitCA!.id, unit.isPolymorph));
        unit.controller!.SetOrder(ControllerBase.Order.MoveTo, 10000, 0);
        Step(30);
        Assert.Equal(10000, unit.x_SN);
        End(forms[0]);
        Assert.True(unit.isPolymorph);
        End(forms[1]);
        Assert.Equal((Stand, false), (unit.currentAction.ca.id, unit.isPolymorph));
        Assert.Null(unit.polymorphController);

        BuffPolymorph MakeForm(int id)
        {
            var ca = new BuffPolymorphCA { id = id, level = 1, levelMax = 1, durationFrame = 100, factory = Partner.Factory<BuffFactory>() };
            ca.list.Add(new() { targetCreatureId = new() { id = Frog }, targetControllerId = new() { id = -1 } });
            var form = new BuffPolymorph(ca) { effectType = "Polymorph" };
            form.SetSnapshot(unit.property.snapshot);
            return form;
        }

        void End(BuffPolymorph form)
        {
            unit.DispelPolymorph(form);
            form.Dispel(1, true);
        }
    }

    [Fact]
    public void A_helper_and_who_called_it_answer_each_others_death()
    {
        BeginWithOthers();
        var caller = Place(0);
        Place(0);
        var helpers = Enumerable.Range(0, 2).Select(_ => (Summon)Place(1, id: Helper)).ToArray();
        foreach (var helper in helpers)
        {
            helper.SetOwner(caller);
            caller.summonList.Add(helper);
        }
        helpers[0].Dead();
        Step(1);
        Assert.Equal((2, 1), (caller.buffSystem.GetBuffLevel(Lasting), caller.summonList.Count));
        caller.Dead();
        Step(1);
        var buff = helpers[1].buffSystem.GetSpecifiedBuff(Lasting)!;
        Assert.Equal(caller.sid, buff.fromUnitSID);
        Assert.Null(helpers[1].Owner);
        helpers[1].buffSystem.Clear();
        helpers[1].FightEnd();
        Assert.Equal(-1, helpers[1].buffSystem.GetSpecifiedBuff(Lasting)!.fromUnitSID);
    }

    [Theory]
    [InlineData("Or", "1,9", true)]
    [InlineData("Or", "8,9", false)]
    [InlineData("And", "1,2", true)]
    [InlineData("And", "1,2,3", false)]
    [InlineData("Wrong", "8", true)]
    [InlineData("Wrong", "8,1", false)]
    [InlineData("Or", "", true)]
    [InlineData("Sometimes", "1", false)]
    public void Tags_are_compared(string how, string wanted, bool fits)
    {
        BeginWithOthers();
        var unit = Place(0);
        unit.ca.tagList = Tags("1,2");
        Assert.Equal(fits, unit.TagFilter(Tags(wanted), how));
        unit.ca.tagList = [];
        Assert.Equal(how == "Wrong" || wanted == "", unit.TagFilter(Tags(wanted), how));

        static List<UnitTagFVO> Tags(string ids) => [.. ids.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(id => new UnitTagFVO { tagId = new() { id = int.Parse(id) } })];
    }

    [Fact]
    public void A_unit_that_somebody_refers_to_keeps_its_numbers_and_is_never_used_again()
    {
        BeginWithOthers();
        var unit = Place(0);
        unit.AddRef(this);
        unit.Recycle();
        Step(1);
        Assert.NotEmpty(unit.property.propertyDic);
        unit.RemoveRef(this);
        Step(1);
        Assert.Empty(unit.property.propertyDic);
        Assert.NotSame(unit, Place(0));
    }
}
