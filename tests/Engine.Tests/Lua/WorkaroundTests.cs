using System.Text;
using Lua;
using Lua.Standard;

namespace Engine.Tests.Lua;

/// <summary>What the Lua package alone does wrong, and LuaEnvironment.Workarounds.cs makes up for.</summary>
public sealed class WorkaroundTests : EngineTest
{
    private const string Maker = "function Start() local own = 'own' hear = function() return own end; (function() error('torn') end)() end ";
    private const string Later = " local other, another = 'other', 'another' return hear()";
    private const string CanGo = "This version of the Lua package needs no workaround for it.";

    private readonly LuaEnvironment _lua = new();

    public override void Dispose()
    {
        _lua.Dispose();
        base.Dispose();
    }

    [Theory]
    [InlineData(Maker + "pcall(Start)" + Later, "own")]
    [InlineData(Maker + "xpcall(Start, print)" + Later, "own")]
    [InlineData(Maker + "coroutine.resume(coroutine.create(Start))" + Later, "own")]
    [InlineData("return coroutine.wrap(function(first, second, ...) return first end)('first')", "first")]
    [InlineData("local function Pass(...) local sum = 1 + #'oil' do local rest = sum + 1 end return ... end return select('#', Pass()) + #{ Pass(7) }", "1")]
    [InlineData("local list, n = {}, 1 list[n], n = 'lamp', n + 1 return list[1]", "lamp")]
    [InlineData("local list, n = {}, 1 list[n], n = 'lamp', n > 0 and 2 or n return list[1]", "lamp")]
    [InlineData("local list, n, size = {}, 1, 7 size, list[n], n = size or n, 'lamp', 2 return list[1]", "lamp")]
    [InlineData("local list = {} local function Add(n) list[n], n = 'lamp', math.max(n, 2) end Add(1) return list[1]", "lamp")]
    [InlineData("local last = {} local first = last last.next, last = 'lamp', {} return first.next", "lamp")]
    [InlineData("local last = {} local first = last local function Add() last.next, last = 'lamp', {} end Add() return first.next", "lamp")]
    [InlineData("return select(2, pcall(function() ({})[key] = 1 end))", "chunk:1: the table index is nil, in the function that begins here")]
    [InlineData("return select(2, xpcall(function() ({})[key] = 1 end, tostring))", "chunk:1: the table index is nil, in the function that begins here")]
    [InlineData("return ('-'):rep(-1) .. ('-'):rep(2, '+')", "-+-")]
    public async Task Scripts_get_the_right_values(string script, string expected)
    {
        Assert.Equal(expected, _lua.Run(script)[0]?.ToString());
        Assert.False(await OfPackage(script) == expected, CanGo);
    }

    [Theory]
    [InlineData("local function Put(list, key)\nlist[key] = 1 end\nPut({})", "Lamp.lua:1: the table index is nil, in the function that begins here", ":2:")]
    [InlineData("local count, lamp = 3\nlocal function Show()\nreturn lamp.name end\nShow()", "Lamp.lua:3: attempt to index a nil value with 'name'", "'lamp'")]
    public async Task Failures_name_their_place(string script, string expected, string better)
    {
        Assert.Equal(expected, Assert.Throws<ScriptException>(() => _lua.Run(script, "Lamp.lua")).Message);
        Assert.False((await OfPackage(script)).Contains(better), CanGo);
    }

    [Theory]
    [InlineData("lamp:Try(Start)")]
    [InlineData("coroutine.wrap(function() pcall(require, 'Start') end)()")]
    public void Functions_keep_their_variables_when_a_call_from_C_sharp_fails(string call)
    {
        LuaEnvironment.Expose(typeof(Lamp).Assembly);
        _lua.Set("lamp", new Lamp());
        _lua.AddLoader((ref string name) => Encoding.UTF8.GetBytes(Maker + "Start()"));
        Assert.Equal("own", _lua.Run(Maker + call + Later)[0]);
    }

    [Fact]
    public async Task A_module_that_yields_fails_instead_of_waiting_for_ever()
    {
        _lua.AddLoader((ref string name) => "coroutine.yield()"u8.ToArray());
        var run = Task.Run(() => _lua.Run("return select(2, pcall(coroutine.wrap(function() require('Lamp') end)))")[0]);
        Assert.Contains("attempt to yield", (string?)await run.WaitAsync(TimeSpan.FromSeconds(20)));
    }

    private static async Task<string> OfPackage(string script)
    {
        using var package = LuaState.Create();
        package.OpenStandardLibraries();
        try
        {
            return (await package.DoStringAsync(script))[0].ToString();
        }
        catch (Exception failure)
        {
            return failure.Message;
        }
    }
}
