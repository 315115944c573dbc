using System.Diagnostics;
using Engine;
using Lua;
using Lua.Standard;

namespace Bench;

/// <summary>The cost of calls between Lua and C#.</summary>
public sealed class LuaArea : Area
{
    private const string Accesses = "for i = 1, 300000 do lamp:Burn(i) lamp.oil = i local oil = lamp.oil end";

    public sealed class Lamp
    {
        public double oil;

        public double Burn(double much) => oil + much;
    }

    protected override void Measure()
    {
        using var environment = new LuaEnvironment();
        environment.Set("lamp", new Lamp());
        using var plain = LuaState.Create();
        plain.OpenStandardLibraries();
        plain.Environment["lamp"] = LuaValue.FromUserData(new HandWritten());
        double bound = double.MaxValue, byHand = double.MaxValue;
        for (var run = 0; run < 25; run++)
        {
            bound = Math.Min(bound, Milliseconds(() => environment.Run(Accesses)));
            byHand = Math.Min(byHand, Milliseconds(() => plain.DoStringAsync(Accesses).AsTask().GetAwaiter().GetResult()));
        }
        AtMost("lua.accesses_to_hand_written", bound / byHand, "ratio", 1.5);

        var twice = environment.Run("return function(n) return n * 2 end")[0] as ScriptFunction;
        var call = twice!.To<Func<int, int>>();
        AtMost("lua.call_from_c#", Nanoseconds(100_000, count => { for (var index = 0; index < count; index++) call(index); }) / 1000, "µs", 2);
    }

    private static double Milliseconds(Action action)
    {
        var start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>The same object with metamethods that know its members.</summary>
    private sealed class HandWritten : ILuaUserData
    {
        private static readonly LuaFunction Burn = new("Burn", (context, _) =>
            new(context.Return(context.GetArgument<HandWritten>(0)._lamp.Burn(context.GetArgument<double>(1)))));

        private static readonly LuaTable Methods = new()
        {
            ["__index"] = new LuaFunction("index", (context, _) => new(context.GetArgument<string>(1) switch
            {
                "Burn" => context.Return(Burn),
                "oil" => context.Return(context.GetArgument<HandWritten>(0)._lamp.oil),
                _ => context.Return(),
            })),
            ["__newindex"] = new LuaFunction("newindex", (context, _) =>
            {
                if (context.GetArgument<string>(1) == "oil")
                    context.GetArgument<HandWritten>(0)._lamp.oil = context.GetArgument<double>(2);
                return new(context.Return());
            }),
        };

        private readonly Lamp _lamp = new();

        public LuaTable? Metatable { get; set; } = Methods;

        public Span<LuaValue> UserValues => default;
    }
}
