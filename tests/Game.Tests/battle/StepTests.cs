using BattleState = BattleControlManager.State;

namespace Game.Tests.battle;

/// <summary>A step updates the whole battle, or nothing at all.</summary>
public sealed class StepTests : CardTest
{
    [Fact]
    public void Nothing_moves_while_the_battle_waits_until_somebody_acts()
    {
        BeginCards();
        var (unit, foe) = (Owner, Place(40, Enum_Unit.Side.Team2));
        var buff = Give(unit, "");
        Step(1);
        Levels.currentLevel!.isStartGuildanceFinish = false;
        Battle.currentState = BattleState.StartGuildance;
        var before = Now();
        Step(200);
        Assert.Equal(before, Now());
        Battle.Steps.ActInWait();
        Step(3);
        Assert.Equal((before.Frame + 3, before.Buff - 3), (Now().Frame, Now().Buff));

        (int Frame, int Buff, long Dice, long X, int Action) Now() => (Battle.GetBattleFrame(), buff.CurrentFrame, SRandom.GetRandSeed(), foe.x_SN, foe.currentAction!.currentFrame);
    }

    [Fact]
    public void What_comes_in_the_middle_of_a_step_waits_for_its_end()
    {
        BeginCards();
        var seen = new List<bool>();
        Battle.Moving += () => Battle.Steps.Between(() => seen.Add(Battle.Steps.IsUnderWay));
        Step(2);
        Assert.Equal([false, false], seen);
        Battle.Steps.Between(() => seen.Add(true));
        Assert.Equal(3, seen.Count);
    }

    [Fact]
    public void The_march_goes_on_when_the_last_one_awaited_dies()
    {
        BeginCards();
        Battle.currentState = BattleState.Move;
        Team.roleList[1].controller!.SetOrder(ControllerBase.Order.MoveTo, 90_000_000, 0);
        Step(3);
        Assert.Equal(BattleState.Move, Battle.currentState);
        Team.roleList[1].Dead();
        Step(2);
        Assert.NotEqual(BattleState.Move, Battle.currentState);
    }

    [Theory]
    [InlineData("Stun")]
    [InlineData("Freeze")]
    public void Nothing_holds_up_the_march_but_in_a_fight_it_holds(string effectType)
    {
        BeginCards();
        var (held, start) = (Team.roleList[1], Team.roleList[1].x_SN);
        Give(held, effectType);
        held.controller!.SetOrder(ControllerBase.Order.MoveTo, start + 5000, 0);
        Step(40);
        Assert.Equal(start, held.x_SN);
        Battle.currentState = BattleState.Move;
        Step(50);
        Assert.NotEqual(BattleState.Move, Battle.currentState);
        Assert.True(held.buffSystem.Holds(effectType));
    }

    [Fact]
    public void A_battle_ends_once()
    {
        BeginCards();
        var results = 0;
        Replays.RegBattleFinishCallback((_, _) => results++);
        Levels.GameOver(true, true);
        Battle.Pause(true);
        Levels.GameOver(false, true);
        Assert.Equal((1, true, false), (results, Replays.replay.isWin, OEF.Instance.isSysPause));
    }

    [Fact]
    public void Nothing_happens_to_a_battle_that_has_ended()
    {
        BeginCards();
        var late = 0;
        Battle.Moving += () =>
        {
            Battle.Steps.Between(() => late++);
            Levels.GameOver(false, true);
        };
        Step(2);
        Battle.Steps.Between(() => late++);
        Step(2);
        Assert.Equal((true, 0), (Levels.IsGameOver, late));
    }

    [Fact]
    public void Who_fights_for_another_side_is_none_of_the_old_ones_dead()
    {
        BeginCards();
        var unit = Place(5);
        unit.Dead();
        Step(1);
        Assert.Same(unit, Units.GetDeadUnit(1, Fighter));
        unit.Side = Enum_Unit.Side.Team2;
        Units.RegUnit(unit);
        Assert.Null(Units.GetDeadUnit(1, Fighter));
    }

    [Fact]
    public void A_fallen_unit_is_found_behind_one_that_has_disappeared()
    {
        BeginCards();
        var foes = new[] { Place(5, Enum_Unit.Side.Team2), Place(6, Enum_Unit.Side.Team2), Place(7, Enum_Unit.Side.Team2) };
        foes[0].Dead();
        Step(15);
        foes[1].Dead();
        Step(1);
        Assert.True(foes[0].isRecycled);
        Assert.Same(foes[1], Units.GetDeadUnit(2, Fighter));
        Assert.Same(foes[1], Units.GetDeadUnitbyTag(2, null));
    }

    [Fact]
    public void A_found_card_comes_at_once_and_is_noted()
    {
        BeginCards();
        var found = Make(Tool);
        Cards.cardFoundList.AddLast(found, found.RecycleHook);
        var count = Cards.GetHandCardNum();
        Battle.ChooseFoundCard(0);
        Assert.Equal(count + 1, Cards.GetHandCardNum());
        Assert.Equal([new(Battle.GetBattleFrame(), Replay.NoteKind.FoundCard, 0, 0)], Replays.replay.notes);
    }

    [Fact]
    public void Cards_offered_as_a_battle_ends_arent_offered_in_the_next()
    {
        BeginCards();
        Battle.isOpenCardFoundPanel = Battle.isOpenCardChoosePanel = true;
        CBus.Instance.Clear();
        BeginCards();
        Assert.False(Battle.isOpenCardFoundPanel || Battle.isOpenCardChoosePanel);
    }

    [Fact]
    public void What_is_only_seen_gets_none_of_the_battles_dice()
    {
        using (new ShownScope(true))
            Assert.Throws<InvalidOperationException>(() => SafeMath.RandomSN());
        SafeMath.RandomSN();
    }
}
