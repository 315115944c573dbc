namespace Game.Tests.battle;

public sealed class FlinchTests : UnitTest
{
    private const int Flinch = 10400960;
    private const int Strike = 10500960;
    private const int Struck = 10100960;
    private const int Weak = 10000960;

    [Fact]
    public void A_blow_makes_whom_it_meets_flinch()
    {
        BeginFight(
            $"<item id='{Weak}' idCN='weak'><mod>基础单位</mod><controllerId>10300900</controllerId><hp_SN>5000000</hp_SN><hitAreaHalfWidth_SN>5000</hitAreaHalfWidth_SN><hitAreaHalfHeight_SN>10000</hitAreaHalfHeight_SN>" +
            $"<actionStandID>{Stand}</actionStandID><actionMoveID>{Walk}</actionMoveID><actionAttackedID>{Struck}</actionAttackedID></item>",
            Action(Struck, "Hit"), State(Struck, "Hit", 30),
            $"<item id='{Strike}' idCN='strike'><mod>攻击事件</mod><buffId>{Flinch}</buffId></item>",
            $"<item id='{Flinch}' idCN='flinch'><mod>受击动作</mod><actionType>StaggerFront</actionType><stateFrameMax>5</stateFrameMax></item>");
        var (owner, foe) = (Place(0, id: Weak), Place(1, Enum_Unit.Side.Team2, Weak));
        var strike = (FrameEventBase)Partner.Factory<FrameEventFactory>().Produce(Strike)!;
        strike.owner = owner;
        strike.SetParams(20000, 20000);
        strike.Excute(owner.property.snapshot, 10000, 0, 0);
        Assert.Equal((Stand, Struck), (owner.currentAction!.ca.id, foe.currentAction!.ca.id));
        Step(7);
        Assert.NotEqual(Struck, foe.currentAction!.ca.id);
        foreach (var shield in new[] { "SuperArmor" })
        {
            Give(foe, shield);
            strike.Excute(owner.property.snapshot, 10000, 0, 0);
            Assert.NotEqual(Struck, foe.currentAction!.ca.id);
        }
    }
}
