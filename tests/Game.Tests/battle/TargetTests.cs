namespace Game.Tests.battle;

public sealed class TargetTests : UnitTest
{
    private readonly List<Unit> _result = [];

    private string Choose(
        string condition, int count = 0, string attribute = "Atk", string number = "Number", long threshold = 0, string row = "", string place = "", Unit? owner = null,
        int buff = 0, string judge = "Greater", int level = 0, bool isRandom = false)
    {
        Units.GetTargetList([.. Units.GetUnitList(2)], _result, count, condition, attribute, number, threshold, null, buff, judge, level, 0, row, place, 0, owner, false, isRandom, "Or");
        return string.Concat(_result.Select(unit => unit.auto_id));
    }

    private Unit[] PlaceFoes(params int[] places) => [.. places.Select((x, index) =>
    {
        var unit = Place(x, Enum_Unit.Side.Team2);
        unit.auto_id = index + 1;
        return unit;
    })];

    [Fact]
    public void Conditions_order_and_cut_the_candidates()
    {
        BeginFight();
        var foes = PlaceFoes(5, -1, 3, 1);
        foreach (var (foe, atk) in foes.Zip(new[] { 60, 30, 40, 40 }))
            foe.property.SetAttributeBase(atk * 10000, "Atk", "Number");
        Assert.Equal("1342", Choose("Max"));
        Assert.Equal("2341", Choose("Min"));
        Assert.Equal("234", Choose("Less", threshold: 500000));
        Assert.Equal("1", Choose("Greater", threshold: 400000));
        Assert.Equal("1234", Choose("All"));
        Assert.Equal("", Choose("Equal") + Choose("Max", number: "Percent", threshold: 1));
        // The later one of two with the same share comes first.
        Assert.Equal("4321", Choose("Min", number: "Percent"));
        Assert.Equal("1234", Choose("Max", number: "Percent"));
        foes[2].property.SetAttributeBase(2500000, "CurrentHp", "Number");
        Assert.Equal("3", Choose("Less", attribute: "CurrentHp", number: "Percent", threshold: 6000));
    }

    [Fact]
    public void Too_many_lose_the_farthest_or_random_ones()
    {
        BeginFight();
        var hero = Place(0);
        PlaceFoes(5, -2, 3, 1);
        Assert.Equal("42", Choose("All", 2, owner: hero));
        Assert.Equal(3, Choose("All", 3, isRandom: true).Length);
    }

    [Fact]
    public void Rows_places_and_buffs_choose_before_that()
    {
        BeginFight();
        var foes = PlaceFoes(2, -2, 4);
        Assert.Equal("12", Choose("All", place: "FrontPos"));
        Assert.Equal("3", Choose("All", place: "BackPos"));
        Assert.Equal("", Choose("All", row: "BackRow"));
        Assert.Equal("123", Choose("All", row: "FrontRow"));
        Give(foes[0], "Null");
        Assert.Equal("1", Choose("All", buff: Lasting, judge: "Equal", level: 2));
        Assert.Equal("23", Choose("All", buff: Lasting, judge: "Less", level: 2));
        Assert.Equal("", Choose("All", buff: Lasting, judge: "All"));
    }

    [Fact]
    public void Only_what_overlaps_is_hit()
    {
        BeginFight();
        var hits = Partner.Manager<HitTestManager>();
        var (foe, friend) = (Place(2, Enum_Unit.Side.Team2), Place(2));
        List<Unit> At(long x, int mask = 7, bool isFind = false, bool isForced = false) => hits.HitTestRectReturnAll(x, 10000, 5000, 5000, mask, Enum_Unit.Side.Team1, null, isFind, isForced);
        Assert.Empty(At(10000));
        Assert.Equal([friend, foe], At(10001));
        Assert.Equal([foe], At(20000, friend.hitMask));
        foe.isInvisible = friend.isInvisible = true;
        Assert.Equal([friend], At(20000, isFind: true));
        Assert.Equal(2, At(20000, isFind: true, isForced: true).Count);
        foe.isCantBeHit = true;
        Assert.Equal([friend], At(20000));
    }

    [Fact]
    public void Neutral_units_take_the_third_side_and_fliers_their_height()
    {
        BeginFight("<item id='10000905' idCN='neutral'><mod>基础单位</mod><controllerId>10300900</controllerId><isNeutral>True</isNeutral><actionStandID>10100900</actionStandID></item>");
        var neutral = Place(0, Enum_Unit.Side.Team2, 10000905);
        Assert.Equal((Enum_Unit.Side.Team3, 4, 3, Enum_Unit.Direction.right), (neutral.Side, neutral.selfMask, neutral.hitMask, neutral.direction));
        var flier = Place(0, id: Flier);
        Assert.Equal(30000, flier.y_SN);
        neutral.Side = Enum_Unit.Side.TeamSys;
        Assert.Equal((4, 3), (neutral.selfMask, neutral.hitMask));
    }

    [Fact]
    public void A_side_without_anybody_standing_has_lost()
    {
        BeginFight();
        var foe = Place(90, Enum_Unit.Side.Team2);
        var hero = Place(0);
        Rules.victoryDelay = 1000;
        foe.Dead();
        Step(20);
        Assert.Equal((BattleControlManager.State.Victory, false), (Battle.currentState, Levels.IsGameOver));
        hero.Dead();
        Step(20);
        Assert.True(Levels.IsGameOver);
    }
}
