using Pool.Control;
using Pool.Protocol;

namespace Game.Tests.basic;

public class PoolTests : GameTest
{
    private class Cup : IPoolElement
    {
        public long PoolEntityId { get; private set; } = -1;
        public void SetPoolEntityId(long iId) => PoolEntityId = iId;
        public void Clear() => PoolEntityId = -1;
    }

    private sealed class Jug : Cup;

    [Fact]
    public void A_pool_refills_itself_at_its_warning_line_and_refuses_what_it_has_no_room_for()
    {
        EntitiesPool<Cup>.Generate(10, true, 0.3f, 0.05f);
        var cups = Enumerable.Range(0, 9).Select(_ => EntitiesPool<Cup>.Pop()).ToArray();
        Assert.Equal(Enumerable.Range(0, 9).Select(id => (long)id), cups.Select(cup => cup.PoolEntityId));
        // From the eighth on, the pool creates another object with each one that it hands out, so three are left.
        Assert.Equal([.. Enumerable.Repeat(true, 7), false, false], cups.Select(EntitiesPool<Cup>.Recycle));
        Assert.False(EntitiesPool<Cup>.Push(new()));
        Assert.Equal(
            ["Warning: Pool::Recycle():The pool queue(Cup) had been overflow!(Capacity:10/10)", "Error: EntitiesPool::Push():The pool queue(Cup) had been overflow!(Capacity:10/10)"],
            Logged.Distinct());

        // Only the capacity may change later.
        EntitiesPool<Cup>.Clear();
        EntitiesPool<Cup>.Generate(-1, false, 1, 1);
        Assert.Equal((999, true, 0), (EntitiesPool<Cup>.Capacity, EntitiesPool<Cup>.Full, EntitiesPool<Cup>.Pop().PoolEntityId));
    }

    [Fact]
    public void An_empty_pool_gives_threads_nothing_and_says_so()
    {
        Assert.Null(ThreadSafePool<Jug>.Pop());
        Assert.Equal(["Error: ThreadSafePool::TryDequeue():Failed!(Jug Capacity:0/999) left in pool!"], Logged);
        Assert.Throws<InvalidOperationException>(() => EntitiesPool<Jug>.Pop());
    }
}
