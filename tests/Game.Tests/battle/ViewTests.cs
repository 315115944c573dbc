namespace Game.Tests.battle;

public sealed class ViewTests : SeenTest
{
    private const int Seen = 10000950;
    private const int Look = 11000950;
    private const int Shade = 11100950;
    private const int Ghost = 11100951;
    private const int Push = 11100952;
    private const int Ice = 11100953;
    private const int Tag = 12600950;

    [Fact]
    public void A_picture_stands_where_its_unit_stands_and_hangs_on_where_hits_land()
    {
        var unit = Show();
        var (place, figure) = FiguresOf(unit);
        unit.SetCoordinate(40000, 10000, -30000, Enum_Unit.Direction.left);
        Near(new(3.5f, 2.2f, -3), place.Position);
        Near(new(4, 1, -3), figure.Position);
        Near(new(4, 2, -3), figure.ToWorldPoint(new(0, 1, 0)));
        Assert.Equal(-1, place.LocalScale.x);
        // The ground stays where it is.
        Near(new(4, 0, -3), World.Find("shade")!.Find("View")!.Position);
    }

    [Fact]
    public void A_frozen_picture_stands_still()
    {
        var unit = Show();
        var (place, figure) = FiguresOf(unit);
        Step(1);
        var before = place.Position;
        var ice = Give(unit, "Freeze");
        unit.x_SN += 20000;
        Step(1);
        Assert.Equal(before, place.Position);
        ice.Dispel(9, false);
        Step(2);
        Assert.Equal(SafeMath.SafeNumberToFloat(unit.x_SN), figure.Position.x, 0.001f);
    }

    [Fact]
    public void Ice_stays_where_it_has_formed()
    {
        var unit = Show();
        var ice = Make(Ice);
        ice.SetOwner(unit);
        ice.Excute();
        var picture = World.FindAll<SpriteRenderer>().Single(sprite => sprite.Name.StartsWith("RenderTexture", StringComparison.Ordinal)).Owner;
        var before = picture.Position;
        unit.x_SN += 20000;
        Step(1);
        Assert.Equal(before, picture.Position);
    }

    [Fact]
    public void In_slow_motion_a_picture_also_moves_between_the_frames()
    {
        var unit = Show();
        var (place, _) = FiguresOf(unit);
        Battle.SetBulletTimeActive(true);
        unit.controller!.SetOrder(ControllerBase.Order.MoveTo, 500000, 0);
        var places = new List<float>();
        for (var pass = 0; pass < 30; pass++)
        {
            Step(1);
            places.Add(place.Position.x);
        }
        Assert.Equal(places.Order(), places);
        Assert.InRange(places.Distinct().Count(), 20, 30);
    }

    [Fact]
    public void A_body_grows_little_by_little_with_its_shadow()
    {
        var unit = Show();
        var (_, figure) = FiguresOf(unit);
        unit.property.SetAttributeBase(11000, "BodyScale", "Number");
        Assert.Equal([1.02f, 1.04f, 1.06f, 1.08f, 1.1f, 1.1f], Enumerable.Range(0, 6).Select(_ =>
        {
            Step(1);
            return MathF.Round(figure.LocalScale.x, 3);
        }));
        var shade = World.Find("shade")!.Find("View")!;
        foreach (var (height, size) in new[] { (0, 0.55f), (25000, 0.275f), (60000, 0) })
        {
            unit.view!.UpdateShadowScale(height);
            Assert.Equal(size, shade.LocalScale.x, 0.001f);
        }
    }

    [Fact]
    public void A_marked_unit_is_tinted_and_a_hit_one_only_for_a_moment()
    {
        var unit = Show();
        Color Tint()
        {
            Step(1);
            return ((UnitViewSkel)unit.view!).GetMeshRenderer()!.Values.GetColor("_Black");
        }
        Assert.Equal(0, Tint().r);
        unit.ChangeViewStatus(Enum_Unit.ViewStatus.GetHit);
        Assert.Equal([0.5f, 0.5f, 0.5f, 0], Enumerable.Range(0, 4).Select(_ => Tint().r));
        unit.ChangeViewStatus(Enum_Unit.ViewStatus.AttackTest);
        Assert.Equal(0.4f, Tint().r, 0.001f);
        unit.ChangeViewStatus(Enum_Unit.ViewStatus.HealAndAttackTest);
        Assert.Equal((0, 0.5f), (Tint().r, Tint().g));
    }

    [Fact]
    public void An_outline_stays_until_the_last_buff_that_draws_it_is_gone()
    {
        var buffs = new[] { 2, 3 }.Select(width => Buff("霸体", $"bForever=True enableOutline=True lineColorA=1 outlineWidth={width}")).ToArray();
        var unit = Show();
        float Width() => ((UnitViewSkel)unit.view!).GetMeshRenderer()!.OutlineWidth * Renderer.PixelsPerUnit;
        foreach (var id in buffs)
            unit.AddBuff(id);
        Assert.Equal(3, Width(), 0.01f);
        unit.SetSkin(Look);
        Assert.Equal(3, Width(), 0.01f);
        foreach (var (id, width) in new[] { (buffs[1], 2), (buffs[0], 0) })
        {
            unit.Dispel(id, 1, false);
            unit.UpdateBuff();
            Assert.Equal(width, Width(), 0.01f);
        }
    }

    [Fact]
    public void Names_of_buffs_rise_one_after_the_other_and_late_ones_are_dropped()
    {
        var unit = Show();
        for (var tag = 0; tag < 10; tag++)
            unit.view!.AddBattleTagId(Tag);
        var (shown, count) = (new List<int>(), 0);
        for (var frame = 0; frame < 400; frame++)
        {
            Step(1);
            if (unit.view!._battleTagList.Count > count)
                shown.Add(frame);
            count = unit.view._battleTagList.Count;
        }
        Assert.Equal([0, 61, 122], shown);
        unit.view!.AddBattleTagId(Tag);
        Step(1);
        unit.isAlive = false;
        Step(1);
        Assert.Empty(unit.view._battleTagList);
    }

    [Fact]
    public void Many_afterimages_fade_faster_and_the_newest_as_ever()
    {
        var unit = Show();
        var ghosts = Enumerable.Range(0, 81).Select(_ =>
        {
            var ghost = Make(Ghost);
            ghost.SetOwner(unit);
            ghost.Excute();
            return ghost;
        }).ToArray();
        Assert.Equal(7, StepsUntilOver(ghosts[0]));
        Assert.Equal(11, StepsUntilOver(ghosts[80]));
    }

    [Fact]
    public void A_blow_pushes_the_picture_and_lets_it_come_back()
    {
        var unit = Show();
        var push = PushOnce(unit, Enum_Unit.Direction.left, 0.1f);
        var offsets = new List<float>();
        while (!push.isRecycled)
        {
            Step(1);
            offsets.Add(MathF.Round(unit.GetRoleShakeOffSet(), 3));
        }
        Assert.Equal([-0.1f, -0.2f, -0.3f, -0.2f, -0.1f, 0], offsets);
        var first = PushOnce(unit, Enum_Unit.Direction.left, 0.2f);
        Assert.True(PushOnce(unit, Enum_Unit.Direction.left, 0.1f).isRecycled);
        Assert.False(PushOnce(unit, Enum_Unit.Direction.right, 0.1f).isRecycled);
        Assert.True(first.isRecycled);
    }

    [Fact]
    public void Showing_a_unit_takes_no_memory()
    {
        var unit = Show();
        unit.controller!.SetOrder(ControllerBase.Order.MoveTo, 500000, 0);
        Step(120);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Step(120);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    private static RoleShakeEffect PushOnce(Unit unit, Enum_Unit.Direction direction, float step)
    {
        var push = (RoleShakeEffect)Make(Push);
        push.SetDirection(direction);
        push.SetParams(3, step);
        unit.AddRoleShakeEffect(push);
        if (!push.isRecycled)
            push.Excute();
        return push;
    }

    private static (SceneObject Place, SceneObject Figure) FiguresOf(Unit unit)
    {
        var figure = ((UnitViewSkel)unit.view!).GetTransform();
        return (figure.Parent!, figure);
    }

    /// <summary>Places a unit whose hit point lies half a unit in front of it and 1.2 above.</summary>
    private Unit Show()
    {
        GameSetting.Instance.isUseShadowEffect = true;
        WriteConfig("UnitViewFactory", $"<item id='{Look}' idCN='look'><mod>Skel</mod><shadowID>{Shade}</shadowID><shadowScale>0.5</shadowScale></item>");
        WriteConfig("TagFactory", $"<item id='{Tag}' idCN='tag'><mod>标签</mod></item>");
        Prepare(
            $"<item id='{Shade}' idCN='shade'><mod>阴影</mod></item><item id='{Ghost}' idCN='ghost'><mod>残影</mod><duration>16</duration></item>" +
            $"<item id='{Push}' idCN='push'><mod>角色受击震动</mod></item><item id='{Ice}' idCN='ice'><mod>Skel冰冻</mod></item>",
            $"<item id='{Seen}' idCN='seen'><mod>基础单位</mod><controllerId>10300900</controllerId><viewId>{Look}</viewId><hp_SN>5000000</hp_SN>" +
            $"<hitPointX_SN>5000</hitPointX_SN><hitPointY_SN>12000</hitPointY_SN><actionStandID>{Stand}</actionStandID><actionMoveID>{Walk}</actionMoveID></item>");
        return Place(0, id: Seen);
    }
}
