namespace Game.Tests.framework;

public class EventTests : GameTest
{
    private readonly EventManager events = new() { alias = "EventManager" };
    private readonly List<string> heard = [];

    [Fact]
    public void Listeners_hear_in_order_and_changes_count_from_the_next_time()
    {
        void Late() => heard.Add("late");
        void First()
        {
            heard.Add("first");
            events.RemoveListener(Enum_Event.OnPerSecond, First);
            events.AddListener(Enum_Event.OnPerSecond, Late);
        }

        events.AddListener(Enum_Event.OnPerSecond, First);
        events.AddListener(Enum_Event.OnPerSecond, () => heard.Add("second"));
        events.Broadcast(Enum_Event.OnPerSecond);
        Assert.Equal(["first", "second"], heard);
        events.Broadcast(Enum_Event.OnPerSecond);
        Assert.Equal(["first", "second", "second", "late"], heard);
    }

    [Fact]
    public void An_event_has_one_type_of_listener()
    {
        Action nobody = () => { };
        events.AddListener<int>(Enum_Event.Record_CostUse, _ => { });
        Assert.Contains("尝试为事件Record_CostUse添加不同类型的委托", Assert.Throws<InvalidOperationException>(() => events.AddListener(Enum_Event.Record_CostUse, nobody)).Message);
        Assert.Contains("广播事件错误：事件Record_CostUse", Assert.Throws<InvalidOperationException>(() => events.Broadcast(Enum_Event.Record_CostUse)).Message);
        Assert.Contains("没有事件码OnHeal", Assert.Throws<InvalidOperationException>(() => events.RemoveListener(Enum_Event.OnHeal, nobody)).Message);
        events.Broadcast(Enum_Event.OnHeal, "nobody listens");
        events.RemoveListener<int>(Enum_Event.Record_CostUse, _ => { });
    }

    [Fact]
    public void A_listener_for_a_base_class_hears_of_subclasses()
    {
        events.AddListener<object>(Enum_Event.UnitKilled, unit => heard.Add(unit.ToString()!));
        events.Broadcast(Enum_Event.UnitKilled, "Wren");
        Assert.Equal(["Wren"], heard);
    }

    [Fact]
    public void A_patch_may_keep_a_broadcast_back()
    {
        RUZUManager.InitInstance();
        RUZUManager.Instance!.PushPlaceHolder("EventManager", "beforeBroadcast", null);
        RUZUManager.Instance.AddPatch("EventManager", RUZUManager.PATCH_TYPE_PH_BREAK, "");
        events.AddListener<int>(Enum_Event.Record_CostUse, cost => heard.Add(cost.ToString()));
        events.Broadcast(Enum_Event.Record_CostUse, 1);
        RUZUManager.Instance.RemovePatch("EventManager");
        events.Broadcast(Enum_Event.Record_CostUse, 2);
        Assert.Equal(["2"], heard);
    }
}
