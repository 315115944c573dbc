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
}
