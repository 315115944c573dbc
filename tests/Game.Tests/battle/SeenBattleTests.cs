namespace Game.Tests.battle;

public sealed class SeenBattleTests : StartedGameTest
{
    [Fact]
    public void Everybody_in_a_battle_is_seen_doing_what_he_does()
    {
        BeginFight();
        var (everybody, seen) = (new HashSet<Unit>(), new HashSet<string>());
        for (var tenths = 0; tenths < 300; tenths++)
        {
            GameLoop.RunFor(0.1f);
            if (Partner.ManagerOrNone<UnitManager>() is not { } units)
                continue;
            // The dead leave their side's list before they have fallen.
            everybody.UnionWith(Enumerable.Range(1, 2).SelectMany(units.GetUnitList));
            foreach (var unit in everybody)
            {
                if (unit.view is not UnitViewSkel view || unit.currentAction is not { currentFrame: > 1, currentState.ca.aniName: var doing })
                    continue;
                Assert.Equal(doing, view.GetMeshRenderer()!.Skeleton!.Animation!.Name);
                Assert.Equal(SafeMath.SafeNumberToFloat(unit.x_SN) + unit.GetRoleShakeOffSet(), view.GetTransform().Position.x, 0.1f);
                seen.Add(doing);
            }
        }
        Assert.Superset(new HashSet<string> { "stand", "move", "attack", "hit", "dead" }, seen);
        AssertNothingFailed();
    }

    [Fact]
    public void Who_falls_lies_there_only_until_the_fight_is_over()
    {
        BeginFight();
        WaitForFight();
        var units = Partner.Manager<UnitManager>();
        var fallen = units.GetUnitList(1)[^1];
        float Shown() => ((UnitViewSkel)fallen.view!).GetMeshRenderer()!.Color.a;
        fallen.Dead();
        GameLoop.RunFor(3);
        Assert.Equal(1, Shown());
        while (Partner.Manager<LevelManager>().currentEnemyWave == 1)
        {
            foreach (var foe in units.GetUnitList(2).ToArray())
                foe.Dead();
            GameLoop.RunFor(0.1f);
        }
        WaitForFight();
        GameLoop.RunFor(1);
        Assert.Equal(0, Shown());
        fallen.Revive();
        GameLoop.RunFor(1);
        Assert.Equal(1, Shown());
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void After_the_last_fight_the_fallen_crew_gets_up(bool isWon)
    {
        BeginFight();
        WaitForFight();
        var crew = Partner.Manager<UnitManager>().GetUnitList(1).ToArray();
        var fallen = isWon ? crew[1..] : crew;
        foreach (var unit in fallen)
            unit.Dead();
        GameLoop.RunFor(2.5f);
        if (isWon)
            Partner.Manager<BattleControlManager>().ChangeState(BattleControlManager.State.Victory);
        GameLoop.RunFor(2);
        Assert.All(fallen, static unit =>
        {
            var figure = ((UnitViewSkel)unit.view!).GetMeshRenderer()!;
            var shadow = figure.Owner.Parent!.Find("影子")!;
            Assert.Equal((false, 1, "stand", true), (unit.isAlive, figure.Color.a, figure.Skeleton!.Animation!.Name, shadow.Active));
        });
        AssertNothingFailed();
    }

    [Fact]
    public void In_slow_motion_an_action_also_begins_at_its_start()
    {
        BeginFight();
        GameLoop.RunFor(5);
        Partner.Manager<BattleControlManager>().SetBulletTimeActive(true);
        var starts = new List<float>();
        for (var frame = 0; frame < 600; frame++)
        {
            GameLoop.RunFor(1 / 60f);
            foreach (var unit in Enumerable.Range(1, 2).SelectMany(Partner.Manager<UnitManager>().GetUnitList))
                if (unit is { currentAction.currentFrame: 0, view: UnitViewSkel view })
                    starts.Add(view.GetMeshRenderer()!.Skeleton!.Time);
        }
        Assert.NotEmpty(starts);
        Assert.All(starts, static time => Assert.Equal(0, time));
    }

    [Fact]
    public void The_trail_of_a_shot_that_hits_at_once_goes_out()
    {
        BeginFight();
        WaitForFight();
        var owner = Partner.Manager<UnitManager>().GetUnitList(1)[0];
        // Its trail glows until it is stopped.
        var shot = (BulletBase)Partner.Factory<BulletFactory>().Produce(11200101)!;
        shot.SetOwner(owner);
        shot.SetPositionSN(owner.x_SN, owner.y_SN, owner.z_SN);
        shot.SetTarget(null, owner.x_SN, owner.y_SN, owner.z_SN, 0);
        var trail = Partner.Factory<EffectFactory>().Products.OfType<TrailEffect>().First();
        GameLoop.RunFor(2);
        Assert.Equal((true, true), (shot.isRecycled, trail.isRecycled));
    }

    [Fact]
    public void A_figure_is_hidden_until_the_last_effect_that_replaces_it_ends()
    {
        BeginFight();
        GameLoop.RunFor(5);
        var unit = Partner.Manager<UnitManager>().GetUnitList(1)[0];
        var effects = new[] { "冰冻", "隐身" }.Select(name => (EffectBase)Partner.Factory<EffectFactory>().Produce(name)!).ToArray();
        foreach (var effect in effects)
        {
            effect.SetOwner(unit);
            effect.Excute();
        }
        var before = Figure();
        unit.ChangeView(Partner.Manager<UnitManager>().GetUnitList(2)[0].ca.viewId.id);
        GameLoop.RunFor(0.1f);
        Assert.Equal((false, true), (before.IsHidden, Figure().IsHidden));
        Assert.Equal([true, false], effects.Select(effect =>
        {
            effect.Recycle();
            return Figure().IsHidden;
        }));

        SkeletonRenderer Figure() => ((UnitViewSkel)unit.view!).GetMeshRenderer()!;
    }

    private static void WaitForFight()
    {
        for (var tenths = 0; Partner.ManagerOrNone<BattleControlManager>() is not { currentState: BattleControlManager.State.Fight } && tenths < 300; tenths++)
            GameLoop.RunFor(0.1f);
    }
}
