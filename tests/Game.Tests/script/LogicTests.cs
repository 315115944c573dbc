using as3;
using R.MapEvent;

namespace Game.Tests.script;

public sealed class LogicTests : GameTest
{
    private readonly Logics _factory = new();
    private readonly LogicManager _manager = new();

    public LogicTests()
    {
        CBus.Instance.RegFactory("LogicFactory", _factory, Enum_System.OperationType.Clear);
        CBus.Instance.RegManager("LogicManager", _manager, Enum_System.OperationType.Clear);
        CBus.Instance.RegFactory("ConfigFactory", new ConfigFactory(), Enum_System.OperationType.Clear);
        CBus.Instance.RegManager("DataManager", new DataManager(), Enum_System.OperationType.Clear);
        CBus.Instance.InitParams();
        _manager.InitParams();
        LuaEnvironment.Expose(typeof(Entrance).Assembly);
    }

    public sealed class Wallet
    {
        public int coins = 3;
        public int Add(int more) => coins += more;
        public Action? Spent;
        public void Spend()
        {
            if (--coins > 0)
                Spent!();
        }
    }

    [Theory]
    [InlineData("1 + 2 * 3", 7)]
    [InlineData("(1 + 2) * 3", 9)]
    [InlineData("10 - 4 - 3", 3)]
    [InlineData("7 / 2", 3.5)]
    [InlineData("7 % 4", 3)]
    [InlineData("'lan' + \"tern\"", "lantern")]
    [InlineData("$param0.coins >= 3 && $reg == 5", true)]
    [InlineData("$param0.Add(2) * 2", 10)]
    [InlineData("$param0['coins'] + 1", 4)]
    [InlineData("!($reg == 5) || false", false)]
    [InlineData("$reg ~= 5", false)]
    [InlineData("'tern' in 'lantern'", true)]
    [InlineData("$reg in (4, $reg)", true)]
    [InlineData("!!$param0['coins']", true)]
    [InlineData("-5", -5.0)]
    [InlineData("$null", null)]
    public void Expressions_are_worked_out(string text, object? expected)
    {
        var run = _manager.CreateContext(null, false);
        (run.reg, run.paramArr) = (5, [new Wallet()]);
        Assert.Equal(expected, run.Eval(text, "object"));
    }

    [Theory]
    [InlineData("12", "int", 12)]
    [InlineData("$null", "string", "null")]
    [InlineData("1 + 1", "string", "2")]
    [InlineData("$null", "double", double.NaN)]
    public void Results_take_the_type_that_is_asked_for(string text, string type, object expected) =>
        Assert.Equal(expected, _manager.CreateContext(null, false).Eval(text, type));

    [Theory]
    [InlineData("(1 + 2", "1")]
    [InlineData("1 + 2)", "括号不对称")]
    [InlineData("$reg += 2", "不支持赋值符号")]
    public void A_wrong_expression_is_named(string text, string why) =>
        Assert.Contains(why, Assert.ThrowsAny<Exception>(() => _manager.CreateContext(null, false).Eval(text, "object")).Message);

    [Fact]
    public void Steps_keep_results_and_jump()
    {
        // Adds 1, 2, 3 … until the sum is at least 10.
        var more = _factory.Pattern("$param0 + $param1");
        var steps = _factory.Steps(
            new() { param0 = "0", returnTo = "$sum" },
            new() { param0 = "0", returnTo = "$i" },
            new() { label = "1", logic = more, param0 = "$i", param1 = "1", returnTo = "$i" },
            new() { logic = more, param0 = "$sum", param1 = "$i", returnTo = "$sum" },
            new() { logic = _factory.Condition("$param0 < 10", "=>1", ""), param0 = "$sum" },
            new() { param0 = "$sum" });
        Assert.Equal(10, Convert.ToInt32(Run(steps)));
    }

    [Fact]
    public void Steps_go_on_after_they_have_run_themselves()
    {
        var steps = (LogicBase)_factory.Produce(_factory.Steps(new() { param0 = "$param0.Spend()" }, new() { param0 = "$param0.Add(100)" }).id)!;
        var run = _manager.CreateContext(null, false);
        var wallet = new Wallet { Spent = () => steps.ExecuteInner(run, ["$param0"]) };
        run.reg = wallet;
        steps.ExecuteInner(run, ["$reg"]);
        Assert.Equal(300, wallet.coins);
    }

    [Fact]
    public void Steps_go_on_after_a_script_has_caught_an_error()
    {
        var broken = _factory.Steps(new LogicFVO { logic = Record("main:\nthrow \"slip\""), param0 = "2" });
        var careful = Record($"main:\ntry $e risky failed\nret\nrisky:\npushParam 3\napplyProduction {broken.id}\nret\nfailed:\nret");
        var steps = _factory.Steps(new() { logic = careful }, new() { param0 = "$param0" });
        Assert.Equal(1, Convert.ToInt32(Run(_factory.Steps(new LogicFVO { logic = steps, param0 = "1" }))));
    }

    [Theory]
    [InlineData("sleep 1")]
    [InlineData("set $b 1")]
    public void Steps_keep_results_after_a_script(string what)
    {
        object? seen = null;
        var wallet = new Wallet();
        foreach (var script in new[] { Record($"main:\n{what}\nret"), Script($"main:\n{what}\nret") })
        {
            var steps = _factory.Steps(
                new() { param0 = "3", returnTo = "$a" }, new() { logic = script }, new() { param0 = "$a + 1", returnTo = "$b" }, new() { param0 = "$param0.Add($b)" });
            var run = _manager.CreateContext(null, false);
            run.reg = wallet;
            seen = ((LogicBase)_factory.Produce(steps.id)!).ExecuteInner(run, ["$reg"]);
        }
        Assert.Equal(11, seen);
    }

    [Fact]
    public void Steps_that_never_end_are_stopped()
    {
        Exception? heard = null;
        var steps = (LogicBase)_factory.Produce(_factory.Steps(new LogicFVO { label = "again", param0 = "=>again" }).id)!;
        steps.OnApply(null, null, null, null, (_, failure) => heard = failure);
        Assert.Contains("出现死循环", heard?.Message);
    }

    [Fact]
    public void Members_are_set_and_called()
    {
        var wallet = new Wallet();
        var run = _manager.CreateContext(null, false);
        run.reg = wallet;
        _factory.Make<SetPropertyLogic>(new ReflectLogicCA { pattern = "$reg", callee = "coins", pattern2 = "4 + 4" }).ExecuteInner(run, []);
        run.reg = wallet;
        var call = new ReflectLogicCA { pattern = "$reg", callee = "Add", parameters = [new() { paramPattern = "1 + 1" }] };
        Assert.Equal((10, 10), (_factory.Make<CallPropertyLogic>(call).ExecuteInner(run, []), wallet.coins));
    }

    [Theory]
    [InlineData("System.String", typeof(string))]
    [InlineData("", null)]
    public void Classes_are_found_by_name(string name, Type? expected) =>
        Assert.Equal([expected], Apply(_factory.Add(new ReflectLogicCA { pattern = name }, "获得类")));

    [Fact]
    public void A_record_can_leave_its_run_open() =>
        Assert.Empty(Apply(_factory.Add(new ReflectLogicCA { pattern = "$this", callee = "asyn", pattern2 = "$true" }, "赋值")));

    [Fact]
    public void A_script_that_sleeps_ends_later()
    {
        object? result = null;
        var script = _factory.Make<LogicScript>(new LogicScriptCA { debug_scriptCache = "main:\n$a = 1\nsleep 3\nadd $a 41\nret" });
        script.ExecuteAsRootLogic(null, null, (_, value) => result = value);
        Assert.Null(result);
        for (var i = 0; i < 10; i++)
            OEF.Instance.Update();
        Assert.Equal(42, Convert.ToInt32(result));
    }

    [Fact]
    public void A_script_begins_at_the_label_that_it_is_called_with()
    {
        object? result = null;
        var script = _factory.Make<LogicScript>(new LogicScriptCA { debug_scriptCache = "main:\nret 1\nother:\nret 2" });
        script.ExecuteAsRootLogic(null, ["other"], (_, value) => result = value);
        Assert.Equal(2, Convert.ToInt32(result));
    }

    private static void Steps(int count)
    {
        for (var i = 0; i < count; i++)
            OEF.Instance.Update();
    }

    private List<object?> Apply(FactoryOrder record)
    {
        var told = new List<object?>();
        ((LogicBase)_factory.Produce(record.id)!).OnApply(
            null, null, (_, value) => told.Add(value), (_, _, _) => told.Add("cancelled"), (_, failure) => told.Add(failure.GetBaseException().Message));
        return told;
    }

    private FactoryOrder Script(string text) => _factory.Add(new LogicScriptCA { debug_scriptCache = text }, "逻辑脚本");

    private FactoryOrder Record(string text) => _factory.Add(new ExecuteScriptLogicCA { script = text }, "执行GS脚本");

    [Theory]
    [InlineData("applyProduction {0}\nset $heard $reg\nadd $heard \"!\"\nret", 0, "heard!")]
    [InlineData("sleep 2\napplyProduction {0}\nadd $reg \"!\"\nsleep 1\nret", 3, "heard!")]
    [InlineData("applyProduction {0}", 0, "heard")]
    public void A_script_goes_on_after_an_event_that_ends_at_once(string text, int steps, string expected)
    {
        var events = new Events();
        var told = Apply(Script("main:\n" + text.Replace("{0}", events.Id("end"))));
        Steps(steps);
        Assert.Equal([expected], told);
        Steps(5);
        Assert.Single(told);
    }

    [Theory]
    [InlineData("cancel", "left")]
    [InlineData("fail", "broken")]
    public void An_event_that_is_left_or_fails_ends_the_script(string what, string expected)
    {
        var told = Apply(Script($"main:\napplyProduction {new Events().Id(what)}\nsleep 1\nret \"went on\""));
        Steps(5);
        Assert.Equal([expected], told);
    }

    [Fact]
    public void A_record_that_sleeps_runs_to_its_end()
    {
        var slow = Record("main:\nsleep 2\nret \"slept\"");
        var (alone, inside) = (Apply(slow), Apply(Script($"main:\n$a = 1\napplyProduction {slow.id}\nadd $reg \" well \" $a\nret")));
        Steps(2);
        Assert.Equal(["slept", "slept well 1"], alone.Concat(inside));
        var twice = Apply(Script($"main:\napplyProduction {Script($"main:\napplyProduction {slow.id}\nadd $reg \"?\"\nret").id}\nadd $reg \"!\"\nret"));
        Steps(2);
        Assert.Equal(["slept?!"], twice);
    }

    [Theory]
    [InlineData("set $a 1\nthrow \"slip\"", "slip")]
    [InlineData("sleep 1\nthrow \"slip\"\nsleep 1", "slip")]
    [InlineData("applyProduction {slow}\nthrow \"slip\"", "slip")]
    [InlineData("applyProduction {slow}\nnonsense 1", "nonsense")]
    [InlineData("$a = 1\n$a = $a + 1", "$a")]
    [InlineData("sleep 1\nselfSub $a 1", "")]
    public void A_script_that_fails_ends_once(string text, string why)
    {
        var script = Script("main:\n" + text.Replace("{slow}", Record("main:\nsleep 2\nret").id.ToString()) + "\nret \"went on\"");
        var told = Apply(script);
        ((LogicBase)_factory.Produce(script.id)!).OnApply(null, null, null, null, null);
        Steps(5);
        Assert.Contains(why, Assert.IsType<string>(Assert.Single(told)));
        Assert.NotEqual("went on", told[0]);
        Assert.Contains(Logged, line => line.StartsWith("Error") && line.Contains("DEZE::L3"));
    }

    [Fact]
    public void Machines_forget_their_last_run()
    {
        Apply(Script("main:\nset $a \"somebody else's\"\nsleep 1\nret"));
        Steps(1);
        Assert.Equal([null], Apply(Script("main:\nret $b")));
    }

    [Fact]
    public void A_paused_script_waits_until_somebody_resumes_it()
    {
        var script = _manager.asm.assemble("main:\nsleep 1\npause\nsubThread other\nsleep 2\nret\nother:\nsleep 1\nset $a \"woke\"\nret")!;
        var vm = new as3.loomMVC.gs.GSVirtualMachine(id: "main");
        vm.runScript(script);
        Steps(9);
        Assert.True(vm.isPaused);
        vm.resume();
        Assert.Null(vm.getMem("$a"));
        Steps(1);
        Assert.Equal(("woke", true), (vm.getMem("$a"), vm.running));
        OEF.Instance.Clear();
        Steps(1);
        Assert.False(vm.running);
    }

    [Fact]
    public void A_patch_that_sleeps_is_left_alone()
    {
        var patches = RUZUManager.Instance!;
        patches.PushRawScript("slow", "main:\nset $n 1\nsleep 3\nadd $n 1 => $n\ntrace $n\nret\nquick:\nret \"quick\"\nbroken:\nget $n\nselfSub $n $this\nret");
        patches.AddPatch("slow", RUZUManager.PATCH_TYPE_RAW_GS, "slow");
        RUZUManager.BDBreak("slow", "main", this, null);
        Assert.Equal("quick", patches.RunPatch("slow", "quick", this, null));
        patches.RunPatch("slow", "broken", this, null);
        patches.TryRunGSString("main:\ntrace \"typed\"\nret", "console", "main", this, null, true);
        patches.TryRunGSString("main:\nthrow \"slip\"", "console", "main", this, null, true);
        Assert.Contains(Logged, line => line.Contains("typed"));
        Assert.Contains(Logged, line => line.Contains("BD脚本[slow/broken]执行出错P"));
        Steps(2);
        Assert.DoesNotContain(Logged, line => line.EndsWith("]:2"));
        Steps(1);
        Assert.Contains(Logged, line => line.EndsWith("]:2"));
    }

    [Fact]
    public void Scripts_end_with_their_scene()
    {
        var told = Apply(Script("main:\nsleep 2\nret 1"));
        Apply(Script($"main:\nloop 3\napplyProduction {Record("main:\nsleep 2\nret").id}\ntrace \"again\"\nendLoop\nret"));
        _manager.Clear();
        Steps(5);
        Assert.Empty(told);
        Assert.DoesNotContain(Logged, line => line.Contains("again"));
    }

    [Fact]
    public void A_callback_that_fails_is_reported()
    {
        var told = new List<string>();
        var one = (LogicBase)_factory.Produce(_factory.Pattern("1").id)!;
        one.OnApply(null, null, (_, _) => throw new InvalidOperationException("slip"), null, (_, failure) => told.Add(failure.Message));
        Assert.Equal(["slip"], told);
        one.OnApply(null, null, (_, _) => throw new InvalidOperationException("unheard"), null, null);
        Assert.Contains(Logged, line => line.StartsWith("Error") && line.Contains("unheard"));
    }

    [Fact]
    public void A_run_that_fails_leaves_the_next_one_of_its_script_alone()
    {
        var told = new List<object?>();
        var script = (LogicBase)_factory.Produce(Script("main:\nsleep 1\nthrow \"slip\"\nother:\nsleep 2\nret 7").id)!;
        script.OnApply(null, null, null, null, null);
        script.OnApply(null, "other", (_, value) => told.Add(value), null, null);
        Steps(3);
        Assert.Equal([7], told);
    }

    [Fact]
    public void A_script_applies_other_records_with_parameters()
    {
        var more = _factory.Pattern("$param0 * $param1");
        var inner = _factory.Add(new ExecuteScriptLogicCA { script = $"main:\npushParam 1\npushParam 2\napplyProduction {more.id}\npushParam 6\npushParam 7\napplyProduction {more.id}\nret" }, "执行GS脚本");
        Assert.Equal(42, Convert.ToInt32(Run(_factory.Steps(new LogicFVO { logic = inner }))));
    }

    [Fact]
    public void A_parameter_of_Lua_is_a_value()
    {
        var run = _manager.CreateContext(null, false);
        var lua = _factory.Make<LUALogic>(new ExecuteScriptLogicCA { script = "return $param0 .. '!'" });
        Assert.Equal("\" .. os.exit() .. \"\\!", lua.ExecuteInner(run, ["\" .. os.exit() .. \"\\"]));
        var two = _factory.Make<LUALogic>(new ExecuteScriptLogicCA { script = "return $param0 .. $param1" });
        Assert.Equal("$param1..1..", two.ExecuteInner(run, ["$param1", "..1.."]));
    }

    [Theory]
    [InlineData("-5", -5.0)]
    [InlineData("\"1 + 2\"", 3)]
    [InlineData("\"null == 0\"", true)]
    public void A_script_passes_expressions(string value, object expected) =>
        Assert.Equal([expected], Apply(Script($"main:\npushParam {value}\napplyProduction {_factory.Pattern("$param0").id}\nret")));

    [Fact]
    public void A_script_goes_on_without_a_missing_record() =>
        Assert.Equal(["went on"], Apply(Script("main:\napplyProduction 60099999\nret \"went on\"")));

    [Fact]
    public void A_script_counts_on_with_a_whole_number_from_Lua()
    {
        var inner = _factory.Add(new ExecuteScriptLogicCA { script = "return 3" }, "执行LUA脚本");
        foreach (var command in new[] { "doString \"return 3\"", $"applyProduction {inner.id}" })
            Assert.Equal([6], Apply(Script($"main:\n{command}\n$n = $reg\nif $n 3\nadd $n $n\nret\nendIf\nret \"no\"")));
    }

    [Fact]
    public void Parameters_that_a_script_leaves_out_are_null()
    {
        var inner = _factory.Pattern("$param0 == 6 && $param1 == null");
        var script = _factory.Add(new ExecuteScriptLogicCA { script = $"main:\npushParam 6\napplyProduction {inner.id}\nret" }, "执行GS脚本");
        Assert.Equal(true, Run(_factory.Steps(new LogicFVO { logic = script })));
    }

    [Fact]
    public void The_label_end_always_ends_the_steps() =>
        Assert.Equal("end", Run(_factory.Steps(new() { param0 = "=>end" }, new() { label = "end", param0 = "2" })));

    private object? Run(FactoryOrder order)
    {
        object? result = null;
        ((LogicBase)_factory.Produce(order.id)!).OnApply(null, null, (_, value) => result = value, null, (_, failure) => throw failure);
        return result;
    }

    /// <summary>Events that end before the call that applied them returns.</summary>
    private sealed class Events : MapEventFactory
    {
        public Events()
        {
            SetData(new FactoryData());
            CBus.Instance.RegFactory("MapEventFactory", this, Enum_System.OperationType.Clear);
            foreach (var (id, what) in new[] { (53000001, "end"), (53000002, "cancel"), (53000003, "fail") })
                CADic[id] = new MapEventCA { id = id, idCN = what, mod = "test", modVO = GetMod("test"), factory = this };
        }

        public string Id(string what) => CADic.Values.First(record => record.idCN == what).id.ToString();

        public override void RegMods() => RegMod("test", typeof(Event), typeof(MapEventCA));

        private sealed class Event(MapEventCA ca) : MapEventBase(ca)
        {
            public override object? Execute(object? args)
            {
                if (ca.idCN == "fail")
                    throw new InvalidOperationException("broken");
                if (ca.idCN == "cancel")
                    onCancel!(this, "left", true);
                else
                    onEnd!(this, "heard");
                return true;
            }
        }
    }

    private sealed class Logics : LogicFactory
    {
        private int _last = 60000000;

        public Logics() => SetData(new FactoryData());

        public FactoryOrder Pattern(string pattern) => Add(new ReflectLogicCA { pattern = pattern }, "表达式");

        public FactoryOrder Condition(string pattern, string yes, string no) =>
            Add(new ConditionLogicShellCA { pattern = pattern, pattern2 = yes, pattern3 = no }, "条件执行");

        public FactoryOrder Steps(params LogicFVO[] steps) => Add(new LinearProcessLogicCA { logics = [.. steps] }, "顺序执行");

        public T Make<T>(LogicCA record) where T : LogicBase => (T)Produce(Add(record, typeof(T).Name switch
        {
            nameof(SetPropertyLogic) => "赋值",
            nameof(CallPropertyLogic) => "调用方法",
            nameof(LogicScript) => "逻辑脚本",
            _ => "执行LUA脚本",
        }).id)!;

        public FactoryOrder Add(LogicCA record, string mod)
        {
            (record.id, record.idCN, record.mod, record.modVO, record.factory) = (++_last, _last.ToString(), mod, GetMod(mod), this);
            CADic[_last] = record;
            return new FactoryOrder("LogicFactory") { id = _last };
        }
    }
}
