namespace Game.Tests.app;

public class LayerTests : GameTest
{
    private readonly LayerManager _layers = new();

    [Fact]
    public void Far_things_come_first_and_older_ones_before_younger()
    {
        var near = new Thing(1);
        var far = new Thing(9);
        // The last two are made in the order opposite to their adding, with something plain between them.
        var (old, young, plain) = (new Made(5, 3, 8), new Made(5, 4, 1), new Thing(5));
        foreach (var thing in new ISetSortOrder[] { near, young, plain, old, far })
            _layers.Add(thing, Enum_Effect.Enum_OrderType.Battle);
        var panel = new Thing(0);
        _layers.Add(panel, Enum_Effect.Enum_OrderType.UI);
        _layers.Add(panel, (Enum_Effect.Enum_OrderType)8);

        _layers.InitParams();
        OEF.Instance.Update();
        Assert.Equal([2000, 2001, 2002, 2003, 2004, 0], new[] { far.Order, old.Order, plain.Order, young.Order, near.Order, panel.Order });

        near.Depth = 10;
        _layers.Remove(far, Enum_Effect.Enum_OrderType.Battle);
        OEF.Instance.Update();
        Assert.Equal([2000, 2000, 2001], new[] { near.Order, far.Order, old.Order });

        OEF.Instance.isSysPause = true;
        near.Depth = 0;
        OEF.Instance.Update();
        Assert.Equal(2000, near.Order);
    }

    private sealed class Thing(float depth) : ISetSortOrder
    {
        public float Depth = depth;
        public int Order;

        public void SetSortOrder(int order) => Order = order;

        public float GetPositionZ() => Depth;
    }

    private sealed class Made : Product, ISetSortOrder
    {
        private readonly float _depth;
        public int Order;

        public Made(float depth, int frame, int index) : base(new CABase())
        {
            _depth = depth;
            (produceFrame, produceIndex) = (frame, index);
        }

        public void SetSortOrder(int order) => Order = order;

        public float GetPositionZ() => _depth;
    }
}
