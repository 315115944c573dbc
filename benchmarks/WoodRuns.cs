using System.Globalization;
using Engine;
using Fights;

namespace Bench;

/// <summary>How a good player fares in the wood.</summary>
internal static class WoodRuns
{
    private const double Longest = 600;

    /// <summary>Whether the arguments ask for runs: "wood", or "wood 20" for the given number.</summary>
    public static bool Handle(string[] args)
    {
        if (args is not ["wood", .. var rest])
            return false;
        var count = rest is [var number] ? int.Parse(number, CultureInfo.InvariantCulture) : 10;
        PlayedGame.Run(() =>
        {
            for (var seed = 1; seed <= count; seed++)
                Console.WriteLine($"run {seed}, {Preferences.GetText("MapName", "Test1")}: {Run(seed)}");
        });
        return true;
    }

    private static string Run(int seed)
    {
        KX.Basic.Random.Repeat(seed);
        CBus.Instance.ChangeScene("endless");
        GameLoop.RunFor(1);
        var (hand, run, start, levels) = (new WoodHand(), EndlessManager.Inst!, Clock.Now, new List<int>());
        while (!WoodHand.IsOver && Clock.Now < start + Longest)
        {
            hand.Play();
            while (levels.Count < run.lv - 1)
                levels.Add((int)(Clock.Now - start));
        }
        var player = run.gameManager!.c_player!;
        var end = player.isDeath ? "falls" : player.levelManager!.isOver ? "beats the Bellman" : "wanders on";
        CBus.Instance.luaEnv!.Run("Arena.Leave()");
        GameLoop.RunFor(6);
        return $"{end} after {(int)(Clock.Now - start)} s, levels at {string.Join(' ', levels)}: {player.attackMode.skillPart.GetAllSkill()}";
    }
}
