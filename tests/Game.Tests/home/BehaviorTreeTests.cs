using QV.Core.IO.Protocol;
using QV.Core.Utils;
using Simple.BehaviorTree;

namespace Game.Tests.home;

/// <summary>Behaviours run as their files say: in which order, and what stops them.</summary>
public class BehaviorTreeTests : GameTest, IBuiltInResources
{
    private static int _files;

    private readonly IBuiltInResources? _shipped = UtilsSAssets.BuiltInResources;
    private readonly string _file = $"behaviours{_files++}";
    private readonly BehaviorTree _tree;
    private string _text = "";

    public BehaviorTreeTests()
    {
        CBus.Instance.RegManager(nameof(PoolManager), new PoolManager(), Enum_System.OperationType.Clear);
        _tree = new SceneObject("Somebody").Add<BehaviorTree>();
        UtilsSAssets.BuiltInResources = this;
    }

    private IEnumerable<string> Said => Logged.Where(line => line.Contains($":{_file}:")).Select(line => line[^1..]);

    public override void Dispose()
    {
        UtilsSAssets.BuiltInResources = _shipped;
        base.Dispose();
    }

    public TAsset? Load<TAsset>(string path) where TAsset : class => null;

    public string? LoadText(string path) => path == $"ai/{_file}" ? _text : null;

    public static TheoryData<string, NodeCA, string, enNodeState> Orders => new()
    {
        { "a sequence ends with a failure", Of<SequenceCA>(Say("a"), new FailureCA(), Say("b")), "a", enNodeState.failure },
        { "a selector ends with a success", Of<SelectorCA>(new FailureCA(), Say("a"), Say("b")), "a", enNodeState.success },
        { "a skipped child counts for nothing", Of<SelectorCA>(new SuccessCA { ingore = true }), "", enNodeState.failure },
        { "a repeater repeats all", Repeat(3, Say("a"), Say("b")), "ababab", enNodeState.success },
        { "a failure ends only its round", Repeat(2, Say("a"), new FailureCA(), Say("b")), "aa", enNodeState.failure },
        { "an inverter turns round", Of<InverterCA>(Say("a")), "a", enNodeState.failure },
        { "one of several is drawn", Of<RandomSelectCA>(Say("a")), "a", enNodeState.success },
    };

    [Theory, MemberData(nameof(Orders))]
    public void Children_run_in_their_order(string rule, NodeCA root, string said, enNodeState result)
    {
        Play(root);
        _tree.CallUpdate();
        Assert.Equal((said, result), (string.Concat(Said), _tree.Root!.State));
        Assert.DoesNotContain(Logged, line => line.StartsWith("Error"));
        _ = rule;
    }

    [Fact]
    public void A_changed_answer_ends_what_came_after_it()
    {
        var isCalm = new CompareIntCA { interrupt = enInterrupt.failInterrtupt };
        isCalm.v1 = new Value<int>(0, enValueRegion.tree) { name = "noise" };
        Play(Of<SelectorCA>(Of<SequenceCA>(isCalm, Say("a"), new WaitCA { waitTime = new(1000, enValueRegion.constant) }), Say("b")), "noise");
        _tree.CallUpdate();
        _tree.CallUpdate();
        Assert.Equal("a", string.Concat(Said));

        _tree.GetValue<int>("noise")!.ShareVal = 1;
        _tree.CallUpdate();
        Assert.Equal("ab", string.Concat(Said));

        // After a restart with a reset, the value is the declared one.
        _tree.Pause();
        _tree.RePlay(true);
        Assert.Equal(0, _tree.GetValue<int>("noise")!.ShareVal);
    }

    [Fact]
    public void Children_side_by_side_end_with_their_parent()
    {
        var isCalm = new CompareIntCA { interrupt = enInterrupt.failInterrtupt };
        isCalm.v1 = new Value<int>(0, enValueRegion.tree) { name = "noise" };
        var counted = Of<RunningCounterCA>(new WaitCA());
        counted.counter.name = "busy";
        Play(Of<SelectorCA>(Of<SequenceCA>(isCalm, Of<ParallelCA>(counted, Say("a"))), new WaitCA()), "noise", "busy");
        _tree.CallUpdate();
        _tree.CallUpdate();
        Assert.Equal(("a", 1), (string.Concat(Said), _tree.GetValue<int>("busy")!.ShareVal));

        _tree.GetValue<int>("noise")!.ShareVal = 1;
        _tree.CallUpdate();
        Assert.Equal(0, _tree.GetValue<int>("busy")!.ShareVal);
    }

    [Fact]
    public void A_behaviour_that_never_rests_leaves_time_for_others()
    {
        Play(Repeat(-1, Say("a"), Say("b")));
        _tree.CallUpdate();
        _tree.CallUpdate();
        Assert.True(_tree.IsPlaying);
        Assert.DoesNotContain("bb", string.Concat(Said));
    }

    [Fact]
    public void A_repeated_condition_is_watched_once()
    {
        // Each check of a condition with an unknown interrupt leaves a line in the log.
        const enInterrupt Unknown = (enInterrupt)9;
        Play(Repeat(-1, new CompareIntCA { interrupt = Unknown }, new CompareBoolCA { interrupt = Unknown }));
        _tree.CallUpdate();
        Assert.DoesNotContain(Logged, line => line.Contains("未知的中断类型"));
        _tree.CallUpdate();
        Assert.Equal(2, Logged.Count(line => line.Contains("未知的中断类型")));
    }

    [Fact]
    public void An_object_is_found_again_in_the_next_scene()
    {
        var lamp = new SceneObject("Lamp");
        Play(new IsActiveSelfCA { go = new() { path = "Lamp" } });
        _tree.CallUpdate();
        Assert.Equal(enNodeState.success, _tree.Root!.State);
        lamp.DestroyNow();
        _ = new SceneObject("Lamp");
        _tree.CallUpdate();
        Assert.Equal(enNodeState.success, _tree.Root.State);
    }

    [Fact]
    public void Ten_times_a_second_is_often_enough()
    {
        Play(Say("a"));
        for (var frame = 0; frame < 63; frame++)
            GameLoop.Frame(1 / 60f);
        Assert.InRange(Said.Count(), 8, 10);
        Clock.Scale = 0;
        var before = Said.Count();
        for (var frame = 0; frame < 60; frame++)
            GameLoop.Frame(1 / 60f);
        Assert.Equal(before, Said.Count());
    }

    private static LogCA Say(string word) => new() { log = new(word, enValueRegion.constant) };

    private static RepeaterCA Repeat(int times, params NodeCA[] children)
    {
        var record = Of<RepeaterCA>(children);
        record.loop.v = times;
        return record;
    }

    private static TRecord Of<TRecord>(params NodeCA[] children) where TRecord : ParentNodeCA, new() => new() { children = [.. children] };

    private void Play(NodeCA root, params string[] numbers)
    {
        var behaviour = new BehaviorTreeCfg { name = "day", root = root };
        behaviour.valueMgrCfg.m_value = [.. numbers.Select(name => new Value<int>(0, enValueRegion.constant) { name = name })];
        _text = JsonMapper.ToJson(new BehaviorTreeFileCfg { trees = [behaviour] });
        _tree.Play($"{_file}:day");
    }
}
