using QV.Core.Common.Control;
using QV.Core.Common.Data;
using QV.Core.Pool;
using QV.Core.Pool.Protocol;

namespace QV.Core.Tests;

public class PoolTests : CoreTest
{
    private class Cup : DataBase, IPoolElement
    {
        public long PoolId { get; set; } = -1;
    }

    private sealed class Jug : Cup;
    private sealed class Bowl : Cup;
    private sealed class Vat : Cup;
    private sealed class Pan : Cup;

    private sealed class Lodge : Common.Control.Singleton<Lodge>
    {
        public int Registrations { get; private set; }

        protected override void RegisterEvents() => Registrations++;
    }

    [Fact]
    public void A_pool_refills_to_its_warning_line_and_its_records_keep_their_numbers()
    {
        Assert.Null(ObjectPool<Jug>.Pop());
        Assert.Contains("ObjectPool::Pop():The pool had not been initialized!(Jug)", AllLines);
        ObjectPool<Jug>.Generate(0, true, 0.2f, false);
        Assert.False(ObjectPool<Jug>.Initialized);
        ObjectPool<Jug>.Generate(10, true, 0.2f, false);
        ObjectPool<Jug>.Generate(500, false, 1, true);
        Assert.Equal((10, 2), (ObjectPool<Jug>.Capacity, ObjectPool<Jug>.WarningLine));

        var jugs = Enumerable.Range(0, 9).Select(_ => ObjectPool<Jug>.Pop()!).ToArray();
        Assert.Equal(Enumerable.Range(0, 9).Select(id => (long)id), jugs.Select(jug => jug.PoolId));
        // Two objects were left after the ninth, so there is room for eight.
        Assert.Equal([.. Enumerable.Repeat(true, 8), false], jugs.Select(ObjectPool<Jug>.Recycle));
        Assert.Contains("(Capacity:10/10 AllowOverflow:False)", AllLines);
        Assert.Equal([9, 10, 0], Enumerable.Range(0, 3).Select(_ => ObjectPool<Jug>.Pop()!.PoolId));
    }

    [Fact]
    public void The_warning_line_is_computed_in_single_precision()
    {
        ObjectPool<Bowl>.Generate(50, false, 0.2f, false);
        Assert.Equal(10, ObjectPool<Bowl>.WarningLine);
        ObjectPool<Bowl>.Clear();
        Assert.Equal(-1, ObjectPool<Bowl>.Pop()!.PoolId);
        Assert.Contains("There is no element(Bowl Capacity:0/50) left in the pool!", AllLines);
    }

    [Fact]
    public void Threads_never_share_a_record()
    {
        ThreadPool<Vat>.Generate(1000, true, 0.5f, true);
        var vats = new System.Collections.Concurrent.ConcurrentBag<Vat>();
        Parallel.For(0, 5000, _ => vats.Add(ThreadPool<Vat>.Pop()!));
        var numbered = vats.Where(vat => vat is { PoolId: >= 0 }).ToArray();
        Assert.Equal(numbered.Length, numbered.Select(vat => vat.PoolId).Distinct().Count());
        Assert.False(ThreadPool<Pan>.Recycle(new Pan()));
    }

    [Fact]
    public void A_singleton_is_initialised_once()
    {
        Assert.Same(Lodge.Instance, Lodge.Instance);
        Assert.Equal(1, Lodge.Instance.Registrations);
        Lodge.Instance.Dispose();
        Assert.False(Lodge.Instance.Initialized);
    }
}
