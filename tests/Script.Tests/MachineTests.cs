using as3.loomMVC.gs;

namespace as3.Tests;

public class MachineTests : ScriptTest
{
    private readonly GSAssemblerLite _assembler = new();

    private object? Run(string text, GSVirtualMachine? vm = null) => (vm ?? new(new Echo())).runScript(_assembler.assemble(text));

    [Theory]
    [InlineData("get 5", 5)]
    [InlineData("add 1 2 3", 6)]
    [InlineData("sub 5 -2", 7.0)]
    [InlineData("$a = 2\nadd $a, 3 , 4", 9)]
    [InlineData("set $a 2\n$b = mul $a 3 // twice \"it\"\nret $b", 6.0)]
    [InlineData("set $a 2\nadd $a*(3+1)-1 1\nret", 8.0)]
    [InlineData("add \"a//b\" \"\\n\" => $text\nret $text", "a//b\n")]
    [InlineData("$o = createObj x 1 y 2\nselfAdd $o.x 4\nget $o.x", 5)]
    [InlineData("set $o.x 3", 3)]
    [InlineData("createArr 7 8 9 => $list\nget $list.1", 8)]
    [InlineData("$s = \"x\"\nhello $s 2", "hello:x,2")]
    [InlineData("\"hello\" \"x\"", "hello:x")]
    [InlineData("get 7\nand $true $reg", true)]
    [InlineData("cgf substr 1 2", "bc")]
    [InlineData("get 5\ninject $kept\nget 1\nadd 1 $kept", 6)]
    [InlineData("$first = 3\nget 5\ninject $kept\nget 1\nadd 1 $kept\ninject $kept\nget 1\nadd $first $kept", 9)]
    [InlineData("createVector Number 1 1 2.5 => $v\n$v.0 = 3\nadd $v.0 $v.1", 5.5)]
    [InlineData("get 1\nadd 'x'+$reg+'px' \"\"", "x1px")]
    [InlineData("set $c \"as3.loomMVC.gs.GSVirtualMachine\"\ngetc $c definitionDic.Keys.Count\ngt $reg 0", true)]
    [InlineData("for $i 0 2\nadd $null $o.Keys.Count\nset $a $reg\nadd $o.Keys.Count $null\nendFor\nget $a", "null0")]
    public void One_result(string text, object expected)
    {
        var vm = new GSVirtualMachine(new Echo()) { reg = "abcd" };
        vm.setMem("$o", FlashCore.createObject());
        Assert.Equal(expected, Run(text, vm));
    }

    [Theory]
    [InlineData(1, "one")]
    [InlineData(2, "two")]
    [InlineData(3, "many")]
    public void Branches(int value, string expected)
    {
        const string Text = """
            $o = createObj limit 2
            if $n == 1
              set $r "one"
            elseif $n $o.limit
              set $r "two"
            else
              set $r "many"
            endIf
            ret $r
            """;
        var vm = new GSVirtualMachine();
        vm.setMem("$n", value);
        Assert.Equal(expected, Run(Text.Replace("$n == 1", "$n 1"), vm));
        Assert.Equal(expected, Run(Text.Replace("if $n == 1", "if $n \"==\" 1"), vm));
    }

    [Theory]
    [InlineData("for $i 0 4", "endFor", "0123")]
    [InlineData("for $i 4 4", "endFor", "")]
    [InlineData("synfor $i 0 4", "endFor", "0123")]
    [InlineData("get 4\nfor $i 0 $reg", "endFor", "0123")]
    [InlineData("for $i 0 $o.end+1", "endFor", "0123")]
    [InlineData("get $o\nfors $i", "endFors", "endother")]
    [InlineData("get $o\nsynfors $i", "endFors", "endother")]
    [InlineData("get $o\nfors $i\nendFors\nget $o\nfors $i", "endFors", "endother")]
    [InlineData("set $i x\nloop 3", "endLoop", "xxx")]
    public void Loops(string head, string end, string expected) => Assert.Equal(expected, Run($"""
        $o = createObj end 3 other 1
        set $r ""
        {head}
          selfAdd $r $i
        {end}
        ret $r
        """));

    [Theory]
    [InlineData("if 1\nif 0\nnop\nendIf\nendIf", "")]
    [InlineData("if 1\nselfAdd $r a\nif 0\nnop\nendIf\nelseif $o.end 3\nselfAdd $r b\nendIf", "a")]
    [InlineData("for $i 0 $o.end\nselfAdd $r $i\nif 0\nnop\nendIf\nendFor", "012")]
    public void Structures_can_end_together(string text, string expected) =>
        Assert.Equal(expected, Run($"$o = createObj end 3\nset $r \"\"\n{text}\nret $r"));

    [Fact]
    public void Loops_can_be_left_and_cut_short() => Assert.Equal("0 2 3 |", Run("""
        set $r ""
        for $i 0 10
          switch $i
            case 1
              continue
            case 4
              set $done $true
              break
          endSwitch
          jef $done
          jmp go
          break
          lab go
          selfAdd $r $i
          selfAdd $r " "
        endFor
        selfAdd $r "|"
        ret $r
        """));

    [Fact]
    public void Loops_over_keys_stay_apart_after_a_recursive_one() => Assert.Equal("aa ab ba bb ", Run("""
        main:
          $o = createObj a 1 b 2
          set $isFirst $true
          call visit
          set $r ""
          get $o
          fors $i
            get $o
            fors $j
              add $r $i $j " " => $r
            endFors
          endFors
          ret $r
        visit:
          get $o
          fors $k
            if $isFirst
              set $isFirst $false
              call visit
            endIf
          endFors
          ret
        """));

    [Fact]
    public void A_loop_over_keys_ends_with_the_recursive_one_that_shares_its_variables() => Assert.Equal("vvvxv", Run("""
        main:
          $o = createObj a 1 b 2 c 3
          set $r ""
          set $isFirst $true
          call visit
          ret $r
        visit:
          get $o
          fors $k
            if $isFirst
              set $isFirst $false
              call visit
              get $o
              fors $j
                selfAdd $r "x"
                break
              endFors
            endIf
            selfAdd $r "v"
          endFors
          ret
        """));

    [Theory]
    [InlineData("synfor $i 0 4", "endFor")]
    [InlineData("get $o\nsynfors $i", "endFors")]
    public void Synchronous_loops_can_return_and_call(string head, string end)
    {
        Assert.Equal("found", Run($"""
            $o = createObj a 1 b 2 c 3
            {head}
              get "going on"
              if $true
                ret "found"
              endIf
              get "too far"
            {end}
            ret "after"
            """));
        Assert.Equal("caught 2", Run($"""
            main:
              $o = createObj a 1 b 2
              set $n 0
              {head.Replace("4", "2")}
                try $e risky handler
              {end}
              add "caught " $n
              ret
            risky:
              throw "slip"
            handler:
              selfAdd $n 1
              ret
            """));
        Assert.Equal("after xx", Run($"""
            main:
              $o = createObj a 1 b 2
              set $r "after "
              {head.Replace("4", "2")}
                call more
              {end}
              ret $r
            more:
              selfAdd $r "x"
              ret
            """));
    }

    [Fact]
    public void Functions_call_each_other()
    {
        const string Text = """
            main:
              call double 4
              call add3 $reg 1
              ret $reg
            double:$x
              mul $x 2
              ret
            add3:$a,$b
              add $a $b 3
              ret
            """;
        var vm = new GSVirtualMachine();
        Assert.Equal(12.0, vm.runScript(_assembler.assemble(Text), "main", null, false, null));
        Assert.Equal("GSVirtualMachine::找不到代码开始标签x",
            Assert.Throws<Error>(() => vm.runScript(_assembler.assemble(Text), "x", null, false, null)).Message);
        vm.runScript(_assembler.assemble("callback twice\nret\ntwice:\nmul $__param0 2\nret"));
        var twice = (MethodClosure)vm.reg!;
        Assert.Equal((10.0, 10.0), (twice.call(null, [5]), twice.call(null, [new object?[] { 5 }])));
        // An event takes both as listeners.
        Assert.False(MethodClosure.equals(twice, new DEZEFunctionShell(vm, 1).getCallback(-1)));
    }

    [Fact]
    public void Random_numbers_reach_both_ends_of_their_range() =>
        Assert.Equal([1, 2, 3], Enumerable.Range(0, 200).Select(_ => Convert.ToInt32(Run("randomInt 1 3"))).Distinct().Order());

    [Theory]
    [InlineData("set $x 1", "tried, done, after")]
    [InlineData("throw \"boom\"", "tried, caught boom, done, after")]
    [InlineData("throw \"worse\"", "tried, caught worse, done, failed worse")]
    public void Errors_are_caught_by_the_script_even_after_a_sleep(string risk, string expected)
    {
        var text = $"""
        set $r "tried"
        try $outer all failed
        ret $r
        all:
          try $e risky handler last
          selfAdd $r ", after"
          ret
        risky:
          {risk}
          ret
        handler:
          selfAdd $r ", caught "
          selfAdd $r $e.message
          if $e.message "worse"
            throw $e
          endIf
          ret
        last:
          selfAdd $r ", done"
          ret
        failed:
          selfAdd $r ", failed "
          selfAdd $r $outer.message
          ret
        """;
        Assert.Equal(expected, Run(text));
        var vm = new GSVirtualMachine();
        Run(text.Replace("          selfAdd", "          sleep 1\n          selfAdd").Replace(risk, "sleep 1\n" + risk), vm);
        Assert.True(vm.running);
        while (vm.running)
            vm.OEFEfficientShell();
        Assert.Equal(expected, vm.reg);
    }

    [Theory]
    [InlineData("call again")]
    [InlineData("try $e again again")]
    [InlineData("callback again\napply")]
    [InlineData("subThread again")]
    public void A_function_that_calls_itself_for_ever_fails(string call)
    {
        var vm = new GSVirtualMachine();
        Assert.Throws<InstructionException>(() => Run($"call again\nret\nagain:\n{call}\nret", vm));
        vm.shut();
        Assert.Equal(5, Run("get 5", vm));
    }

    [Fact]
    public void Sleeps_pauses_and_ends()
    {
        var vm = new GSVirtualMachine(new Echo());
        var ended = 0;
        vm.setEndCallback(new ActionClosure0(null, () => ended++));
        Run("set $n 1\nsleep 2\nset $n 2\nwait\nset $n $reg\nbp\nset $n 9", vm);
        Assert.Equal((1, true, 0), (vm.getMem("$n"), vm.running, ended));
        vm.OEFEfficientShell();
        Assert.Equal(1, vm.getMem("$n"));
        vm.OEFEfficientShell();
        Assert.Equal((2, true), (vm.getMem("$n"), vm.isPaused));
        vm.setReg("answer");
        vm.resume();
        Assert.Equal(("answer", 0), (vm.getMem("$n"), ended));
        vm.resume();
        Assert.Equal((9, false, 1), (vm.getMem("$n"), vm.running, ended));
        Run("callback note\nret $reg\nnote:\nset $noted $__param0\nret", vm);
        var other = new GSVirtualMachine();
        other.setEndCallback((MethodClosure)vm.reg!, "ended");
        Run("ret", other);
        Assert.Equal("ended", vm.getMem("$noted"));
    }

    [Fact]
    public void Sub_threads_run_on_their_own_machines()
    {
        var vm = new GSVirtualMachine(id: "main");
        Assert.Equal(7, Run("set $n 1\nsubThread other\nsubThread other $false\nret $n\nother:\nset $n 7\nsleep 5\nret", vm));
        Assert.Equal(["main_0", "main_1"], vm.subThreadVMs.Keys);
        vm.shutTree();
        Assert.Empty(vm.subThreadVMs.Keys);
        vm.subThread(vm.getPtrByLabel("other"), "twin");
        var first = (GSVirtualMachine)vm.subThreadVMs["twin"]!;
        vm.subThread(vm.getPtrByLabel("other"), "twin");
        first.shut();
        Assert.Equal(["twin"], vm.subThreadVMs.Keys);
    }

    [Fact]
    public void Scripts_inherit_from_others()
    {
        var vm = new GSVirtualMachine(new Echo());
        var child = _assembler.assemble("callSuper greet \"you\"")!;
        vm.extendFromScript(_assembler.assemble("greet:\nhello $__param0\nret")!, child);
        Assert.Equal("hello:you", vm.runScript(child));
        vm.setCpu(new GSCpu());
        Assert.Throws<UnknownCommandError>(() => vm.runScript(child));

        var next = _assembler.assemble("try $e risky handler\ncallSuper read\nret\nrisky:\ncallSuper keep\nret\nhandler:\nret")!;
        vm.extendFromScript(_assembler.assemble("keep:\nset $kept 5\nthrow \"slip\"\nread:\nret $kept")!, next);
        Assert.Equal(5, vm.runScript(next));
        var latest = GSVirtualMachine.currentVM;
        vm.clear();
        var last = _assembler.assemble("callSuper read")!;
        vm.extendFromScript(_assembler.assemble("read:\nret $other")!, last);
        Assert.Null(vm.runScript(last));
        Assert.Same(latest, GSVirtualMachine.currentVM);
    }

    [Fact]
    public void Errors_name_their_position()
    {
        Assert.Equal("DEZE无法解释的命令nonsense", Assert.Throws<UnknownCommandError>(() => Run("nonsense 1", new(new GSCpu()))).Message);
        Assert.Contains("_selfSub2 L2", Assert.Throws<InstructionException>(() => Run("set $a 1\nselfSub $a 1")).Message);
        Assert.Equal("DEZE未注册对应#1 code=188的回调", Assert.Throws<Error>(() => Run("saveStack a")).Message);
        Assert.Equal("case和caseEnd数量不匹配", Assert.Throws<Error>(() => Run("//[useMeta]\nget 1 //[note]\nif 1")).Message);
        Assert.Equal(1, Run("get 1"));
        foreach (var line in new[] { "selfAdd a 1", "set 5 1", "set 5" })
            Assert.Contains("的第一参数必须是变量", Assert.Throws<Error>(() => Run(line)).Message);
        var old = _assembler.assemble("get 1")!;
        AssembledScript.Meta(old)["version"] = 4001000;
        Assert.Equal("DEZE版本4.2.3无法执行较老版本脚本4.1.0", Assert.Throws<Error>(() => new GSVirtualMachine().runScript(old)).Message);
    }

    [Fact]
    public void Numbers_of_another_kind_are_refused()
    {
        var vm = new GSVirtualMachine();
        vm.setMem("$top", 1u << 31);
        Assert.Equal(1u, Run("b_right $top 31", vm));
        foreach (var text in new[] { "b_and 5 3", "createVector int 1 2.5" })
            Assert.Throws<InstructionException>(() => Run(text));
    }

    [Fact]
    public void Later_errors_are_reported()
    {
        var vm = new GSVirtualMachine(id: "vm");
        Run("set $a \"long, long text\"\n$o = createObj x 1\nsleep 1\nthrow \"late\"", vm);
        vm.setMem("$when", DateTime.Now);
        vm.OEFEfficientShell();
        Assert.Contains(Lines, line => line.StartsWith("vm/#0##-1") && line.EndsWith("||\"long， long ,[as3.AS3DynamicObject,[System.DateTime,"));
        Assert.Contains(Lines, line => line.StartsWith("LoomMVC(R)::发生致命错误：late"));
    }

    [Fact]
    public void A_run_goes_on_if_the_next_script_is_rejected()
    {
        var vm = new GSVirtualMachine();
        Run("call wait\nret 5\nwait:\nsleep 1\nret", vm);
        Assert.Throws<Error>(() => Run("saveStack a", vm));
        vm.OEFEfficientShell();
        Assert.Equal(5, vm.reg);
    }

    [Fact]
    public void Variables_stay_apart()
    {
        var script = _assembler.assemble("set $a 1\nsleep 1\nadd $a $late")!;
        GSVirtualMachine one = new(new Echo()), two = new(new Echo());
        one.runScript(script);
        two.runScript(script);
        one.setMem("$first", "first");
        two.setMem("$second", "second");
        Assert.Equal((null, "second"), (two.getMem("$first"), two.getMem("$second")));
        Assert.Equal((1, "first", null), (one.getMem("$a"), one.getMem("$first"), one.getMem("$second")));
    }

    [Fact]
    public void An_error_report_keeps_all_variables()
    {
        var vm = new GSVirtualMachine();
        var script = _assembler.assemble("sleep 1\nthrow \"late\"\nget $kept")!;
        vm.runScript(script);
        vm.setMem("$kept", FlashCore.createObject());
        AssembledScript.Meta(script)["stackSize"] = 1;
        vm.OEFEfficientShell();
        vm.OEFEfficientShell();
        Assert.IsType<AS3DynamicObject>(vm.reg);
    }

    [Theory]
    [InlineData("set $a 7\ngetMem $a", 7)]
    [InlineData("set $a 1\ninto $a\nget $a", "written")]
    [InlineData("into 5", "done")]
    public void Host_commands_can_write_to_their_operands(string text, object expected) => Assert.Equal(expected, Run(text));

    [Fact]
    public void Excluded_names_are_kept_in_shared_operand_lists()
    {
        var script = _assembler.assemble("setp hp 1\nsetp hp 1\nsetp mp 1")!;
        var operands = (Seq<object?>)script[AssembledScript.Operands]!;
        operands[2] = operands[1];
        ((Seq<object?>)script[AssembledScript.Header]!)[AssembledScript.Comments] = FlashCore.createObject(1, new Array("[noEncrypt]" as object));
        GSEncrypter.getInstance().encryptScript(script, FlashCore.createObject("hp", "a", "mp", "b"));
        Assert.Equal(["hp", "hp", "b"], operands.Skip(1).Take(3).Select(list => ((Seq<object?>)list!)[0]));
    }

    [Fact]
    public void Values_left_in_operands_are_released()
    {
        var script = _assembler.assemble("main:\n$o = createObj x 1\nsetp $o 2\nret", new(true, false) { keepQuotePositions = true, echoOn = true })!;
        Assert.Equal("GSAssembler::需要释放引用位置1个", Lines[^1]);
        var vm = new GSVirtualMachine(new Echo());
        vm.runScript(script, "main", null, false, null);
        var operands = (Seq<object?>)script[AssembledScript.Operands]!;
        Assert.Contains(operands.OfType<Seq<object?>>(), list => list[0] is AS3DynamicObject);
        vm.releaseDirtyDic();
        Assert.DoesNotContain(operands.OfType<Seq<object?>>(), list => list[0] is AS3DynamicObject);
    }

    private sealed class Echo : GSCpu
    {
        public override object? exec(Seq<object?> args, int numArgs)
        {
            if (args[0] is "wait")
                getVM()!.pause();
            if (args[0] is "into")
            {
                setMemWithCpuOgArgs(1, "written");
                return "done";
            }
            return args[0] is "hello" ? "hello:" + string.Join(",", args.Skip(1)) : args[0] is "wait" ? null : base.exec(args, numArgs);
        }
    }
}
