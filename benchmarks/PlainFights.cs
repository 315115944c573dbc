using Fights;
using R;

namespace Bench;

/// <summary>How each level goes for a player without a plan, whose crew has just the level that it asks for, beside whomever it brings along.</summary>
internal static class PlainFights
{
    private const int FightsEach = 100;
    private const int CrewSize = 5;
    private const int FramesPerSecond = 60;

    /// <summary>Fights one share of all levels, and prints a line for each.</summary>
    public static void Tell(QuietFights fights, int share, int shares)
    {
        var levels = FightByLot.All<LevelCA>(nameof(LevelFactory)).Where(static level => level.recomGrade > 0 && level.bgIdList.Count > 0).ToList();
        for (var index = share; index < levels.Count; index += shares)
            Console.WriteLine(Fight(fights, levels[index]));
    }

    private static string Fight(QuietFights fights, LevelCA level)
    {
        var fought = Enumerable.Range(1, FightsEach).Select(seed => fights.FightPlainly(Begin(level, seed))).ToList();
        var won = fought.Count(static fight => fight.Result.Contains("\"isWin\": true"));
        var time = TimeSpan.FromSeconds(fought.Average(static fight => fight.Frames.Count) / FramesPerSecond);
        return $"level {level.id} {level.levelName}: a plain hand of level {level.recomGrade} wins {won} of {FightsEach}, in {time:m\\:ss} each";
    }

    private static Replay Begin(LevelCA level, int seed)
    {
        var guests = level.levelRoleList.Select(static row => row.id.GetCA<LevelRoleCA>()!.Info).ToList();
        var crew = FightByLot.All<PlayerCA>(nameof(UnitFactory)).Where(static unit => unit.skillList.Count > 2).OrderBy(static unit => unit.id)
            .Take(CrewSize - guests.Count - level.roleNumOffSet);
        return new()
        {
            levelId = level.id,
            randomSeed = seed,
            playerLv = level.recomGrade,
            unitInfoListTeam1 = [.. crew.Select(unit => Replay.UnitInfo.Plain(unit.id, level.recomGrade, 0, 0) with { card1Num = -1, card2Num = -1, card3Num = -1 }), .. guests],
        };
    }
}
