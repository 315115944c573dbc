namespace Game.Tests.framework;

public class LinkTests
{
    private readonly LinkHead<string> _list = new();

    private string Items()
    {
        var items = "";
        for (var node = _list.first; node is not null; node = node.next)
            items += node.item;
        return items;
    }

    [Theory]
    [InlineData(0, "xabcd")]
    [InlineData(1, "axbcd")]
    [InlineData(3, "abcxd")]
    [InlineData(9, "abcdx")]
    public void A_node_is_put_where_it_shall_be(int index, string expected)
    {
        foreach (var item in "abcd")
            _list.AddLast(item.ToString());
        _list.AddByIndex("x", null, index);
        Assert.Equal((expected, 5), (Items(), _list.count));
    }

    [Fact]
    public void A_destroyed_node_runs_its_action_before_it_is_pooled()
    {
        var node = _list.AddLast("a", () => _list.AddLast("b"));
        node.DropAndRecycle();
        Assert.Equal("b", Items());
        Assert.Same(node, _list.AddLast("c"));
        Assert.Equal(("bc", false), (Items(), node.isReadyToDestroy));
    }

    [Fact]
    public void Clearing_runs_every_action_once_first_one_first()
    {
        var heard = "";
        _list.AddLast("a", () => heard += "a");
        _list.AddLast("b", () => heard += "b").Drop();
        _list.AddLast("c", () => heard += "c");
        _list.Clear();
        Assert.Equal(("ac", 0, null), (heard, _list.count, _list.RemoveFirst(true)));
    }

    [Fact]
    public void Everything_before_or_after_a_node_can_go()
    {
        var nodes = "abcde".Select(item => _list.AddLast(item.ToString())).ToArray();
        nodes[1].RemoveAllNodesBefore();
        nodes[3].RemoveAllNodesAfter();
        Assert.Equal(("bcd", 3), (Items(), _list.count));
    }

    [Fact]
    public void A_counter_tells_when_the_last_owner_lets_go()
    {
        var told = 0;
        var counter = new ReferenceCounter(() => told++);
        counter.AddRef(this);
        counter.AddRef(this);
        counter.RemoveRef(this);
        Assert.Equal((1, 0), (counter.GetRefCount(), told));
        counter.RemoveRef("nobody");
        counter.RemoveRef(this);
        Assert.Equal((0, 1), (counter.GetRefCount(), told));
    }

    [Fact]
    public void Sorting_keeps_the_order_of_equal_items()
    {
        List<string> items = ["3a", "1", "3b", "2"];
        items.SortEx((a, b) => a[0] - b[0]);
        Assert.Equal(["1", "2", "3a", "3b"], items);
        var linked = new LinkedList<string>(["3a", "1", "3b", "2"]);
        linked.SortEx((a, b) => a[0] - b[0]);
        Assert.Equal(["1", "2", "3a", "3b"], linked);
    }
}
