namespace Game.Tests.battle;

/// <summary>The riddle beside the way back: five cards, and only one idea that solves it.</summary>
public sealed class RiddleTests : BattleTest
{
    private const int Exam = 20100109;
    private const string Tap = "敲一敲", Five = "再来五分钟", Over = "翻过来", Quarter = "再来一刻钟", Ditto = "照抄一遍";

    private string _result = "";

    private static List<CardProperty> Hand
    {
        get
        {
            var cards = new List<CardProperty>();
            for (var node = Battle.GetTeamData(1)!.cardSystem.hand.first; node is not null; node = node.next)
                cards.Add(node.item!);
            return cards;
        }
    }

    [Fact]
    public void The_glass_runs_out_only_for_who_fills_it_first_and_then_turns_it_over()
    {
        string[][] solutions = [[Five, Ditto, Quarter, Over, Tap], [Ditto, Quarter, Five, Over, Tap]];
        var solved = Orders([Tap, Five, Over, Quarter, Ditto]).Where(IsSolvedBy).ToList();
        Assert.Equal(solutions.Select(Words).Order(), solved.Select(Words).Order());
    }

    private static string Words(IEnumerable<string> order) => string.Join(", ", order);

    private static IEnumerable<string[]> Orders(string[] cards) =>
        cards.Length == 0 ? [[]] : cards.SelectMany(first => Orders([.. cards.Where(card => card != first)]).Select(rest => (string[])[first, .. rest]));

    private bool IsSolvedBy(string[] order)
    {
        _result = "";
        Server.Start(Record(Exam, 7, Partner.Factory<LevelRoleFactory>().GetCA<LevelRoleCA>(20800021)!.Info), null);
        Replays.isReplay = false;
        Replays.RegBattleFinishCallback((text, _) => _result = text);
        StepTo(BattleControlManager.State.Fight);
        Step(2);
        Assert.Equal(5, Hand.Count);
        foreach (var name in order)
        {
            var card = Hand.Single(held => held.card!.skillCA!.idCN == name);
            Assert.True(card.IsEnoughCost() && card.card!.IsCanBeUsed());
            Battle.currentPlayerTeamData!.AddOperation(card.handIndexLogical, 0, false, -1);
            Step(20);
        }
        for (var frames = 0; _result == "" && frames < 900; frames++)
            OEF.Instance.Update();
        // The candidate of a passed exam must still stand when the result is read.
        Step(240);
        var isStanding = Partner.Manager<UnitManager>().GetUnitList((int)Enum_Unit.SelfMask.Team1).Count > 0;
        CBus.Instance.Clear();
        Assert.Equal(_result.Contains("\"isWin\": true"), isStanding);
        return _result.Contains("\"isWin\": true") || (_result.Contains("\"isWin\": false") ? false : throw new TimeoutException("The exam doesn't end."));
    }

    private static void Step(int frames)
    {
        for (; frames > 0; frames--)
            OEF.Instance.Update();
    }
}
