using Engine;

namespace Laps;

/// <summary>Goes round all scenes of the game, from the title screen back to it.</summary>
internal static class SceneLap
{
    // The scripts that lead from scene to scene, and how many seconds each takes.
    private static readonly (string Script, float Seconds)[] Steps =
    [
        ("PlayerData.Enter('') PlayerData.ServerData.won = { ['20100001'] = 'won' } Travel('Main', 'Viaduct', 'Saltlamp')", 6),
        ("Battles.Start(20100001)", 8),
        ("Travel('Main', Battles.level, 'Saltlamp')", 6),
        ("Home.Enter()", 6),
        ("Home.Leave()", 6),
        ("Journey.Start()", 8),
        ("Manager('TrainManager'):TravelOver() PlayerData.ServerData.trip = nil Arena.Enter()", 4),
        ("CS.EndlessManager.Inst.randomSkill.skills[0].btn:Click()", 2),
        ("Arena.Leave()", 6),
        ("Travel('Login', 'Saltlamp', 'Viaduct', PlayerData.ClearLua)", 6),
    ];

    /// <summary>Returns the counts after the lap.</summary>
    public static Census Run()
    {
        foreach (var (script, seconds) in Steps)
        {
            CBus.Instance.luaEnv!.Run(script);
            GameLoop.RunFor(seconds);
        }
        CBus.Instance.luaEnv!.Collect();
        return Census.Take();
    }
}
