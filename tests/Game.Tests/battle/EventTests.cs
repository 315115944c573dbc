namespace Game.Tests.battle;

public sealed class EventTests : UnitTest
{
    private const int Given = 10500960;
    private const int Thrown = 10500961;

    [Theory]
    [InlineData("CurrentTarget", "", "0", 0)]
    [InlineData("OneEach", "", "012", 0)]
    [InlineData("OneByOne", "", "1", 0)]
    [InlineData("Random", "2", "2", 0)]
    [InlineData("Random", "12", "1|2", 1)]
    [InlineData("Random", "", "0|1|2", 1)]
    public void An_event_reaches_whom_it_names(string targets, string marked, string hit, int draws)
    {
        BeginFight(moreEvents: $"<item id='{Given}' idCN='given'><mod>添加Buff</mod><buffId>{Hit}</buffId><targetType>{targets}</targetType></item>");
        var (owner, foes) = (Place(0), Enumerable.Range(1, 3).Select(x => Place(x, Enum_Unit.Side.Team2)).ToList());
        foreach (var index in marked)
            Give(foes[index - '0'], "MarkTarget");
        var numbers = owner.property.snapshot;
        numbers.SetTarget(0, 0, 0, foes[0], foes, 2);
        numbers.createBulletIndex = 4;
        SafeMath.SetRandomSeed(3);
        Happen(Given, owner, numbers);
        Assert.Contains(string.Concat(Enumerable.Range(0, 3).Where(index => foes[index].property.GetValueSN("CurrentHp") < 5000000)), hit.Split('|'));
        var next = SafeMath.RandomSN();
        SafeMath.SetRandomSeed(3);
        for (var draw = 0; draw < draws; draw++)
            SafeMath.RandomSN();
        Assert.Equal(SafeMath.RandomSN(), next);
    }

    [Fact]
    public void A_bullet_for_a_place_needs_nobody()
    {
        BeginFight(moreEvents: $"<item id='{Thrown}' idCN='thrown'><mod>子弹事件</mod><targetType>FixedPosition</targetType><offSetX_SN>20000</offSetX_SN><offSetZ_SN>-30000</offSetZ_SN></item>");
        var (owner, foe) = (Place(0), Place(5, Enum_Unit.Side.Team2));
        owner.property.snapshot.SetTarget(0, 0, 0, foe, [foe], 2);
        var thrower = new Thrower(Partner.Factory<FrameEventFactory>().GetCA<FrameEventCreateBulletCA>(Thrown)!) { owner = owner };
        thrower.Excute(owner.property.snapshot, 10000, 5000, 0);
        Assert.Equal([(null, Levels.GetFightAreaCenterX_SN() + 20000, 0, -30000)], thrower.Sent);
    }

    private static void Happen(int id, Unit owner, Snapshot numbers)
    {
        var happening = (FrameEventBase)Partner.Factory<FrameEventFactory>().Produce(id)!;
        happening.owner = owner;
        happening.Excute(numbers, 10000, 5000, 0);
    }

    /// <summary>Notes where bullets would go.</summary>
    private sealed class Thrower(FrameEventCreateBulletCA ca) : FrameEventCreateBullet(ca)
    {
        public readonly List<(Unit?, long, long, long)> Sent = [];

        public override void CreateBullet(Unit? target, long targetXSN, long targetYSN, long targetZSN, int targetMask) => Sent.Add((target, targetXSN, targetYSN, targetZSN));
    }
}
