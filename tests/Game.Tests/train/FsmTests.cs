using Plume;

namespace Game.Tests.train;

public class FsmTests
{
    private readonly List<string> _heard = [];

    private sealed class Noted(string name, List<string> heard) : FsmState
    {
        public override void OnEnter() => heard.Add("+" + name);

        public override void OnLeave() => heard.Add("-" + name);

        public override void OnDestroy() => heard.Add("x" + name);
    }

    [Fact]
    public void A_machine_changes_once_unless_it_is_forced_and_ends_all_its_states()
    {
        var machine = new Fsm([new Noted("a", _heard), new Noted("b", _heard)]);
        Assert.Equal(-1, machine.CurrStateType);
        machine.OnUpdate();
        machine.ChangeState(0, false);
        machine.ChangeState(0, false);
        machine.ChangeState(0, true);
        machine.ChangeState(1, false);
        machine.Dispose();
        Assert.Equal(["+a", "-a", "+a", "-a", "+b", "-b", "xa", "xb"], _heard);
        Assert.Equal((1, null), (machine.CurrStateType, machine.GetState(0)));
    }

    [Fact]
    public void What_nobody_has_left_reads_as_nothing()
    {
        var machine = new Fsm([]);
        machine.SetData("rushTime", 2f);
        Assert.Equal((2f, 0, false, null), (machine.GetData<float>("rushTime"), machine.GetData<int>("FailId"), machine.GetData<bool>("isRushReduce"), machine.GetData<string>("Anim")));
        Assert.Throws<InvalidCastException>(() => machine.GetData<int>("rushTime"));
        machine.RemoveKey("rushTime");
        Assert.Equal(0, machine.GetData<float>("rushTime"));
    }
}
