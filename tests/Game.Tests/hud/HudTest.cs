namespace Game.Tests.hud;

/// <summary>A test on the screen of a battle that has begun, with the game's real content unless it begins a fight of its own.</summary>
public abstract class HudTest : StartedGameTest
{
    protected HudTest(bool isNewcomer = false) : this(() => BeginFight(isNewcomer)) { }

    protected HudTest(Action begin)
    {
        begin();
        RunUntil(() => CBus.Instance.GetManager(nameof(BattleControlManager), true) is BattleControlManager { currentState: BattleControlManager.State.Fight });
    }

    protected static BattleUI Hud => Partner.Manager<BattleUIManager>().battleUI!;

    protected static BattleControlManager Battle => Partner.Manager<BattleControlManager>();

    protected static TeamData Team => Battle.currentPlayerTeamData!;

    protected static BattleConfigCA Rules => DataManager.Current.battleConfig!.ca;

    protected static SceneObject Node(string path) => Hud.main.Find(path) ?? throw new InvalidOperationException($"The screen has no '{path}'.");

    protected static void RunUntil(Func<bool> isDone)
    {
        for (var tenths = 0; !isDone(); tenths++)
        {
            Assert.True(tenths < 300, "Nothing came of it.");
            GameLoop.RunFor(0.1f);
        }
    }

    /// <summary>Steps of the game's own lists, without frames.</summary>
    protected static void Step(int steps)
    {
        for (var step = 0; step < steps; step++)
            OEF.Instance.Update();
    }
}
