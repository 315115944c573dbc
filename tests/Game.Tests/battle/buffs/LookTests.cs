namespace Game.Tests.battle.buffs;

public sealed class LookTests : SeenTest
{
    private const int First = 11100920;

    [Fact]
    public void Effects_follow_the_level()
    {
        var buff = Buff("持续效果", "bForever=True level=2 levelMax=3",
            Rows("appearEffectList", $"effectId={First}"), Rows("disappearEffectList", $"effectId={First + 1}"),
            Rows("buffEffectByLevel", $"level=1 effectIdFirst={First + 2}", $"level=3 effectIdFirst={First + 3} effectIdSecond={First + 2}"));
        BeginSeen();
        var unit = Place(0);
        var held = Give(unit, buff);
        Assert.Equal("0 2", Seen());
        Step(3);
        Assert.Equal("2", Seen());
        held.AddLevel(1);
        Assert.Equal("2 3", Seen());
        held.Dispel(1, true);
        Assert.Equal("2", Seen());
        held.Dispel(2, true);
        Assert.Equal("1 2", Seen());
        Step(3);
        Assert.Equal("", Seen());
    }

    [Fact]
    public void An_effect_that_is_over_belongs_to_the_next_who_shows_it()
    {
        var buffs = new[] { 1, 2 }.Select(_ => Buff("持续效果", "bForever=True", Rows("buffEffectByLevel", $"effectIdFirst={First}"))).ToArray();
        BeginSeen();
        var unit = Place(0);
        var held = Give(unit, buffs[0]);
        Step(3);
        Assert.Equal("", Seen());
        Give(Place(1), buffs[1]);
        held.Dispel(1, true);
        unit.UpdateBuff();
        Assert.Equal("0", Seen());
    }

    [Fact]
    public void A_look_from_another_buff_goes_with_it()
    {
        var buff = Buff("持续效果", "bForever=True", Rows("buffEffectByLevel", $"effectIdFirst={First + 2}"));
        var other = Buff("替换持续特效", $"bForever=True buffId={buff} sustainEffectId={First + 3}");
        BeginSeen();
        var unit = Place(0);
        Give(unit, buff);
        var held = Give(unit, other);
        Assert.Equal("3", Seen());
        held.Dispel(1, true);
        Assert.Equal("2", Seen());
    }

    [Theory]
    [InlineData("Origin", 1, 1)]
    [InlineData("Origin", -1, -1)]
    [InlineData("Top", -1, -1, 2)]
    [InlineData("GetHit", -1, 1)]
    public void An_effect_has_its_place_at_the_unit(string point, int direction, float x, float y = 0)
    {
        var buff = Buff("持续效果", "bForever=True", Rows("buffEffectByLevel", $"level=1 effectIdFirst={First + 2} effectPointType={point} offsetX=1"));
        BeginSeen();
        var unit = Place(0);
        unit.direction = (Enum_Unit.Direction)direction;
        Give(unit, buff);
        Near(new(x, y, 0), World.Find("2/View")!.Position with { z = 0 });
    }

    [Fact]
    public void An_effect_of_a_blow_looks_the_way_of_the_blow()
    {
        var buff = Buff("特效", $"effectId={First + 2}");
        BeginSeen();
        var unit = Place(0);
        unit.direction = Enum_Unit.Direction.left;
        Give(unit, buff);
        Assert.Equal(0, World.Find("2")!.EulerAngles.y);
    }

    // The first two effects are short.
    private void BeginSeen() => Prepare(string.Concat(Enumerable.Range(0, 4).Select(index =>
        $"<item id='{First + index}' idCN='{index}'><mod>Skel特效</mod><totalFrame>{(index < 2 ? 1 : 10000)}</totalFrame></item>")));

    private static BuffSustain Give(Unit unit, int id)
    {
        unit.AddBuff(Partner.Factory<BuffFactory>().Produce(id, unit, unit.property.snapshot, null, unit, default, false, 0, -1)!);
        return unit.buffSystem.GetSpecifiedBuff(id)!;
    }

    private static string Seen() => string.Join(' ', World.Current.Roots.Where(root => root.Active && root.Name is "0" or "1" or "2" or "3").Select(root => root.Name).Order());
}
