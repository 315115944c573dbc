namespace Game.Tests.battle;

public sealed class BulletTests : UnitTest
{
    private const int Arrow = 11200900;
    private const int Trail = 11200901;
    private const int Comet = 11200902;
    private const int Wave = 11200903;
    private const int Stone = 11200904;
    private const int Bomb = 11200905;
    private const int Ray = 11200906;
    private const int Breath = 11200907;
    private const int Spark = 11200908;

    private Unit _owner = null!;
    private Unit _foe = null!;

    [Theory]
    [InlineData(5, 10)]
    [InlineData(-5, 10)]
    [InlineData(0, 1)]
    public void An_arrow_follows_its_target_and_hits_where_that_is(int x, int steps)
    {
        Prepare(x);
        var hp = Hp(_foe);
        var arrow = Fire(Arrow);
        Assert.Equal(steps, StepsUntilOver(arrow));
        Assert.True(Hp(_foe) < hp);
    }

    [Fact]
    public void An_arrow_goes_after_whoever_moves_and_does_nothing_to_the_dead()
    {
        Prepare(5);
        var arrow = Fire(Arrow);
        _foe.x_SN = 70000;
        Assert.Equal(14, StepsUntilOver(arrow));
        var (late, other) = (Fire(Arrow), Place(7, Enum_Unit.Side.Team2));
        _foe.Dead();
        _foe.Recycle();
        StepsUntilOver(late);
        Assert.Equal(5000000, Hp(other));
    }

    [Theory]
    [InlineData(30000, 3)]
    [InlineData(15000, 2)]
    [InlineData(1, 1)]
    public void A_trail_takes_its_time_whatever_the_way(long frame, int steps)
    {
        Prepare(9, $"<item id='{Trail}' idCN='trail'><mod>拖尾特效专用</mod><frame_SN>{frame}</frame_SN></item>");
        Assert.Equal(steps, StepsUntilOver(Fire(Trail)));
        Assert.Equal(5000000, Hp(_foe));
    }

    [Theory]
    [InlineData(6)]
    [InlineData(-6)]
    public void A_comet_leaves_upwards_and_still_finds_its_target(int x)
    {
        Prepare(x, $"<item id='{Comet}' idCN='comet'><mod>追踪旋转</mod><minAngle>60</minAngle><maxAngle>60</maxAngle><frameRotation_SN>10000</frameRotation_SN><incrementRotation_SN>5000</incrementRotation_SN><speedVector_SN>5000</speedVector_SN></item>");
        var comet = Fire(Comet);
        Step(3);
        Assert.Equal((Math.Sign(x), true), (Math.Sign(comet.x_SN), comet.y_SN > 8000));
        Assert.InRange(StepsUntilOver(comet), 8, 40);
        Assert.True(Hp(_foe) < 5000000);
    }

    [Fact]
    public void A_wave_hits_everybody_once_on_each_way()
    {
        Prepare(2, $"<item id='{Wave}' idCN='wave'><mod>冲击波</mod><speedX_SN>5000</speedX_SN><durationFrame>10</durationFrame><xlSN>-10000</xlSN><xrSN>10000</xrSN><reentrantCount>1</reentrantCount></item>");
        var second = Place(4, Enum_Unit.Side.Team2);
        var wave = Fire(Wave);
        Step(10);
        Assert.Equal(50000, wave.x_SN);
        var (one, two) = (5000000 - Hp(_foe), 5000000 - Hp(second));
        Assert.True(one > 0 && one == two);
        Step(1);
        Assert.Equal((45000, Enum_Unit.Direction.left), (wave.x_SN, wave.direction));
        Assert.Equal(11, StepsUntilOver(wave));
        Assert.Equal((one * 2, one * 2), (5000000 - Hp(_foe), 5000000 - Hp(second)));
    }

    [Fact]
    public void A_buff_lets_its_owners_bullets_fly_faster_and_longer()
    {
        var change = Buff("调整子弹", $"bForever=True bulletId={Wave} speedSkillParamSN=1000 durationSkillParamSN=50000");
        Prepare(2, $"<item id='{Wave}' idCN='wave'><mod>冲击波</mod><speedX_SN>5000</speedX_SN><durationFrame>10</durationFrame></item>");
        _owner.AddBuff(Partner.Factory<BuffFactory>().Produce(change, _owner, _owner.property.snapshot, null, _owner, default, false, 0, -1)!);
        var wave = Fire(Wave);
        Step(15);
        Assert.Equal((90000, 1), (wave.x_SN, StepsUntilOver(wave)));
    }

    [Theory]
    [InlineData(Stone, "地面直线弹", "")]
    [InlineData(Bomb, "抛物线", "<ySpeedStart_SN>6000</ySpeedStart_SN>")]
    public void What_comes_down_hits_around_it_as_often_as_it_is_told(int id, string mod, string more)
    {
        Prepare(5, $"<item id='{id}' idCN='stone'><mod>{mod}</mod><speedX_SN>5000</speedX_SN><durationMin>1</durationMin><damageRadius_SN>20000</damageRadius_SN><hitTimes>3</hitTimes><intervalFrame>5</intervalFrame>{more}</item>");
        var (near, far) = (Place(6, Enum_Unit.Side.Team2), Place(9, Enum_Unit.Side.Team2));
        var stone = Fire(id);
        Step(5);
        Assert.Equal(id == Bomb, stone.y_SN > 10000);
        Step(4);
        Assert.Equal(5000000, Hp(_foe));
        Step(1);
        Assert.Equal((50000, 0), (stone.x_SN, stone.y_SN));
        var damage = 5000000 - Hp(_foe);
        Assert.True(damage > 0);
        Assert.Equal(11, StepsUntilOver(stone) + 1);
        Assert.Equal((damage * 3, damage * 3, 5000000), (5000000 - Hp(_foe), 5000000 - Hp(near), Hp(far)));
    }

    [Fact]
    public void A_ray_hits_at_its_moments_and_ends_with_its_owners_action()
    {
        Prepare(5, $"<item id='{Ray}' idCN='ray'><mod>镭射</mod><totalFrame>12</totalFrame><hitFrameList><_item><hitFrame>10</hitFrame></_item><_item><hitFrame>3</hitFrame></_item><_item><hitFrame>3</hitFrame></_item></hitFrameList></item>");
        // Neither unit may act by itself.
        Give(_owner, "Freeze");
        Give(_foe, "Freeze");
        var ray = Fire(Ray);
        var hits = new List<int>();
        for (var step = 1; !ray.isRecycled; step++)
        {
            var hp = Hp(_foe);
            Step(1);
            if (Hp(_foe) < hp)
                hits.Add(step);
        }
        Assert.Equal([4, 5, 11], hits);
        var next = Fire(Ray);
        Assert.Same(ray, next);
        _owner.ChangeAction(Enum_Unit.BaseAction.Move, true);
        Assert.True(next.isRecycled);
    }

    [Fact]
    public void Some_only_come_back_to_whoever_sent_them()
    {
        Prepare(5,
            $"<item id='{Breath}' idCN='breath'><mod>直线飞行</mod><speedX_SN>10000</speedX_SN><speedY_SN>0</speedY_SN><durationFrame>5</durationFrame></item>" +
            $"<item id='{Spark}' idCN='spark'><mod>UI动画</mod><duration>10</duration><delayFrame>2</delayFrame><xSpeedSetStart_SN>3000</xSpeedSetStart_SN></item>");
        _owner.direction = Enum_Unit.Direction.left;
        var breath = Fire(Breath);
        Step(5);
        Assert.Equal((-50000, 5000000), (breath.x_SN, Hp(_owner)));
        Step(1);
        Assert.True(breath.isRecycled && Hp(_owner) < 5000000);
        var (hp, spark) = (Hp(_owner), Fire(Spark));
        var facing = _owner.direction;
        Partner.Manager<EventManager>().AddListener<BuffBase>(Enum_Event.OnBuffTrigger, buff => facing = buff.snapshot!.direction);
        Step(10);
        Assert.Equal((50000, hp), (spark.x_SN, Hp(_owner)));
        Step(1);
        Assert.True(Hp(_owner) < hp && !spark.isRecycled);
        Assert.Equal(Enum_Unit.Direction.right, facing);
        Assert.Equal(2, StepsUntilOver(spark));
    }

    [Fact]
    public void Arrows_whose_hits_fire_the_next_two_end()
    {
        const int Shot = 10500901;
        var next = Buff("带帧事件", "", Rows("frameEventList", $"frameEventId={Shot}", $"frameEventId={Shot}"));
        Prepare(0, events: $"<item id='{Shot}' idCN='shot'><mod>子弹事件</mod><bulletId>{Arrow}</bulletId><buffId>{next}</buffId>" +
            "<isUseTargetFilter>True</isUseTargetFilter><targetFilterType>Enemy</targetFilterType><halfWidth_SN>10000</halfWidth_SN><targetCount>1</targetCount></item>");
        Fire(Arrow).buffId = next;
        Step(1);
        Assert.Single(Logged, text => text.Contains("without end"));
        Assert.InRange(Partner.Factory<BulletFactory>().Products.Count(), 0, 1);
    }

    [Fact]
    public void In_slow_motion_a_bullet_goes_its_whole_way_in_one_pass_of_many()
    {
        Prepare(9);
        var arrow = Fire(Arrow);
        GameSetting.Instance.bulletTimeDelayFrame = 3;
        Battle.SetBulletTimeActive(true);
        var moves = new List<int>();
        for (var pass = 1; pass <= 7; pass++)
        {
            var x = arrow.x_SN;
            Step(1);
            if (arrow.x_SN == x + 5000)
                moves.Add(pass);
        }
        Assert.Equal([1, 2, 5], moves);
        // The distance that the view moves in each pass.
        Assert.Equal(1666, arrow.btSpeedX_SN);
    }

    private void Prepare(int foeX, string bullets = "", string events = "")
    {
        WriteConfig("BulletFactory", $"<item id='{Arrow}' idCN='arrow'><mod>追踪</mod><speedX_SN>5000</speedX_SN></item>" + bullets);
        BeginFight(moreEvents: events);
        (_owner, _foe) = (Place(0), Place(foeX, Enum_Unit.Side.Team2));
        // Only the bullets may act here.
        (_owner.ca.hitPointY_SN, _foe.ca.hitPointY_SN) = (0, 0);
        foreach (var unit in new[] { _owner, _foe })
            Give(unit, "Freeze").CurrentFrame = 9999;
    }

    private BulletBase Fire(int id)
    {
        var bullet = (BulletBase)Partner.Factory<BulletFactory>().Produce(id)!;
        bullet.SetOwner(_owner);
        bullet.SetPositionSN(0, 0, 0);
        bullet.SetSnapshot(_owner.property.snapshot);
        bullet.SetTarget(_foe, _foe.x_SN, _foe.y_SN, _foe.z_SN, _owner.hitMask);
        bullet.buffId = Hit;
        return bullet;
    }

    private static long Hp(Unit unit) => unit.property.GetValueSN("CurrentHp");

    private static int StepsUntilOver(BulletBase bullet)
    {
        for (var steps = 0; steps < 1000; steps++)
        {
            if (bullet.isRecycled)
                return steps;
            Step(1);
        }
        throw new TimeoutException($"{bullet} flies on.");
    }
}
