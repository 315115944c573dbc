namespace Game.Tests.framework;

public sealed class ProductTests : GameTest
{
    private const int Wick = 80100001;
    private const int Glass = 80100002;
    private const int Oil = 80100003;

    private readonly LampFactory factory = new(each: 5, total: 100);

    public ProductTests() => Use(factory);

    private static void Use(LampFactory factory)
    {
        CBus.Instance.RegFactory(nameof(LampFactory), factory, Enum_System.OperationType.Clear);
        CBus.Instance.InitParams();
    }

    private static Lamp Make(FactoryBase factory, int id) => (Lamp)factory.Produce(id)!;

    [Fact]
    public void A_recycled_product_comes_back_after_the_step()
    {
        var lamp = Make(factory, Wick);
        var steps = 0;
        OEF.Instance.Add(lamp, () => steps++);
        OEF.Instance.Update();
        lamp.Recycle();
        lamp.Recycle();
        Assert.NotNull(lamp.node);
        var other = Make(factory, Wick);
        Assert.NotSame(lamp, other);
        OEF.Instance.Update();
        Assert.Null(lamp.node);
        Assert.Same(lamp, Make(factory, Wick));
        Assert.Equal((1, 2, 1, false), (steps, lamp.Uses, lamp.Releases, lamp.isRecycled));
        Assert.NotSame(lamp, Make(factory, Glass));
    }

    [Fact]
    public void Products_of_one_step_can_be_told_apart()
    {
        OEF.Instance.currentFrame = 12;
        CBus.Instance.produceIndex = 6;
        Assert.Equal(["80100001126", "80100002127"], [Make(factory, Wick).uniqueId, Make(factory, Glass).uniqueId]);
        OEF.Instance.Update();
        Assert.Equal("80100001130", Make(factory, Wick).uniqueId);
    }

    [Fact]
    public void Pools_are_bounded_by_record_and_in_all()
    {
        var small = new LampFactory(each: 2, total: 2);
        Use(small);
        var lamps = new[] { Wick, Wick, Wick, Glass, Oil, Oil }.Select(id => Make(small, id)).ToArray();
        foreach (var lamp in lamps[..5])
            small.Recycle(lamp);
        // The third wick found its pool full; glass made it three in all, so oil first took the last one of every pool.
        Assert.Equal([false, true, true, true, false, false], lamps.Select(lamp => lamp.IsGone));
        small.Recycle(lamps[5]);
        Assert.Same(lamps[0], Make(small, Wick));
        small.ClearMemoryPool();
        Assert.Equal([false, true], lamps[..1].Append(lamps[4]).Select(lamp => lamp.IsGone));
    }

    [Fact]
    public void A_scene_change_takes_every_product_back_also_those_that_others_take_with_them()
    {
        var lamps = new[] { Wick, Glass, Oil }.Select(id => Make(factory, id)).ToArray();
        lamps[2].Holds = lamps[1];
        lamps[0].Recycle();
        CBus.Instance.Clear();
        OEF.Instance.RecycleProducts();
        Assert.All(lamps, lamp => Assert.Equal((1, true), (lamp.Releases, lamp.IsGone)));
        Assert.NotSame(lamps[0], Make(factory, Wick));
        CBus.Instance.InitParams();
        var kept = Make(factory, Oil);
        kept.Recycle();
        OEF.Instance.Update();
        Assert.Same(kept, Make(factory, Oil));
    }

    [Fact]
    public void What_somebody_holds_across_a_scene_change_ends_when_it_is_let_go()
    {
        var held = Make(factory, Wick);
        held.isRecycled = true;
        CBus.Instance.Clear();
        CBus.Instance.InitParams();
        held.RecycleForOEF();
        Assert.True(held.IsGone);
        Assert.NotSame(held, Make(factory, Wick));
    }

    [Fact]
    public void Products_recycled_by_the_recycling_wait_for_the_next_step()
    {
        var (outer, inner) = (Make(factory, Wick), Make(factory, Glass));
        outer.Ending = inner.Recycle;
        factory.ClearMemoryPool();
        outer.Recycle();
        CBus.Instance.RegFactory(nameof(LampFactory), factory, Enum_System.OperationType.Clear);
        factory.Closed = true;
        OEF.Instance.Update();
        Assert.Equal((true, false), (outer.IsGone, inner.node is null));
        OEF.Instance.Update();
        Assert.Null(inner.node);
    }

    [Fact]
    public void What_cannot_be_made_is_named()
    {
        Assert.ThrowsAny<Exception>(() => factory.Produce(80100009));
        Assert.Contains(Logged, line => line.Contains("80100009") && line.Contains("当前错误工厂:灯"));
    }

    private sealed class LampFactory : FactoryBase
    {
        public LampFactory(int each, int total)
        {
            (_memoryPoolCapacityEach, _memoryPoolCapacityTotal) = (each, total);
            nameCN = "灯";
            SetData(new FactoryData());
            foreach (var id in new[] { Wick, Glass, Oil })
                CADic[id] = new CABase { id = id, idCN = id.ToString(), mod = "灯", modVO = GetMod("灯"), factory = this };
        }

        /// <summary>Makes the pool keep nothing from now on.</summary>
        public bool Closed { set => _memoryPoolCapacityTotal = value ? 0 : 100; }

        public override void RegMods() => RegMod("灯", typeof(Lamp), typeof(CABase));
    }

    private sealed class Lamp(CABase ca) : Product(ca)
    {
        public int Uses;
        public int Releases;
        public bool IsGone;
        public Lamp? Holds;
        public Action? Ending;

        public override void InitParams()
        {
            base.InitParams();
            Uses++;
        }

        public override void RecyclePrivate()
        {
            base.RecyclePrivate();
            Releases++;
            Holds?.Recycle();
        }

        public override void Destroy()
        {
            base.Destroy();
            IsGone = true;
            Ending?.Invoke();
        }
    }
}
