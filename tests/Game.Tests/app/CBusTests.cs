namespace Game.Tests.app;

public sealed class CBusTests : GameTest
{
    private const Enum_System.OperationType Keep = Enum_System.OperationType.None;
    private const Enum_System.OperationType Clear = Enum_System.OperationType.Clear;
    private const Enum_System.OperationType End = Enum_System.OperationType.Destroy;

    private static readonly List<string> Heard = [];

    private static CBus Bus => CBus.Instance;

    public CBusTests() => Heard.Clear();

    private static string Hear(Action action)
    {
        Heard.Clear();
        action();
        return string.Join(" ", Heard);
    }

    private static void Register(string names, Enum_System.OperationType operation)
    {
        foreach (var name in names)
            if (char.IsLower(name))
                Bus.RegFactory(name.ToString(), new Shop(), operation);
            else
                Bus.RegManager(name.ToString(), new Clerk(), operation);
    }

    [Fact]
    public void A_scene_change_keeps_clears_and_ends_in_order_of_registration_also_after_removals()
    {
        Register("aA", Keep);
        Register("bB", End);
        Register("cC", Clear);
        Assert.Equal("init a, init b, init c, init A, init B, init C,", Hear(Bus.InitParams));
        Assert.Equal("end b, clear c, end B, clear C,", Hear(Bus.Clear));
        Assert.Equal("", Hear(Bus.Clear));
        Assert.True(Bus.IsDestroying);
        Assert.Equal(("a c", false), (string.Join(" ", Bus.factoryNameList), Bus.HasFactory("b")));

        Register("dD", Clear);
        Register("aA", Clear);
        Assert.Equal("init a, init c, init d, init A, init C, init D,", Hear(Bus.InitParams));
        Assert.False(Bus.IsDestroying);
        Assert.Equal("end a, end c, end d, end A, end C, end D,", Hear(Bus.Destroy));
    }

    [Fact]
    public void What_registers_during_the_set_up_is_set_up_too()
    {
        Bus.RegFactory("a", new Shop { Opening = () => Register("b", Keep) }, Keep);
        Register("A", Keep);
        Assert.Equal("init a, init b, init A,", Hear(Bus.InitParams));
    }

    [Fact]
    public void Whoever_is_missing_is_named()
    {
        Assert.Equal("未注册的管理器：Nobody", Assert.Throws<KeyNotFoundException>(() => Bus.GetManager("Nobody")).Message);
        Assert.Contains("Nothing", Assert.Throws<KeyNotFoundException>(() => Bus.GetFactory("Nothing")).Message);
        Assert.Null(Bus.GetManager("Nobody", true));
        Assert.Null(Bus.GetCA(1));
        Assert.Empty(Logged);
        Assert.Null(Bus.GetFactory("Nothing", false, true));
        Assert.Equal(["Error: 未注册的工厂:Nothing"], Logged);
    }

    [Fact]
    public void Each_bus_leaves_nothing_to_the_next_one()
    {
        var (first, lua, steps) = (Bus, Bus.luaEnv!, OEF.Instance);
        steps.AddCantPauseLink(this, () => Heard.Add("step"));
        first.produceIndex = 5;
        steps.Update();
        Assert.Equal(0, first.produceIndex);
        Tweens.After(1, () => Heard.Add("tween"));
        first.Destroy();
        GameLoop.RunFor(2);
        OEF.Instance.Update();
        Assert.Equal(["step"], Heard);
        Assert.NotSame(first, Bus);
        Assert.NotSame(steps, OEF.Instance);
        Assert.True(lua.IsDisposed);
        Assert.False(Bus.luaEnv!.IsDisposed);
    }

    [Fact]
    public void Patches_stand_in_for_managers_and_hold_steps_back()
    {
        Register("aA", Clear);
        var patches = RUZUManager.Instance!;
        var other = new Clerk();
        patches.PushPlaceHolder("CBus", "beforeGetManager", other);
        patches.AddPatch("CBus", RUZUManager.PATCH_TYPE_PH_BREAK, "");
        Assert.Same(other, Bus.GetManager("A"));
        patches.AddPatch("CBus", RUZUManager.PATCH_TYPE_PH_CONTINUE, "");
        Assert.NotSame(other, Bus.GetManager("A"));

        patches.PushFunc("hold", (_, label, _, _) =>
        {
            if (label == "beforeInitParam")
                patches.SetBreakFlag();
            return null;
        });
        patches.AddPatch("A", RUZUManager.PATCH_TYPE_FUNC, "hold");
        Assert.Equal("init a,", Hear(Bus.InitParams));
    }

    [Fact]
    public void A_root_sets_its_scene_up_step_by_step_and_a_change_reaches_the_next_one()
    {
        Start();
        Assert.Equal(["Hall name", "Hall register", "init D,", "Hall set up", "Hall start"], Heard);
        Assert.Equal("Hall", Bus.currentScene);

        Scene? loaded = null;
        Heard.Clear();
        Bus.ChangeScene("Yard", () => Heard.Add("own action"), () => Heard.Add("never"), (scene, _) => loaded = scene);
        GameLoop.RunFor(1);
        Assert.Equal(["end D,", "Hall end", "Yard name", "Yard register", "init E,", "Yard set up", "own action", "Yard start"], Heard);
        Assert.Equal(("Yard", "Yard", "Yard"), (Bus.currentScene, World.Active.Name, loaded?.Name));

        Heard.Clear();
        Bus.ChangeScene("Hall", defaultUIAction: () => Heard.Add("after the panel"));
        GameLoop.RunFor(1);
        Assert.Contains("after the panel", Heard);

        Bus.ChangeScene("Hall");
        Assert.Contains(Logged, line => line == "Warning: 当前场景已存在!(SceneName:Hall)");
        Assert.DoesNotContain(Logged, line => line.StartsWith("Exception"));
    }

    [Fact]
    public void Logging_out_forgets_the_account_and_leads_to_the_login()
    {
        Start();
        Preferences.Set("username", "Wren");
        Preferences.Set("AccountList", "Wren|Moth");
        Bus.Logout(0);
        Assert.Equal(("", "Wren|Moth"), (Preferences.GetText("username"), Preferences.GetText("AccountList")));
        GameLoop.RunFor(1);
        Assert.Equal("Login", World.Active.Name);
        Bus.ChangeScene("Yard");
        Bus.NewLogout();
        GameLoop.RunFor(1);
        Assert.Equal("Login", World.Active.Name);
        World.Load("Hall");
        GameLoop.RunFor(1);
        Bus.Logout(1);
        Assert.Equal("", Preferences.GetText("AccountList"));
    }

    [Fact]
    public void Only_the_first_failure_ends_play()
    {
        Start();
        OEF.Instance.Add(this, () => Heard.Add("step"));
        Bus.RegManager(nameof(Q3AirManagerForSimulator), new Q3AirManagerForSimulator(), Keep);
        Bus.ShowError("the first");
        Bus.ShowError("the second");
        OEF.Instance.Update();
        GameLoop.RunFor(1);
        Assert.Equal(("the first", true, "Error"), (Bus.errorMsg, Bus.errored, World.Active.Name));
        Assert.DoesNotContain("step", Heard);
    }

    [Fact]
    public void Restoring_needs_an_installed_version()
    {
        Bus.Restore();
        Assert.False(GameLoop.IsQuitting);
        Directory.CreateDirectory(Path.GetDirectoryName(HotfixSetting.Instance.versionFilePath)!);
        File.WriteAllText(HotfixSetting.Instance.versionFilePath, "1");
        Bus.Restore();
        Assert.True(GameLoop.IsQuitting);
        Assert.False(File.Exists(HotfixSetting.Instance.versionFilePath));
    }

    [Fact]
    public void Routines_end_alone_or_with_their_owner()
    {
        Start();
        var (routines, frames) = (Partner.Manager<CoroutineManager>(), 0);
        foreach (var end in new Action<Routine?>[] { routine => routines.Stop(this, routine), _ => routines.UnReg(this) })
        {
            var routine = routines.Reg(this, Count());
            GameLoop.RunFor(0.1);
            Assert.NotEqual(0, frames);
            end(routine);
            frames = 0;
            GameLoop.RunFor(0.1);
            Assert.Equal(0, frames);
        }

        System.Collections.IEnumerator Count()
        {
            for (; ; frames++)
                yield return null;
        }
    }

    /// <summary>A bus whose routines run on an object that outlives scenes, and the first scene.</summary>
    private static void Start()
    {
        var host = new SceneObject("main");
        host.KeepOverScenes();
        Bus.RegManager(nameof(CoroutineManager), new CoroutineManager(host.Add<Host>()), Keep);
        Bus.RegManager(nameof(LuaManager), new LuaManager(), Keep);
        Bus.RegManager(nameof(GuideManager), new GuideManager(), Keep);
        World.Register(new("Empty", () => { }));
        foreach (var name in new[] { "Hall", "Yard", "Login", "Error" })
            World.Register(new(name, () => new SceneObject(name).Add<Root>()));
        World.Load("Hall");
        GameLoop.RunFor(0.1);
    }

    private sealed class Host : Component;

    /// <summary>Registers one manager for its scene alone.</summary>
    private sealed class Root : SceneBase
    {
        public override void SceneAwake() => Say("name", sceneName = Name);
        public override void Reg()
        {
            Say("register");
            _cbus!.RegManager(Name == "Hall" ? "D" : "E", new Clerk(), End);
        }

        public override void Init() => Say("set up");
        public override void StartScene() => Say("start");
        public override void Destory() => Say("end");

        private void Say(string what, string? _ = null) => Heard.Add($"{Name} {what}");
    }

    private sealed class Shop : FactoryBase
    {
        public Action? Opening;

        public override void InitParams()
        {
            Heard.Add($"init {alias},");
            Opening?.Invoke();
        }

        public override void Clear() => Heard.Add($"clear {alias},");
        public override void Destroy() => Heard.Add($"end {alias},");
    }

    private sealed class Clerk : ManagerBase
    {
        public override void InitParams() => Heard.Add($"init {alias},");
        public override void Clear() => Heard.Add($"clear {alias},");
        public override void Destroy() => Heard.Add($"end {alias},");
    }
}
