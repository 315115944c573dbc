namespace Game.Tests.framework;

public class EventTests : GameTest
{
    private readonly EventManager _events = new() { alias = "EventManager" };
    private readonly List<string> _heard = [];

    [Fact]
    public void Listeners_hear_in_order_and_changes_count_from_the_next_time()
    {
        void Late() => _heard.Add("late");
        void First()
        {
            _heard.Add("first");
            _events.RemoveListener(Enum_Event.OnPerSecond, First);
            _events.AddListener(Enum_Event.OnPerSecond, Late);
        }

        _events.AddListener(Enum_Event.OnPerSecond, First);
        _events.AddListener(Enum_Event.OnPerSecond, () => _heard.Add("second"));
        _events.Broadcast(Enum_Event.OnPerSecond);
        Assert.Equal(["first", "second"], _heard);
        _events.Broadcast(Enum_Event.OnPerSecond);
        Assert.Equal(["first", "second", "second", "late"], _heard);
    }

    [Fact]
    public void An_event_has_one_type_of_listener()
    {
        Action nobody = () => { };
        _events.AddListener<int>(Enum_Event.Record_CostUse, _ => { });
        Assert.Contains("尝试为事件Record_CostUse添加不同类型的委托", Assert.Throws<InvalidOperationException>(() => _events.AddListener(Enum_Event.Record_CostUse, nobody)).Message);
        Assert.Contains("广播事件错误：事件Record_CostUse", Assert.Throws<InvalidOperationException>(() => _events.Broadcast(Enum_Event.Record_CostUse)).Message);
        Assert.Contains("没有事件码OnHeal", Assert.Throws<InvalidOperationException>(() => _events.RemoveListener(Enum_Event.OnHeal, nobody)).Message);
        _events.Broadcast(Enum_Event.OnHeal, "nobody listens");
        _events.RemoveListener<int>(Enum_Event.Record_CostUse, _ => { });
    }

    [Fact]
    public void A_listener_for_a_base_class_hears_of_subclasses()
    {
        _events.AddListener<object>(Enum_Event.UnitKilled, unit => _heard.Add(unit.ToString()!));
        _events.Broadcast(Enum_Event.UnitKilled, "Wren");
        Assert.Equal(["Wren"], _heard);
    }

    [Fact]
    public void A_recycled_product_listens_to_nothing()
    {
        var (gone, kept) = (new Ear(_events, _heard, "gone"), new Ear(_events, _heard, "kept"));
        gone.RecyclePrivate();
        _events.Broadcast(Enum_Event.OnPerSecond);
        _events.Broadcast(Enum_Event.Record_CostUse, 1);
        kept.RecyclePrivate();
        kept.RecyclePrivate();
        Assert.Equal(["kept", "kept 1"], _heard);
        Assert.Empty(_events.MyEvent);
    }

    [Fact]
    public void A_patch_may_keep_a_broadcast_back()
    {
        RUZUManager.InitInstance();
        RUZUManager.Instance!.PushPlaceHolder("EventManager", "beforeBroadcast", null);
        RUZUManager.Instance.AddPatch("EventManager", RUZUManager.PATCH_TYPE_PH_BREAK, "");
        _events.AddListener<int>(Enum_Event.Record_CostUse, cost => _heard.Add(cost.ToString()));
        _events.Broadcast(Enum_Event.Record_CostUse, 1);
        RUZUManager.Instance.RemovePatch("EventManager");
        _events.Broadcast(Enum_Event.Record_CostUse, 2);
        Assert.Equal(["2"], _heard);
    }

    private sealed class Ear : Product
    {
        private readonly List<string> _heard;
        private readonly string _name;

        public Ear(EventManager events, List<string> heard, string name) : base(new CABase())
        {
            (_heard, _name) = (heard, name);
            events.AddListener(Enum_Event.OnPerSecond, Hear);
            events.AddListener<int>(Enum_Event.Record_CostUse, Hear);
        }

        private void Hear() => _heard.Add(_name);

        private void Hear(int cost) => _heard.Add($"{_name} {cost}");
    }
}
