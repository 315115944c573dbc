using as3.loomMVC.gs;

namespace as3.Tests;

/// <summary>Calls of functions while their machine is running, asleep or paused.</summary>
public class ReentrantCallTests : ScriptTest
{
    private readonly GSAssemblerLite _assembler = new();
    private readonly GSVirtualMachine _vm;
    private readonly Host _host = new();

    public ReentrantCallTests() => _vm = new(_host, id: "vm");

    private const string Waiting = """
        main:
          $x = 1
          get "before"
          {0}
          set $register $reg
          add $x 1 => $x
          ret "end"
        double:
          $y = mul $__param0 2
          ret $y
        slow:
          $y = 5
          sleep 2
          notice "woke"
          ret $y
        broken:
          throw "boom"
        """;

    private MethodClosure Function(string name) => new DEZEFunctionShell(_vm, _vm.getPtrByLabel(name)).getCallback(1);

    private object? Start(string wait) => _vm.runScript(_assembler.assemble(Waiting.Replace("{0}", wait)), "main", null, false, null);

    private void Tick(int times)
    {
        for (var i = 0; i < times; i++)
            if (!_vm.isPaused)
                _vm.OEFEfficientShell();
    }

    [Theory]
    [InlineData("sleep 3", 3)]
    [InlineData("bp", 0)]
    [InlineData("pause", 0)]
    public void A_call_leaves_what_it_interrupts_as_it_was(string wait, int ticks)
    {
        Start(wait);
        var before = (_vm.getPtr(), _vm.sleepTimer, _vm.isPaused, _vm.reg, _vm.thisObj);
        Assert.Equal(8.0, Function("double").call(null, [4]));
        Assert.Equal("boom", Assert.Throws<Error>(() => Function("broken").call(null, [4])).Message);
        var other = _assembler.assemble("main:\n$z = 3\nadd $z $__param0\nret")!;
        Assert.Equal(10, _vm.runScript(other, "main", "another object", true, new(7)));
        Assert.Equal(before, (_vm.getPtr(), _vm.sleepTimer, _vm.isPaused, _vm.reg, _vm.thisObj));
        Assert.Equal(1, _vm.getMem("$x"));
        Tick(ticks);
        _vm.resume();
        Assert.Equal((false, 2, "before", "end"), (_vm.running, _vm.getMem("$x"), _vm.getMem("$register"), _vm.reg));
    }

    [Fact]
    public void A_script_sorts_by_its_own_function_and_goes_on() => Assert.Equal("1 2 3 | 4", _vm.runScript(_assembler.assemble("""
        main:
          createArr 3 1 2 => $list
          callback compare 2 => $compare
          callWith $list sort $compare
          callWith $list join " "
          add $reg " | " 4
          ret
        compare:
          sub $__param0 $__param1
          parseInt $reg
          ret
        """), "main", null, false, null));

    [Theory]
    [InlineData("sleep 1", 4)]
    [InlineData("bp", 3)]
    public void A_function_that_sleeps_lets_the_interrupted_run_continue_afterwards(string wait, int ticks)
    {
        Start(wait);
        Function("slow").call(null, [null]);
        Assert.Empty(_host.Notices);
        _vm.setReg("answer");
        Tick(ticks);
        Assert.Equal(["woke"], _host.Notices);
        _vm.resume();
        Assert.Equal((false, 2), (_vm.running, _vm.getMem("$x")));
        Assert.Equal(wait == "bp" ? "answer" : "before", _vm.getMem("$register"));
    }

    [Fact]
    public void A_function_that_sleeps_inside_an_instruction_goes_on_after_it()
    {
        _host.Run = () => Function("slow").call(null, [null]);
        Start("run");
        Assert.Equal((true, 0), (_vm.running, _host.Notices.Count));
        Tick(2);
        Assert.Equal((false, 2, "ran"), (_vm.running, _vm.getMem("$x"), _vm.getMem("$register")));
        Assert.Equal(["woke"], _host.Notices);
    }

    [Fact]
    public void A_command_that_pauses_and_resumes_at_once_goes_on_after_it()
    {
        _host.Run = () =>
        {
            _vm.pause();
            _vm.resume();
            _host.Notices.Add("done");
        };
        Start("run");
        Assert.Equal((false, "ran"), (_vm.running, _vm.getMem("$register")));
        Assert.Equal(["done"], _host.Notices);
    }

    [Fact]
    public void A_function_may_resume_what_it_interrupts()
    {
        Start("bp");
        _host.Run = () =>
        {
            _vm.setReg("answer");
            _vm.resume();
        };
        _vm.runScript(_assembler.assemble("main:\nrun\nret 1"), "main", null, true, null);
        Assert.Equal((false, "answer"), (_vm.running, _vm.getMem("$register")));
    }

    [Fact]
    public void A_command_may_clear_the_machine_and_fail()
    {
        _host.Run = () =>
        {
            _vm.clear();
            throw new Error("too late");
        };
        Start("sleep 1\n  run");
        Tick(1);
        Assert.Contains(Lines, line => line.StartsWith("LoomMVC(R)::发生致命错误：too late"));
    }

    [Fact]
    public void Failures_are_placed_where_they_happened()
    {
        Start("sleep 3");
        Assert.Throws<Error>(() => Function("broken").call(null, [1]));
        Assert.Equal(_vm.getPtrByLabel("broken") + 1, _vm.failedAt.Instruction);
        Assert.NotEqual(_vm.getPtr(), _vm.failedAt.Instruction);
    }

    [Fact]
    public void A_rejected_script_is_rejected_again_and_leaves_the_machine_unchanged()
    {
        Start("sleep 1");
        var refused = _assembler.assemble("saveStack a")!;
        foreach (var asFunction in new[] { true, false, true })
            Assert.Equal("DEZE未注册对应#1 code=188的回调", Assert.Throws<Error>(() => _vm.runScript(refused, 1, null, asFunction, null)).Message);
    }

    private sealed class Host : GSCpu
    {
        public readonly List<object?> Notices = [];
        public Action? Run;

        public override object? exec(Seq<object?> args, int numArgs)
        {
            if (args[0] is "notice")
                Notices.Add(args[1]);
            else if (args[0] is "run")
                Run!();
            else
                return base.exec(args, numArgs);
            return "ran";
        }
    }
}
