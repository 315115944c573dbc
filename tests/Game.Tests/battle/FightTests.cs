namespace Game.Tests.battle;

public sealed class FightTests : UnitTest
{
    [Fact]
    public void Two_fighters_walk_up_to_each_other_and_the_weaker_one_falls()
    {
        BeginFight();
        var (strong, weak) = (Place(-5), Place(5, Enum_Unit.Side.Team2));
        strong.property.SetAttributeBase(2000000, "Atk", "Number");
        Step(2);
        Assert.Equal(Walk, strong.currentAction!.ca.id);
        for (var frame = 0; frame < 2000 && weak.isAlive; frame++)
            Step(1);
        Assert.False(weak.isAlive);
        Assert.True(strong.isAlive && strong.property.GetHpPercentSN() < 10000);
        Assert.InRange(strong.x_SN, -50000, 0);
        Step(20);
        Assert.True(weak.isRecycled);
        Assert.Equal(BattleControlManager.State.Victory, Battle.currentState);
    }
}
