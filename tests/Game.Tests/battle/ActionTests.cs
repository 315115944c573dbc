namespace Game.Tests.battle;

public sealed class ActionTests : UnitTest
{
    [Fact]
    public void A_more_important_action_replaces_another_one()
    {
        BeginFight();
        var unit = Place(0);
        Assert.True(unit.ChangeAction(unit.GetAction(Skill), false));
        Assert.False(unit.ChangeAction(unit.GetAction(Attack), false));
        Assert.False(unit.ChangeAction(unit.GetAction(Skill), false));
        Assert.True(unit.ChangeAction(unit.GetAction(Attack), true));
        Assert.Equal((Attack, Skill), (unit.currentAction!.ca.id, unit.lastActionId));
        Give(unit, "BanSkill");
        Assert.False(unit.ChangeAction(unit.GetAction(Skill), true));
    }

    [Fact]
    public void Who_walks_goes_on_to_the_new_place()
    {
        BeginFight();
        var unit = Place(0);
        unit.ChangeAction(Enum_Unit.BaseAction.Move, false);
        var walk = unit.currentAction!;
        var other = unit.GetAction(Walk);
        other.SetTarget(null, -70000, 0, 0);
        Assert.False(unit.ChangeAction(other, false));
        Assert.Same(walk, unit.currentAction);
        Assert.Equal((-70000, true), (walk.TargetX_SN, other.isRecycled));
    }

    [Fact]
    public void What_replaces_an_action_aims_where_that_did_and_not_where_it_last_did_itself()
    {
        BeginFight();
        var unit = Place(0);
        var earlier = unit.GetAction(Skill);
        earlier.SetTarget(null, -70000, 0, 0);
        earlier.Stop();
        var (attack, skill) = (unit.GetAction(Attack), unit.GetAction(Skill));
        attack.SetTarget(null, 70000, 0, 0);
        skill.TakeOver(attack);
        Assert.Equal((70000, Enum_Unit.Direction.right), (skill.TargetX_SN, skill.GetDirection(unit.x_SN, Enum_Unit.Direction.left)));
    }

    [Fact]
    public void The_last_frames_let_an_equal_action_follow()
    {
        BeginFight(moreActions: Action(10100910, "NormalSkill", "<backShakeFrame>5</backShakeFrame>"), moreStates: State(10100910, "NormalSkill", 20));
        var unit = Place(0);
        unit.ChangeAction(unit.GetAction(10100910), false);
        for (var frame = 0; frame < 15; frame++)
            unit.UpdateAction();
        Assert.True(unit.CanBeginAction(30));
        Assert.False(unit.CanBeginAction(20));
        Assert.True(unit.ChangeAction(unit.GetAction(Skill), false));
    }

    [Theory]
    [InlineData("0", 12)]
    [InlineData("30000", 45)]
    public void A_state_is_played_as_often_as_its_row_says(string times, int frames)
    {
        // The row's state lasts 10 frames and one more; what follows it lasts as long.
        BeginFight(
            moreActions: $"<item id='10100910' idCN='again'><mod>基础动作</mod><actionLevel>NormalSkill</actionLevel><stateIdList>" +
                $"<_item><stateId>10200910</stateId><bPlayTimes>True</bPlayTimes><timesRate_SN>{times}</timesRate_SN></_item><_item><stateId>10200910</stateId></_item></stateIdList></item>",
            moreStates: State(10100910, "NormalSkill", 10));
        var unit = Place(0);
        unit.ChangeAction(unit.GetAction(10100910), false);
        var count = 1;
        while (!unit.currentAction!.Update())
            count++;
        Assert.Equal(frames - 1, count);
    }

    [Fact]
    public void A_transition_only_follows_its_actions()
    {
        BeginFight(
            moreActions: "<item id='10100910' idCN='after'><mod>基础动作</mod><actionLevel>NormalSkill</actionLevel><stateIdList>" +
                "<_item><stateId>10200910</stateId></_item><_item><stateId>10200911</stateId></_item></stateIdList></item>",
            moreStates: $"<item id='10200910' idCN='turn'><mod>过渡状态</mod><totalFrame>5</totalFrame><previousActionList><_item><actionID>{Attack}</actionID></_item></previousActionList></item>"
                + State(10100911, "Stand", 5));
        var unit = Place(0);
        unit.ChangeAction(unit.GetAction(10100910), true);
        Assert.Equal(10200911, unit.currentAction!.currentState!.ca.id);
        unit.ChangeAction(unit.GetAction(Attack), true);
        unit.ChangeAction(unit.GetAction(10100910), true);
        Assert.Equal((10200910, 30), (unit.currentAction.currentState!.ca.id, unit.currentAction.GetCurrentActionLevel()));
    }

    [Fact]
    public void Who_has_nothing_to_play_stands()
    {
        BeginFight(moreActions: "<item id='10100910' idCN='nothing'><mod>基础动作</mod><actionLevel>NormalSkill</actionLevel></item>");
        var unit = Place(0);
        unit.ChangeAction(unit.GetAction(10100910), true);
        Assert.Equal((unit.ca.actionStandID.id, 10100910), (unit.currentAction!.ca.id, unit.lastActionId));
    }

    [Theory]
    [InlineData(5, 30000, 50000)]
    [InlineData(15, 20000, 5000)]
    [InlineData(25, 30000, 50000)]
    public void The_animation_carries_the_unit_and_its_last_place_stays(int frame, long along, long up)
    {
        BeginFight(moreActions: Action(10100910, "NormalSkill"), moreStates: State(10100910, "NormalSkill", 90,
            "<keyFrameList><_item><keyFrame>10</keyFrame><x_SN>10000</x_SN><y_SN>0</y_SN></_item><_item><keyFrame>20</keyFrame><x_SN>30000</x_SN><y_SN>10000</y_SN></_item>"
            + "<_item><keyFrame>21</keyFrame><x_SN>30000</x_SN><y_SN>50000</y_SN></_item></keyFrameList>"));
        var foe = Place(10, Enum_Unit.Side.Team2);
        foe.ChangeAction(foe.GetAction(10100910), true);
        Assert.Equal(0, foe.xOffset_SN);
        foe.currentAction!.currentFrame = frame;
        Assert.Equal((-along, up), (foe.xOffset_SN, foe.yOffset_SN));
        Assert.Equal((100000 - along, up), (foe.GetUnitOffsetPosition().x_SN, foe.GetHitPoint().y_SN));
        foe.ChangeAction(Enum_Unit.BaseAction.Stand, true);
        Assert.Equal((100000 - along, up), (foe.x_SN, foe.y_SN));
    }

    [Fact]
    public void A_cards_numbers_count_while_its_action_runs()
    {
        BeginFight();
        var unit = Place(0);
        var other = unit.GetAction(Skill);
        var numbers = unit.property;
        numbers.AddAttributeBase(5000, "Atk", "Percent");
        foreach (var name in new[] { "Atk", "Cri", "MakeHealMultiplier" })
        {
            var value = Partner.Factory<SnapshotFactory>().NewValue(name);
            value.SetValue(20000, "Number");
            other.cardPropertyDic.Add(name, value);
        }
        var refused = unit.GetAction(Skill);
        refused.CopyCardProperty(other);
        unit.ChangeAction(other, false);
        Assert.Equal((1530000, 20000, 20000), (numbers.GetValueSN("Atk"), numbers.GetValueSN("Cri"), numbers.GetValueSN("MakeHealMultiplier")));
        // An action that never started has nothing to undo.
        Assert.False(unit.ChangeAction(refused, false));
        Assert.Equal(1530000, numbers.GetValueSN("Atk"));
        unit.ChangeAction(Enum_Unit.BaseAction.Stand, true);
        Assert.Equal((1500000, 0, 10000), (numbers.GetValueSN("Atk"), numbers.GetValueSN("Cri"), numbers.GetValueSN("MakeHealMultiplier")));
    }

    [Fact]
    public void What_an_action_gave_its_unit_doesnt_strengthen_the_next_one()
    {
        var strength = Buff("持续效果", "bForever=True isBindAction=True", Rows("attributeChangeList", "attributeType=Atk value_SN=500000"));
        BeginFight();
        var unit = Place(0);
        unit.ChangeAction(unit.GetAction(Attack), false);
        unit.AddBuff(strength);
        unit.property.handleSnapshot();
        Assert.Equal(1500000, unit.property.snapshot.GetValueSN("Atk", false));
        unit.ChangeAction(unit.GetAction(Skill), false);
        Assert.Equal(1000000, unit.currentAction!.snapshot!.GetValueSN("Atk", false));
    }

    [Fact]
    public void Attacks_keep_their_pause_and_long_ones_play_faster()
    {
        BeginFight(moreActions: Action(10100910, "NormalAttack", "<targetType>Enemy</targetType>"), moreStates: State(10100910, "NormalAttack", 240, BlowAt(240)));
        var unit = Place(0);
        var foe = Place(1, Enum_Unit.Side.Team2);
        unit.ChangeAction(unit.GetAction(Attack), true);
        Assert.Equal(10000, unit.currentAction!.speedUpFrameRateSN);
        unit.ChangeAction(unit.GetAction(10100910), true);
        Assert.Equal(20000, unit.currentAction.speedUpFrameRateSN);
        var frames = 1;
        while (!unit.currentAction.Update())
            frames++;
        Assert.Equal(120, frames);
        // The last frame, which was skipped, has its blow all the same.
        Assert.True(foe.property.GetLoseHP() > 0);
    }

    [Fact]
    public void An_action_that_begins_at_the_end_of_another_is_stopped_in_turn()
    {
        var stun = Buff("昏迷", "durationFrame=9");
        var bound = Buff("持续效果", "bForever=True isBindAction=True", Rows("dispelEffectList", $"buffId={stun}"));
        BeginFight();
        var unit = Place(0);
        unit.ChangeAction(unit.GetAction(Skill), true);
        unit.AddBuff(bound);
        unit.ChangeAction(Enum_Unit.BaseAction.Dead, true);
        Assert.Equal([unit.currentAction!], Partner.Factory<UnitActionFactory>().Products.Where(action => !action.isRecycled));
    }
}
