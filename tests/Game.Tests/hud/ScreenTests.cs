using System.Runtime.CompilerServices;
using Move = BattleOperationFactory.CardViewAction;

namespace Game.Tests.hud;

/// <summary>
/// Compares what is seen during a small fight with <c>screen.txt</c>. Where a difference is meant, run this with LANTERNLINE_APPROVE=1, which writes
/// the file anew, and look over what has changed in it.
/// </summary>
public sealed class ScreenTests() : HudTest(SmallFight.Begin)
{
    private readonly ScreenTeller _screen = new();

    private static CardProperty Card => Team.cardSystem.hand.first!.item!;

    private static EventManager Events => Partner.Manager<EventManager>();

    private static UnitManager Units => Partner.Manager<UnitManager>();

    private static Unit Foe => Units.GetUnitList((int)Enum_Unit.SelfMask.Team2)[^1];

    /// <summary>What happens, and the seconds until the player has a look at it.</summary>
    private static (string Moment, Action Happens, float Seconds)[] Story =>
    [
        ("the hand is full", static () => Team.cardSystem.DrawCard(5, null, false, false, false, true), 3),
        ("a card is pressed", static () => Press("Poke"), 0.3f),
        ("it is aimed at a foe", static () => Hand.MoveTo(1300, 500), 0.1f),
        ("it is held over the hand", static () => Hand.MoveTo(900, 50), 0.1f),
        ("it is let go", Hand.Release, 0.5f),
        ("a card is aimed along the lane", static () => { Press("Blow"); Hand.MoveTo(1300, 500); }, 0.1f),
        ("it is played", Hand.Release, 0.1f),
        ("it turns over", Wait, 0.2f),
        ("it flies to its pile", Wait, 0.2f),
        ("it is there", Wait, 0.3f),
        ("a card is aimed at friends", static () => { Press("Mend"); Hand.MoveTo(500, 500); }, 0.3f),
        ("it is played, too", Hand.Release, 1),
        ("a foe is hit, and a friend healed", static () => { Give(Foe, SmallFight.Hit); Give(Team.roleList[0], SmallFight.Heal); }, 0.1f),
        ("the numbers rise", Wait, 0.4f),
        ("a foe threatens; a name and a word float", static () =>
        {
            Give(Foe, SmallFight.Threat);
            Foe.view!.AddBattleTagId(SmallFight.Tag);
            Partner.Manager<BattleInfoManager>().CreateText((int)Enum_UI.BattleInfoType.EnemyImmune)!.SetPositionSN(0, 20000, 0);
        }, 0.5f),
        ("the threat is over", static () => Foe.Dispel(SmallFight.Threat, 1, false), 1.5f),
        ("energy is full", Team.MaxCost, 0.1f),
        ("it was full long ago", Wait, 1),
        ("it is gone", static () => Battle.AddCost(-Battle.GetCurAllCostSN(1)), 0.1f),
        ("some comes back", static () => Battle.AddCost(25000), 0.2f),
        ("a new hand is wanted", static () => Hand.Click(Node("CardArea/BtnRefresh")), 0.3f),
        ("the old one flies to its pile", Wait, 0.2f),
        ("the new one is there", Wait, 2.2f),
        ("the leader's card is ready", Battle.OrderFullLeaderProgress, 0.2f),
        ("it glows", Wait, 1),
        ("it is pulled up", static () => { Hand.MoveTo(Node("CardArea/Hand/LeaderCard")); Hand.Press(); Hand.MoveTo(500, 600); }, 0.3f),
        ("it is played, and its name called", Hand.Release, 0.2f),
        ("it charges", Wait, 2),
        ("a friend falls", static () => Team.roleList[1].isAlive = false, 0.5f),
        ("the friend is back", static () => Team.roleList[1].isAlive = true, 0.5f),
        ("a card is dear", static () => Card.AddCostSN(100000, true), 0.1f),
        ("it is cheap again", static () => Card.AddCostSN(-100000, true), 1),
        ("cards come and go by themselves", static () =>
        {
            foreach (var move in (Move[])[Move.SysShuffle, Move.DeckDrawToGrave, Move.DeckDestroy, Move.CreateToDeck, Move.CreateToGrave, Move.CreateToDestroy, Move.GraveSearchToDeck, Move.GraveDestroy])
                Battle.AddCardViewOperation(Team.GetTeamNO(), move, Card, 0, 0, 0, 0, null);
        }, 0.2f),
        ("they are on their way", Wait, 0.3f),
        ("some are there", Wait, 0.5f),
        ("all are there", Wait, 3),
        ("two cards are offered", static () => (Battle.isOpenCardChoosePanel, Battle.chooseCardPanelCardNum) = (true, 2), 0.2f),
        ("one is pressed", static () => { Hand.MoveTo(Node("TeamCards/TeamCard2")); Hand.Press(); }, 0.2f),
        ("it is taken", Hand.Release, 0.2f),
        ("it is in the hand", Wait, 1.5f),
        ("damage and buffs are counted", static () => { Count(120); Count(30); }, 0.1f),
        ("there is no more to count", Wait, 4),
        ("a boss comes", static () => Units.CreateUnit(SmallFight.Boss, Enum_Unit.Side.Team2, 60000, 0, 0, -1), 0.3f),
        ("the boss is hurt", static () => Give(Foe, SmallFight.Hit), 0.3f),
        ("the boss falls", static () => { for (var left = 10; left > 0; left--) Give(Foe, SmallFight.Hit); }, 2),
        ("fog comes", static () => Hud.weather!.SetWeatherUIDetails(new() { iconResUrl = "icons/fog", weatherDetailList = [new() { resUrl = "icons/fog", text = "Fog." }] }, true), 0.1f),
        ("the fog lifts", static () => Hud.weather!.SetWeatherUIDetails(null, true), 0.1f),
        ("there is a zone", static () => Events.Broadcast(Enum_Event.OnEnvTrigger, SmallFight.Zone, true), 3),
        ("the player asks about it", static () => Hand.Click(Node("WeatherEnv/Environment/IconList/Btn_Click/Plate")), 0.5f),
        ("the zone is gone", static () => Events.Broadcast(Enum_Event.OnEnvTrigger, SmallFight.Zone, false), 1),
        ("a lesson darkens all but a card, while another is pressed", static () =>
        {
            Press("");
            GameLoop.RunFor(0.3f);
            Hud.SetScreenDarkWithCard(0, 0, 300, 200, 1, false, 5);
            Hud.SetTipsShow("Look.\\nA card.", 0, false, 0, out _, null);
            Hud.SetFingerShow(1);
        }, 0.1f),
        ("it shows where to drag it", static () =>
        {
            Hand.Release();
            Hud.SetScreenNormal();
            Hud.HideTips(true);
            Hud.SetFingerHide();
            Hud.DragFinger(true, 1, 300, 200, 0.5f);
            Hud.CreateGroundArea(2, 3);
            Hud.ShowGroundArea(true);
        }, 0.3f),
        ("it shows the card itself", static () =>
        {
            Hud.DragFinger(false, 0, 0, 0, 0);
            Hud.DestroyGuildanceArea();
            Hud.ShowHandCard(Card.cardUniqueId, 0, 300, 2, 2, 0, 0);
        }, 0.5f),
        ("the lesson is over", static () => Hud.ShowHandCardOver(Card.cardUniqueId, null), 1),
    ];

    [Fact]
    public void A_fight_looks_as_approved()
    {
        Look("the fight begins");
        foreach (var time in (string[])["", ", for the second time"])
            foreach (var (moment, happens, seconds) in Story)
            {
                happens();
                GameLoop.RunFor(seconds);
                Look(moment + time);
            }
        Partner.Manager<LevelManager>().GameOver(true, false);
        GameLoop.RunFor(0.1f);
        Look("the fight is won");
        AssertNothingFailed();
        var (file, seen) = (Beside("screen.txt"), _screen.ToString());
        if (Environment.GetEnvironmentVariable("LANTERNLINE_APPROVE") is not null)
            File.WriteAllText(file, seen);
        var differences = Differences(File.ReadAllText(file), seen).ToList();
        Assert.True(differences.Count == 0, string.Join('\n', differences.Take(60)));
    }

    private void Look(string moment) =>
        _screen.Tell(moment, [Hud.main, Panels.uiCanvas!, .. Hud.main.Scene.Roots.Where(static root => root.Name != "Canvas" && root.Get<Camera>() is null)]);

    private static IEnumerable<string> Differences(string approved, string seen)
    {
        var moments = approved.Split("\n\n").Select(static moment => moment.Split('\n')).ToDictionary(static lines => lines[0]);
        foreach (var now in seen.Split("\n\n").Select(static moment => moment.Split('\n')))
        {
            var before = moments.GetValueOrDefault(now[0], []);
            if (now.SequenceEqual(before))
                continue;
            yield return now[0];
            foreach (var line in before.Except(now))
                yield return "approved  " + line;
            foreach (var line in now.Except(before))
                yield return "seen      " + line;
        }
    }

    private static string Beside(string name, [CallerFilePath] string here = "") => Path.Combine(Path.GetDirectoryName(here)!, name);

    private static void Wait() { }

    private static void Press(string name)
    {
        var place = 0;
        while (!Hud.GetCard(place)!.item!.cardProperty!.GetCardName().Contains(name))
            place++;
        Hand.MoveTo(Hud.GetCard(place)!.item!.Owner);
        Hand.Press();
    }

    private static void Give(Unit unit, int buff) => unit.AddBuff(Make(unit, buff));

    private static BuffBase Make(Unit unit, int buff) => (BuffBase)Partner.Factory<BuffFactory>().Produce(buff, unit, unit.property.snapshot, null, unit, default, false, 0, -1)!;

    private static void Count(int damage)
    {
        Events.Broadcast(Enum_Event.Record_Damage, damage, 1, "use");
        Events.Broadcast(Enum_Event.Record_Buff, Make(Team.roleList[0], SmallFight.Threat));
        GameLoop.RunFor(0.1f);
    }
}
