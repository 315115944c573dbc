namespace Game.Tests.battle;

public sealed class CardTargetTests : CardTest
{
    // Foes stand at 2, 5 and 9 in front of the owner, and at 3 behind it.
    private static readonly int[] Places = [2, 5, 9, -3];

    [Theory]
    [InlineData("Single", 4.0, "5", 5.0)]
    [InlineData("Single", 3.5, "2", 2.0)]
    [InlineData("TargetArea", 4.0, "2 5", 5.0)]
    [InlineData("VariableArea", 30.0, "5 9", 6.0)]
    [InlineData("FixedArea", 30.0, "2 -3", 0.0)]
    [InlineData("Direction", 1.0, "2 5", 3.0)]
    [InlineData("Direction", -1.0, "-3", -3.0)]
    [InlineData("AllAlly", 0.0, "2 5 9 -3", 0.0)]
    [InlineData("Nowhere", 4.0, "", 4.0)]
    public void Whom_a_card_is_for_depends_on_its_kind(string kind, double x, string places, double centre)
    {
        // The card reaches six units far, and three to each side.
        Write(Tool, $"<atkAreaType>{kind}</atkAreaType><targetType>Enemy</targetType><distance_SN>60000</distance_SN><radius_SN>35000</radius_SN>", "无动作卡");
        BeginCards();
        Owner.SetCoordinate(0, 0, 0, Enum_Unit.Direction.right);
        foreach (var place in Places)
            Place(place, Enum_Unit.Side.Team2);
        var card = Draw(Tool).card!;
        var found = card.GetTargetPositionSN((float)x, 0, out var x_SN, out _, out var direction);
        Assert.Equal(places, string.Join(' ', found.Select(unit => unit.x_SN / One)));
        Assert.Equal(x < 0 ? Enum_Unit.Direction.left : Enum_Unit.Direction.right, direction);
        if (kind != "Single")
            Assert.Equal((long)(centre * One), x_SN);
    }

    [Theory]
    [InlineData(8, -30000)]
    [InlineData(-6, -70000)]
    public void Of_two_beside_each_other_the_pointer_means_the_one_at_its_depth(float height, long depth)
    {
        Write(Tool, "<atkAreaType>Single</atkAreaType><targetType>Enemy</targetType>", "无动作卡");
        BeginCards();
        foreach (var zSN in new[] { -30000, -70000 })
            Place(2, Enum_Unit.Side.Team2).z_SN = zSN;
        Assert.Equal(depth, Draw(Tool).card!.GetTargetPositionSN(2, height, out _, out _, out _).Single().z_SN);
    }

    [Fact]
    public void A_card_finds_the_same_targets_when_its_play_is_only_repeated()
    {
        Write(Tool, "<atkAreaType>TargetArea</atkAreaType><targetType>Enemy</targetType><radius_SN>35000</radius_SN><startBuffId>10400900</startBuffId>", "无动作卡");
        BeginCards();
        Owner.SetCoordinate(0, 0, 0, Enum_Unit.Direction.right);
        foreach (var place in Places)
            Place(place, Enum_Unit.Side.Team2);
        var met = new List<int>();
        Events.AddListener<BuffBase>(Enum_Event.OnBuffTrigger, buff => met.Add(buff.snapshot!.targetList.Count));
        Draw(Tool).Use(null, 4 * One, 0, true);
        Assert.Equal([2], met);
    }

    [Fact]
    public void A_filter_keeps_those_whom_the_card_asks_for()
    {
        Write(Tool,
            "<atkAreaType>AllAlly</atkAreaType><targetType>Enemy</targetType><isUseTargetFilter>True</isUseTargetFilter><condition>Min</condition><attributeType>CurrentHp</attributeType>" +
            "<numberType>Number</numberType><targetCount>1</targetCount>", "无动作卡");
        BeginCards();
        Owner.SetCoordinate(0, 0, 0, Enum_Unit.Direction.right);
        var foes = Places.Select(place => Place(place, Enum_Unit.Side.Team2)).ToArray();
        foes[2].property.SetAttributeBase(One, "CurrentHp", "Number");
        Assert.Equal([foes[2]], Draw(Tool).card!.GetTargetPositionSN(0, 0, out _, out _, out _));
    }

    [Theory]
    [InlineData("FrontRow", 1)]
    [InlineData("BackRow", 0)]
    public void A_filter_judges_also_the_owner_of_a_card_for_itself(string row, int found)
    {
        Write(Tool, $"<atkAreaType>Self</atkAreaType><isUseTargetFilter>True</isUseTargetFilter><filterStance>{row}</filterStance>", "无动作卡");
        BeginCards();
        Assert.Equal(found, Draw(Tool).card!.GetTargetPositionSN(0, 0, out _, out _, out _).Count);
    }
}
