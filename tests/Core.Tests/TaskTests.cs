using QV.Core.Utils;

namespace QV.Core.Tests;

public class TaskTests : CoreTest
{
    [Fact]
    public async Task Failures_are_reported_and_never_thrown()
    {
        await UtilsTask.RunTaskAsync(() => false, "X");
        bool? told = null;
        Assert.False(await UtilsTask.RunTaskAsync(() => false, succeeded => told = succeeded, ""));
        Assert.False(told);
        Assert.Equal(-1, await UtilsTask.RunTaskAsync(() => int.Parse("x"), "", null));
        Assert.Contains("UtilsTask::RunTaskAsync():Failed!(Tag:X - False)", AllLines);
        Assert.Contains("UtilsTask::RunTaskAsync():Completed!(Result:False)", AllLines);
        Assert.Contains("Exp:FormatException", AllLines);
    }

    [Theory]
    [InlineData(3, 3, 3, true)]
    [InlineData(3, 9, 3, false)]
    [InlineData(0, 1, 0, false)]
    public async Task Failed_work_is_retried(int tries, int succeedsAt, int runs, bool succeeds)
    {
        var (count, told) = (0, new List<bool>());
        await UtilsTask.RunTaskAsync(() => ++count == succeedsAt, () => false, told.Add, tries, "");
        Assert.Equal(runs, count);
        Assert.Equal([succeeds], told);
    }

    [Fact]
    public void Callbacks_run_in_the_callers_context()
    {
        var before = SynchronizationContext.Current;
        var posted = new BlockingContext();
        SynchronizationContext.SetSynchronizationContext(posted);
        try
        {
            var (worker, told) = (0, 0);
            var task = UtilsTask.RunTaskAsync(() =>
            {
                Thread.Sleep(20);
                worker = Environment.CurrentManagedThreadId;
                return true;
            }, _ => told = Environment.CurrentManagedThreadId, "");
            posted.RunOne();
            Assert.True(task.IsCompletedSuccessfully);
            Assert.Equal(Environment.CurrentManagedThreadId, told);
            Assert.NotEqual(worker, told);
        }
        finally
        {
            SynchronizationContext.SetSynchronizationContext(before);
        }
    }

    private sealed class BlockingContext : SynchronizationContext
    {
        private readonly System.Collections.Concurrent.BlockingCollection<Action> _waiting = [];

        public override void Post(SendOrPostCallback d, object? state) => _waiting.Add(() => d(state));

        public void RunOne()
        {
            Assert.True(_waiting.TryTake(out var work, 10_000));
            work();
        }
    }

    [Fact]
    public async Task Work_starts_after_waiting()
    {
        var checks = 0;
        Assert.True(await UtilsTask.RunTaskAsync(() => checks == 3, () => ++checks < 3, null, ""));
    }
}
