namespace Engine.Tests.Lua;

public sealed class LuaTests : EngineTest
{
    private readonly LuaEnvironment _lua = new();
    private readonly Lamp _lamp = new();

    public LuaTests()
    {
        LuaEnvironment.Expose(typeof(Lamp).Assembly);
        _lua.Set("lamp", _lamp);
        _lua.Set("T", typeof(Lamp));
        _lua.Set("shelf", new Shelf());
        _lua.Set("post", new SceneObject("post"));
    }

    public override void Dispose()
    {
        _lua.Dispose();
        base.Dispose();
    }

    [Theory]
    [InlineData("return lamp.oil", 2.5)]
    [InlineData("lamp.oil = 4 return lamp.oil", 4L)]
    [InlineData("return lamp:Burn(1)", 1.5)]
    [InlineData("return lamp:Burn(9)", 0.5)]
    [InlineData("return lamp:Pick(3)", "int")]
    [InlineData("return lamp:Pick(3.5)", "double")]
    [InlineData("return lamp:Pick('3')", "text")]
    [InlineData("return lamp:Pick(lamp)", "lamp")]
    [InlineData("return lamp:Sum(1, 2, 3)", 6L)]
    [InlineData("return lamp:IsOwn(lamp.Id)", true)]
    [InlineData("return lamp:Join('a', 1, 2)", "two")]
    [InlineData("return lamp:Join('a', 1, 2, 3)", "a3")]
    [InlineData("return lamp:CountAll({ 3, 4, 3 })", 2L)]
    [InlineData("return lamp:Sum({4, 5})", 9L)]
    [InlineData("local found, left = lamp:TryTake('oil') return left", 7L)]
    [InlineData("return lamp:Ask(function(n) return n * 2 end)", 41L)]
    [InlineData("return lamp:Kind(3)", "Int64")]
    [InlineData("return lamp:Kind(3.5)", "Double")]
    [InlineData("return lamp:Total({1, 2, 3})", 6L)]
    [InlineData("return lamp:Describe({title = 'old', level = 3})", "old 3")]
    [InlineData("return lamp.weather", 1L)]
    [InlineData("lamp.weather = 2 return lamp.weather", 2L)]
    [InlineData("return lamp.wicks[1] + #lamp.wicks", 5L)]
    [InlineData("return lamp.stock.oil", 7L)]
    [InlineData("lamp.stock.glims = 3 return lamp.stock.Count", 2L)]
    [InlineData("return tostring(lamp.Id)", "9007199254740993")]
    [InlineData("return CS.Engine.Tests.Lua.Lamp.Count", 4L)]
    [InlineData("return CS.Engine.Tests.Lua.Lamp.Make('bell').name", "bell")]
    [InlineData("return CS.Engine.Tests.Lua.Lamp().name", "bow lamp")]
    [InlineData("return CS.Engine.Tests.Lua.Weather.Snow", 2L)]
    [InlineData("lamp.Next = lamp return lamp.Next == lamp", true)]
    [InlineData("return lamp.Next == nil", true)]
    [InlineData("local p = lamp.place p.x = 9 return p.x + lamp.place.x", 10L)]
    [InlineData("return (lamp.place + lamp.place).z", 6L)]
    [InlineData("local ok, text = pcall(function() lamp:Fail() end) return text:match('the glass is cracked')", "the glass is cracked")]
    [InlineData("return collectgarbage('count') > 0", true)]
    [InlineData("local heard lamp:Call(function(a, b) heard = a .. b end) return heard", "lit3")]
    [InlineData("shelf[3] = lamp return shelf.lamp3.name .. #shelf", "bow lamp1")]
    [InlineData("shelf.bow = lamp return shelf['bow'] == lamp", true)]
    [InlineData("return shelf:Label() .. shelf:Label('')", "shelf of 00")]
    [InlineData("return lamp.wicks:Pick(function(wick) return wick > 1 end)", 2L)]
    [InlineData("local seen = {} seen[lamp.Id] = 'own' return seen[lamp.Id]", "own")]
    [InlineData("return lamp:IsOwn('9007199254740993') and lamp:IsOwn(lamp.Id .. '')", true)]
    [InlineData("return lamp:Kind(5000000000, '') .. lamp:Kind(5, '') .. lamp:Kind(lamp.Id, '')", "longintlong")]
    [InlineData("local sum, half, rest = lamp:Split(7, 2, 10) return sum + half * 100 + rest * 10000", 110314L)]
    [InlineData("return post:Get(CS.Engine.Animator) == nil and post:Add(CS.Engine.Animator) == post:GetBelow(CS.Engine.Animator, true)", true)]
    [InlineData("return lamp:Show(CS.Engine.Tests.Lua.Lamp, lamp) .. lamp:Show(3) .. lamp:Show('') .. lamp:Show(CS.System.Int64, 3)", "LampInt32StringInt64")]
    [InlineData("post:DestroyNow() return IsNull(post) and IsNull(nil) and not IsNull(lamp)", true)]
    [InlineData("n = 0 local function up(by) n = n + by end lamp.onLit = up lamp.onLit = lamp.onLit + up lamp.onLit(2) lamp.onLit = lamp.onLit - up lamp.onLit(1) return n", 5L)]
    [InlineData("lamp.onLit = nil return lamp.onLit == nil", true)]
    public void Scripts_reach_public_members_by_name(string script, object expected) => Assert.Equal(expected, _lua.Run(script)[0]);

    [Fact]
    public void Events_take_functions_and_let_them_go()
    {
        _lua.Run("heard = '' function listen(text) heard = heard .. text end lamp.Flickered:Add(listen)");
        _lamp.Flicker();
        _lua.Run("lamp.Flickered:Remove(listen)");
        _lamp.Flicker();
        Assert.Equal("twice", _lua.Get<string>("heard"));
    }

    [Fact]
    public void Functions_become_delegates_that_fail_with_file_and_line()
    {
        _lua.Run("Bag = { Open = function(self, count)\n  if count > 2 then error('too full') end\n  return count * 2\nend }", "UI/Bag.lua");
        var open = _lua.Get<Func<object?, int, int>>("Bag.Open")!;
        Assert.Equal(4, open(null, 2));
        var failure = Assert.Throws<ScriptException>(() => open(null, 3));
        Assert.Equal("UI/Bag.lua:2: too full", failure.Message);
        Assert.Equal(2, open(null, 1));
        Assert.Null(_lua.Get<Action>("Bag.Close"));
        Assert.Null(_lua.Get<Action>("Nowhere.At.All"));
    }

    [Fact]
    public void A_failing_method_keeps_its_own_exception_and_the_place_in_the_script()
    {
        var failure = Assert.Throws<ScriptException>(() => _lua.Run("local x = 1\nlamp:Fail()", "Lamp.lua"));
        Assert.Equal("Lamp.lua:2: the glass is cracked", failure.Message);
        Assert.IsType<InvalidOperationException>(failure.InnerException);
        Assert.Contains("Lamp.lua:2: <name> expected", Assert.Throws<ScriptException>(() => _lua.Run("\nlocal = 3", "Lamp.lua")).Message);
        Assert.Contains("no member 'glow'", Assert.Throws<ScriptException>(() => _lua.Run("return lamp.glow")).Message);
    }

    [Theory]
    [InlineData("error({ code = 3 })", "return type(failure) == 'table' and failure.code", 3L)]
    [InlineData("error('wet wick')", "return failure", "chunk:1: wet wick")]
    [InlineData("error('wet wick', 0)", "return failure", "wet wick")]
    [InlineData("lamp:Fail()", "return failure", "chunk:1: the glass is cracked")]
    public void What_a_script_throws_comes_through_C_sharp_to_the_script_that_catches_it(string fault, string answer, object expected)
    {
        _lua.Run($"_, failure = pcall(function() lamp:Call(function() {fault} end) end)");
        Assert.Equal(expected, _lua.Run(answer)[0]);
        _lua.Run($"_, failure = xpcall(function() lamp:Call(function() {fault} end) end, function(thrown) return thrown end)");
        Assert.Equal(expected, _lua.Run(answer)[0]);
        Assert.Equal("ScriptException", _lua.Run($"return lamp:Try(function() {fault} end)")[0]);
    }

    [Theory]
    [InlineData("return chosen.name")]
    [InlineData("chosen.name = 'Wren'")]
    public void Indexing_nil_names_the_field_and_the_place(string fault)
    {
        var script = $"local count, tab = 3, {{}}\nlocal chosen\nlocal function Show()\n{fault} end\n";
        const string message = "Crew.lua:4: attempt to index a nil value with 'name'";
        Assert.Equal(message, Assert.Throws<ScriptException>(() => _lua.Run(script + "Show()", "Crew.lua")).Message);
        Assert.Equal(message, _lua.Run(script + "return select(2, pcall(Show))", "Crew.lua")[0]);
    }

    [Fact]
    public void Modules_load_once_through_the_loaders()
    {
        var asked = new List<string>();
        _lua.AddLoader((ref string name) =>
        {
            asked.Add(name);
            return name == "UI/Bag" ? "loads = (loads or 0) + 1 return { size = 3 }"u8.ToArray() : null;
        });
        Assert.Equal(6L, _lua.Run("return require('UI/Bag').size + require('UI/Bag').size")[0]);
        Assert.Equal(1, _lua.Get<int>("loads"));
        Assert.Equal(["UI/Bag"], asked);
        Assert.Contains("module 'Missing' not found", Assert.Throws<ScriptException>(() => _lua.Run("require('Missing')")).Message);
    }

    [Fact]
    public void Another_environment_runs_a_module_anew_and_in_its_present_form()
    {
        var text = "count = (count or 0) + 1 return function() return count end";
        int Run()
        {
            using var lua = new LuaEnvironment();
            lua.AddLoader((ref string name) => System.Text.Encoding.UTF8.GetBytes(text));
            return (int)(long)lua.Run("return require('Counter')()")[0]!;
        }
        Assert.Equal((1, 1), (Run(), Run()));
        text = "return function() return 5 end";
        Assert.Equal(5, Run());
    }

    [Fact]
    public void Tables_carry_values_both_ways()
    {
        var table = _lua.NewTable();
        table.Set("name", "Wren");
        table.Set(1, 4.5);
        _lua.Set("crew", table);
        Assert.Equal("Wren4.5", _lua.Run("crew.level = 24 return crew.name .. crew[1]")[0]);
        Assert.Equal(24, table.Get<int>("level"));
        Assert.Equal(["1", "level", "name"], table.ToSortedDictionary().Keys);
        Assert.Equal([5, 6], ((ScriptTable)_lua.Run("return {5, 6}")[0]!).ToList<int>());
    }

    [Fact]
    public void Destroyed_things_are_nil_and_environments_end_alone()
    {
        var thing = new SceneObject("lamp post");
        _lua.Set("post", thing);
        thing.DestroyNow();
        _lua.Set("again", thing);
        Assert.Equal(true, _lua.Run("return again == nil")[0]);
        var call = _lua.Run("return function() return 1 end")[0] as ScriptFunction;
        _lua.Dispose();
        Assert.Throws<ObjectDisposedException>(() => call!.Call());
        using var next = new LuaEnvironment();
        Assert.Equal(2L, next.Run("return 1 + 1")[0]);
    }

    [Fact]
    public void Printing_goes_to_the_log()
    {
        _lua.Run("print('oil', 3)");
        Assert.Equal(["Log: oil\t3"], Logged);
    }
}
