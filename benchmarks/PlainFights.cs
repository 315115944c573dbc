using Fights;
using R;

namespace Bench;

/// <summary>How each level goes for a player without a plan, with the crew that the player has by then.</summary>
internal static class PlainFights
{
    private const int FightsEach = 100;
    private const int FramesPerSecond = 60;

    // What each hand is called, and the seconds that it takes for a card.
    private static readonly (string Name, int SecondsForCard)[] Hands = [("a card a second", 1), ("a card every 3 s", 3), ("no card", 0)];

    /// <summary>Fights one share of all levels, and prints a line for each level and hand.</summary>
    /// <param name="file">Contains the start of each fight, one per line.</param>
    public static void Tell(QuietFights fights, string file, int share, int shares)
    {
        var works = File.ReadLines(file).SelectMany(static record => Hands.Select(hand => (record, hand)));
        foreach (var (record, hand) in works.Where((_, index) => index % shares == share))
            Console.WriteLine(Fight(fights, record, hand.Name, hand.SecondsForCard));
    }

    public static LevelCA Level(int id) => CBus.Instance.GetFactory(nameof(LevelFactory))!.GetCA<LevelCA>(id)!;

    private static string Fight(QuietFights fights, string record, string hand, int secondsForCard)
    {
        var begin = new Replay();
        begin.Deserialize(record);
        var fought = Enumerable.Range(1, FightsEach).Select(seed => fights.FightPlainly(begin, seed, secondsForCard)).ToList();
        var won = fought.Count(static fight => fight.Result.Contains("\"isWin\": true"));
        var time = TimeSpan.FromSeconds(fought.Average(static fight => fight.Frames.Count) / FramesPerSecond);
        var crew = string.Join(' ', begin.unitInfoListTeam1.Select(static unit => unit.lv));
        return $"level {begin.levelId} {Level(begin.levelId).levelName}, {hand}: a crew of levels {crew} wins {won} of {FightsEach}, in {time:m\\:ss} each";
    }
}
