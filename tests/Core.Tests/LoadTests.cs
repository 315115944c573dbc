using Engine;
using QV.Core.Counter;
using QV.Core.Counter.Protocol;
using QV.Core.Load.Data;
using QV.Core.Load.Pool;
using QV.Core.Load.Protocol.Data;
using QV.Core.Load.Protocol.Signal;
using QV.Core.Load.Signal;
using QV.Core.Settings.Data;

namespace QV.Core.Tests;

public class LoadTests : CoreTest
{
    private sealed class Box : IResourceBundle
    {
        public List<bool> Unloads { get; } = [];

        public void Unload(bool unloadAll) => Unloads.Add(unloadAll);
    }

    private static (AbInfo Record, Box Box) Bundle(string key, LoadOptions options, float coolTime = 10)
    {
        var (record, box) = (new AbInfo(), new Box());
        record.SetInfo(key, (int)options, false, true, coolTime);
        record.SetAb(BundleType.Normal, box, false);
        record.UpdateDepends([]);
        return (record, box);
    }

    [Fact]
    public void Counters_report_when_they_finish()
    {
        var states = new List<CounterState>();
        var counter = TimeCounter.Create((_, _, _, state, _) => states.Add(state), 3, CounterMode.CountDown, false, 10_000_000);
        Assert.False(counter.Update(1));
        counter.Start();
        counter.Pause();
        Assert.False(counter.Update(1));
        counter.Resume();
        Assert.Equal([false, false, true, false], Enumerable.Range(0, 4).Select(_ => counter.Update(1)));
        Assert.Equal([CounterState.End], states);
        var loop = TimeCounter.Create((_, _, _, state, _) => states.Add(state), 2, CounterMode.CountUp, true, 0);
        loop.Start();
        Assert.Equal([false, false, false], Enumerable.Range(0, 3).Select(_ => loop.Update(1)));
        Assert.Equal((1f, true, 100L), (loop.Value, loop.IsCounting, loop.Interval));
        // Each round has an end.
        Assert.Equal(2, states.Count(static state => state == CounterState.End));
    }

    [Fact]
    public void Signals_reach_the_listeners_of_their_key()
    {
        var heard = new List<SignalType>();
        Assert.False(SignalPipe.NotifyTarget(SignalGroupType.Scene, "k", SignalType.Use));
        Assert.False(SignalPipe.Subscribe(SignalGroupType.Scene, "", heard.Add));
        Assert.True(SignalPipe.Subscribe(SignalGroupType.Scene, "k", heard.Add));
        Assert.True(SignalPipe.Subscribe(SignalGroupType.Scene, "k", heard.Add));
        Assert.True(SignalPipe.UnSubscribe(SignalGroupType.Scene, "k", heard.Add));
        Assert.True(SignalPipe.NotifyTarget(SignalGroupType.Scene, "k", SignalType.Unload));
        Assert.Equal([SignalType.Unload], heard);
        Assert.Contains("SignalPipe::Notify():Unload", AllLines);
    }

    [Fact]
    public void Content_is_released_after_its_last_use()
    {
        var (record, box) = Bundle("auto", LoadOptions.Auto);
        var heard = new List<SignalType>();
        SignalPipe.Subscribe(SignalGroupType.AssetBundle, "auto", heard.Add);
        record.Use();
        record.Use();
        record.UnUse(false);
        Assert.Empty(box.Unloads);
        record.UnUse(false);
        Assert.Equal([true], box.Unloads);
        Assert.Equal([SignalType.Use, SignalType.Use, SignalType.UnUse, SignalType.Unload, SignalType.UnUse], heard);

        var (lamp, oil) = (Bundle("lamp", LoadOptions.Auto), Bundle("oil", LoadOptions.Auto));
        lamp.Record.UpdateDepends([oil.Record]);
        oil.Record.UpdateDepends([lamp.Record]);
        lamp.Record.Use();
        Assert.Empty(oil.Box.Unloads);
        lamp.Record.UnUse(false);
        Assert.Equal((1, 1), (lamp.Box.Unloads.Count, oil.Box.Unloads.Count));

        var (reused, held) = Bundle("before", LoadOptions.Auto);
        reused.Clear();
        reused.SetInfo("after", (int)LoadOptions.Auto, false, true, 10);
        reused.UnUse(true);
        Assert.Empty(held.Unloads);

        var (immortal, kept) = Bundle("immortal", LoadOptions.Auto);
        immortal.UpgradeLoadOptions((int)LoadOptions.Immortal);
        immortal.UnUse(true);
        Assert.Empty(kept.Unloads);
    }

    [Theory]
    [InlineData("delay")]
    [InlineData("")]
    public void Each_use_restarts_the_delay_before_the_release(string key)
    {
        var (record, box) = Bundle(key, LoadOptions.Delay);
        record.UnUse(false);
        record.UpdateTime(4);
        record.UpdateTime(4);
        record.Use();
        record.UpdateTime(9);
        Assert.Empty(box.Unloads);
        record.UpdateTime(1);
        Assert.Equal([true], box.Unloads);
        Assert.True(record.IsCountDown);
        record.SetAb(BundleType.Normal, box, false);
        record.Clear();
        Assert.Single(box.Unloads);
    }

    [Fact]
    public void Assets_of_other_kinds_are_refused()
    {
        var record = new AssetInfo<AudioMixer>();
        record.SetAsset(new(), LoadFrom.Resource, true);
        Assert.Throws<QV.Core.Load.Data.UnknownAssetTypeException>(() => record.UnUse(true));
    }

    [Fact]
    public void The_pool_lists_the_records_in_use()
    {
        Assert.Null(LoadPool.Create(null));
        var pool = LoadPool.Create(new LoadPoolSizeSettings())!;
        var record = pool.GenAsset<TextAsset>("a.txt", (int)LoadOptions.Auto, null, false, 1)!;
        Assert.Same(record, pool.Assets["a.txt"]);
        Assert.Throws<ArgumentException>(() => pool.GenTextAsset("a.txt", 2, null, false, 1));
        Assert.True(pool.RecycleTextAsset(record));
        Assert.Empty(pool.Assets);
        Assert.Throws<QV.Core.Load.Pool.UnknownAssetTypeException>(() => pool.GenAsset<Serializable.SAsset>("a.asset", 2, null, false, 1));

        var template = pool.GenAsset<Template>("a.prefab", (int)LoadOptions.Auto, null, false, 1)!;
        Assert.True(pool.RecycleTemplateAsset(template));
        var made = pool.GenTemplateEntity("a.prefab", (int)LoadOptions.Auto, false, 1)!;
        var thing = new SceneObject("thing");
        made.SetEntity(thing, 7, LoadFrom.Resource);
        pool.Entities.Add(7, made);
        made.UnUse(false);
        Assert.Null(made.Entity);
        Assert.True(pool.RecycleTemplateEntity(made));
        Assert.Empty(pool.Entities);
    }
}
