using QV.Core.IO.Protocol;
using QV.Core.Utils;
using Simple.BehaviorTree;

namespace Game.Tests.home;

/// <summary>Behaviours run as their files say: in which order, and what stops them.</summary>
public class BehaviorTreeTests : GameTest, IBuiltInResources
{
    private static int files;

    private readonly IBuiltInResources? shipped = UtilsSAssets.BuiltInResources;
    private readonly string file = $"behaviours{files++}";
    private readonly BehaviorTree tree;
    private string text = "";

    public BehaviorTreeTests()
    {
        CBus.Instance.RegManager(nameof(PoolManager), new PoolManager(), Enum_System.OperationType.Clear);
        tree = new SceneObject("Somebody").Add<BehaviorTree>();
        UtilsSAssets.BuiltInResources = this;
    }

    private IEnumerable<string> Said => Logged.Where(line => line.Contains($":{file}:")).Select(line => line[^1..]);

    public override void Dispose()
    {
        UtilsSAssets.BuiltInResources = shipped;
        base.Dispose();
    }

    public TAsset? Load<TAsset>(string iPath) where TAsset : class => null;

    public string? LoadText(string iPath) => iPath == $"ai/{file}" ? text : null;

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
        tree.CallUpdate();
        Assert.Equal((said, result), (string.Concat(Said), tree.Root!.State));
        Assert.DoesNotContain(Logged, line => line.StartsWith("Error"));
        _ = rule;
    }

    [Fact]
    public void A_changed_answer_ends_what_came_after_it()
    {
        var isCalm = new CompareIntCA { interrupt = enInterrupt.failInterrtupt };
        isCalm.v1 = new Value<int>(0, enValueRegion.tree) { name = "noise" };
        Play(Of<SelectorCA>(Of<SequenceCA>(isCalm, Say("a"), new WaitCA { waitTime = new(1000, enValueRegion.constant) }), Say("b")), "noise");
        tree.CallUpdate();
        tree.CallUpdate();
        Assert.Equal("a", string.Concat(Said));

        tree.GetValue<int>("noise")!.ShareVal = 1;
        tree.CallUpdate();
        Assert.Equal("ab", string.Concat(Said));

        // After a restart with a reset, the value is the declared one.
        tree.Pause();
        tree.RePlay(true);
        Assert.Equal(0, tree.GetValue<int>("noise")!.ShareVal);
    }

    [Fact]
    public void Children_side_by_side_end_with_their_parent()
    {
        var isCalm = new CompareIntCA { interrupt = enInterrupt.failInterrtupt };
        isCalm.v1 = new Value<int>(0, enValueRegion.tree) { name = "noise" };
        var counted = Of<RunningCounterCA>(new WaitCA());
        counted.counter.name = "busy";
        Play(Of<SelectorCA>(Of<SequenceCA>(isCalm, Of<ParallelCA>(counted, Say("a"))), new WaitCA()), "noise", "busy");
        tree.CallUpdate();
        tree.CallUpdate();
        Assert.Equal(("a", 1), (string.Concat(Said), tree.GetValue<int>("busy")!.ShareVal));

        tree.GetValue<int>("noise")!.ShareVal = 1;
        tree.CallUpdate();
        Assert.Equal(0, tree.GetValue<int>("busy")!.ShareVal);
    }

    [Fact]
    public void A_behaviour_that_never_rests_leaves_time_for_others()
    {
        Play(Repeat(-1, new SuccessCA()));
        tree.CallUpdate();
        tree.CallUpdate();
        Assert.True(tree.IsPlaying);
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
        text = JsonMapper.ToJson(new BehaviorTreeFileCfg { trees = [behaviour] });
        tree.Play($"{file}:day");
    }
}
