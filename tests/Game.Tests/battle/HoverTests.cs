namespace Game.Tests.battle;

public sealed class HoverTests : UnitTest
{
    private const int Mote = 11200910;
    private const int Shot = 11200911;
    private const int Still = 13400900;
    private const int Turning = 13400901;
    private const int Carrier = 10000920;

    private Unit _owner = null!;
    private Unit _foe = null!;

    private BulletControllerBase Ring => _owner.bulletControllerList![0];

    [Theory]
    [InlineData(Enum_Unit.Direction.right, 0, 10000, -8660, -5000, 8660, -5000)]
    [InlineData(Enum_Unit.Direction.left, 0, -10000, 8660, 5000, -8660, 5000)]
    public void Bullets_hover_on_a_ring_that_faces_with_its_unit(Enum_Unit.Direction direction, params int[] places)
    {
        Prepare(Still);
        _owner.direction = direction;
        var motes = Enumerable.Range(0, 3).Select(_ => Call()).ToArray();
        var found = motes.Select(mote => mote.GetPointSN()).SelectMany(place => new[] { (int)place.x_SN, (int)(place.z_SN - _owner.z_SN) }).ToArray();
        for (var index = 0; index < places.Length; index++)
            Assert.InRange(found[index], places[index] - 10, places[index] + 10);
    }

    [Theory]
    [InlineData(Still)]
    [InlineData(Turning)]
    public void As_many_fire_as_are_told_and_one_too_many_at_once(int ring)
    {
        Prepare(ring, isForever: true);
        var motes = Enumerable.Range(0, 3).Select(_ => Call()).ToArray();
        Assert.All(motes, mote => Assert.False(mote.isRecycled));
        Assert.True(Call().isRecycled);
        Assert.Equal(1, ShotsFired());
        Ring.ActiveNumberOfBullet(2);
        Assert.Equal([true, true, false], motes.Select(mote => mote.isRecycled));
        Assert.Equal(2, ShotsFired());
        // Bullets of a dead owner are removed without a shot.
        _owner.Dead();
        Step(1);
        Assert.True(motes[2].isRecycled);
        Assert.Equal(0, ShotsFired());
    }

    [Fact]
    public void A_bullet_fires_when_its_time_is_up_and_the_others_spread_again()
    {
        Prepare(Turning);
        var first = Call();
        Step(3);
        var second = Call();
        var (one, two) = (first.GetPointSN(), second.GetPointSN());
        Assert.InRange(one.x_SN + two.x_SN, -10, 10);
        Assert.NotEqual(10000, one.x_SN);
        Step(7);
        Assert.False(first.isRecycled);
        Step(1);
        Assert.Equal((true, 1), (first.isRecycled, Ring.GetCurrentBullentCount()));
        Step(20);
        Assert.True(Hp(_foe) < 5000000);
    }

    [Fact]
    public void A_bullet_that_renews_itself_ends_where_there_is_no_room()
    {
        Prepare(Still, isForever: true, shot: Mote);
        var motes = Enumerable.Range(0, 3).Select(_ => Call()).ToArray();
        Assert.True(Call().isRecycled);
        Assert.All(motes, mote => Assert.False(mote.isRecycled));
    }

    [Fact]
    public void A_ring_goes_with_its_unit()
    {
        Prepare(Still);
        var (ring, mote) = (Ring, Call());
        _owner.Recycle();
        Step(1);
        Assert.Equal((true, true), (ring.isRecycled, mote.isRecycled));
        Assert.Null(ring.owner);
    }

    private void Prepare(int ring, bool isForever = false, int shot = Shot)
    {
        WriteConfig("BulletControllerFactory",
            $"<item id='{Still}' idCN='still'><mod>固定位置</mod><originAngle>90</originAngle><maxCount>3</maxCount><isActiveExtraBullet>True</isActiveExtraBullet></item>" +
            $"<item id='{Turning}' idCN='turning'><mod>旋转</mod><maxCount>3</maxCount><isActiveExtraBullet>True</isActiveExtraBullet></item>");
        WriteConfig("BulletFactory",
            $"<item id='{Mote}' idCN='mote'><mod>悬浮</mod><frameEvent>10500910</frameEvent><durationFrame>10</durationFrame><isForever>{isForever}</isForever><isActive>True</isActive></item>" +
            $"<item id='{Shot}' idCN='shot'><mod>追踪</mod><speedX_SN>5000</speedX_SN></item>");
        BeginFight($"<item id='{Carrier}' idCN='carrier'><mod>基础单位</mod><controllerId>10300900</controllerId><hp_SN>5000000</hp_SN><atk_SN>1000000</atk_SN><actionStandID>{Stand}</actionStandID><actionDeadID>{Die}</actionDeadID>" +
            $"<bulletControllerList><_item><controllerId>{ring}</controllerId></_item></bulletControllerList></item>",
            moreEvents: $"<item id='10500910' idCN='shoot'><mod>子弹事件</mod><bulletId>{shot}</bulletId><targetType>CurrentTarget</targetType><buffId>{Hit}</buffId></item>");
        (_owner, _foe) = (Place(0, id: Carrier), Place(8, Enum_Unit.Side.Team2));
        foreach (var unit in new[] { _owner, _foe })
            Give(unit, "Freeze").CurrentFrame = 9999;
        _owner.currentAction!.snapshot!.SetTarget(_foe.x_SN, 0, 0, _foe, [_foe], _owner.hitMask);
    }

    private BulletSuspend Call()
    {
        var mote = (BulletSuspend)Partner.Factory<BulletFactory>().Produce(Mote)!;
        mote.SetOwner(_owner);
        mote.SetPositionSN(0, 0, 0);
        mote.SetSnapshot(_owner.property.snapshot);
        mote.SetTarget(null, 0, 0, 0, _owner.hitMask);
        return mote;
    }

    /// <summary>Counts the hits until no bullet is left.</summary>
    private int ShotsFired()
    {
        var hits = 0;
        for (var step = 0; step < 30; step++)
        {
            var hp = Hp(_foe);
            Step(1);
            hits += Hp(_foe) < hp ? 1 : 0;
        }
        return hits;
    }

    private static long Hp(Unit unit) => unit.property.GetValueSN("CurrentHp");
}
