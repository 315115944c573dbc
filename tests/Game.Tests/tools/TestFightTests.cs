namespace Game.Tests.tools;

/// <summary>What developers see of fights: a unit's actions frame by frame, and the damage of each card.</summary>
public sealed class TestFightTests : StartedGameTest
{
    [Fact]
    public void An_action_can_be_looked_at_frame_by_frame()
    {
        ExternTarnConsole.Make().Execute("showUnits");
        GameLoop.RunFor(3);
        var viewer = World.FindFirst<UnitStateEditor>()!;
        viewer.ChangeUnit(10000001);
        var blow = viewer.ActionsOf(viewer.ActionOwner!.ca).First(action => action.idCN == "芮恩/攻击");
        viewer.ChangeAction(blow.id);
        viewer.SetFrame(12);
        viewer.NextFrame();
        GameLoop.RunFor(0.2);
        Assert.Equal((13, blow.id, true), (viewer.CurrentFrame, viewer.ActionOwner.currentAction!.ca.id, OEF.Instance.isSysPause));
        for (var frame = viewer.CurrentFrame; frame <= viewer.MaxFrame; frame++)
            viewer.NextFrame();
        Assert.Equal((0, blow.id), (viewer.CurrentFrame, viewer.ActionOwner.currentAction!.ca.id));
        viewer.ChangeAction(viewer.ActionOwner.ca.actionMoveID.id);
        viewer.SetFrame(12);
        Assert.Equal(12, viewer.CurrentFrame);
        viewer.Pause();
        GameLoop.RunFor(0.1);
        CBus.Instance.ChangeScene("Login");
        GameLoop.RunFor(2);
        Assert.False(OEF.Instance.isSysPause);
        AssertNothingFailed();
    }

    [Fact]
    public void Every_unit_shows_all_that_it_can_do()
    {
        ExternTarnConsole.Make().Execute("showUnits");
        GameLoop.RunFor(3);
        var viewer = World.FindFirst<UnitStateEditor>()!;
        viewer.Pause();
        var units = Partner.Factory<UnitFactory>();
        foreach (var unit in units.GetFactoryData().dataDic.Keys.Order().Select(units.GetCA<UnitCA>).OfType<UnitCA>())
        {
            if (unit.viewId.id <= 0 || !viewer.ActionsOf(unit).Any())
                continue;
            viewer.ChangeUnit(unit.id);
            foreach (var action in viewer.ActionsOf(unit).ToArray())
            {
                viewer.ChangeAction(action.id);
                viewer.SetFrame(200);
            }
        }
        GameLoop.RunFor(1);
        AssertNothingFailed();
    }

    [Fact]
    public void A_test_fight_counts_what_each_card_does()
    {
        Lua("PlayerData.Enter('') PlayerData.ServerData.won = { ['20100001'] = 'won' } Battles.Start(20100001, nil, true)");
        GameLoop.RunFor(12);
        var events = Partner.Manager<EventManager>();
        events.Broadcast(Enum_Event.Record_CostUse, 3);
        foreach (var (points, use) in new[] { (100, "a"), (50, "a"), (20, "b") })
            events.Broadcast(Enum_Event.Record_Damage, points, 10600009, use);
        var numbers = Panels.GetPanel("UI/Battle/TestLevel")!.Owner.Find("Group_Numbers")!;
        Assert.True(numbers.Active);
        Assert.EndsWith("3", numbers.Find("Txt_Energy")!.Get<Label>()!.Text);
        Assert.Contains("Mark the Dark: 170 (2 times, last 20)", numbers.Find("Txt_Cards")!.Get<Label>()!.Text);

        // The next fight is counted separately.
        CBus.Instance.ChangeScene("Main");
        GameLoop.RunFor(3);
        Assert.False(events.HasListeners(Enum_Event.Record_CostUse));
        Lua("Battles.Start(20100001, nil, true)");
        GameLoop.RunFor(12);
        AssertNothingFailed();
    }
}
