/*
 * Runs battles unattended: OnCreated registers the managers and a factory on the shared CBus once,
 * and Begin then hands the ReplayManager a replay record for a crew of five and starts the level.
 * OnFixedStep updates the game and calls Begin again when the LevelManager says that the fight is
 * over, so the same managers serve fight after fight. OnDestroyed takes down the bus that holds
 * them.
 */
using R;

namespace Stages;

/// <summary>A whole fight of the crew against what comes out of the Hush, without cards: it restarts when it is over.</summary>
public sealed class FightStage : Stage
{
    private const int OutsideSaltlamp = 20100001;

    protected override void OnCreated()
    {
        // Clears depth but no colour and leaves out the Background layer, so that the pictures
        // drawn by the camera in AddPlace stay visible behind the fight.
        var camera = AddCamera(new(0, 1.7f, -21));
        (camera.FieldOfView, camera.Clear, camera.LayerMask) = (34, CameraClear.Depth, ~(1 << Layers.Number("Background")));
        AddPlace();
        new PanelBoard().LoadData();
        var bus = CBus.Instance;
        foreach (ManagerBase manager in new ManagerBase[]
        {
            new EventManager(), new EffectManager(), new ReplayManager(), new UnitManager(), new LevelManager(), new BattleControlManager(), new HitTestManager(),
            new WeatherManager(), new ShakeManager(), new CameraManager(), new PostEffectManager(), new LayerManager(), new GhostEffectManager(),
        })
            bus.RegManager(manager.GetType().Name, manager, Enum_System.OperationType.Clear);
        bus.RegFactory(nameof(BattleOperationFactory), new BattleOperationFactory(), Enum_System.OperationType.Clear);
        GameSetting.Instance.isUseShadowEffect = true;
        Begin();
    }

    protected override void OnFixedStep()
    {
        // Comes before the check, so a fight that ends during this update restarts in the same
        // step.
        OEF.Instance.Update();
        if (Partner.Manager<LevelManager>().IsGameOver)
            Begin();
    }

    protected override void OnDestroyed() => CBus.Instance.Destroy();

    private void Begin()
    {
        var crew = Enumerable.Range(10000001, 5).Select(id => Replay.UnitInfo.Plain(id, 10, 0, 0) with { card1Num = -1, card2Num = -1, card3Num = -1 });
        var bus = CBus.Instance;
        // The seed is drawn anew from 0 to 999 for each fight, so restarts need not play out
        // alike.
        Partner.Manager<ReplayManager>().SetReplay(new Replay { levelId = OutsideSaltlamp, randomSeed = Random.Shared.Next(1000), unitInfoListTeam1 = [.. crew] }.Write(), null);
        bus.InitParams();
        Partner.Manager<BattleControlManager>().SetUp();
        Partner.Manager<LevelManager>().currentLevel!.StartBattle();
    }

    private void AddPlace()
    {
        var layer = Layers.Number("Background");
        var behind = new SceneObject("Behind") { Position = new(0, 0, -10) }.Add<Camera>();
        (behind.IsOrthographic, behind.OrthographicSize, behind.Depth, behind.Clear, behind.LayerMask) = (true, 5.4f, -1, CameraClear.Color, 1 << layer);
        // Each picture moves to the layer that the camera above draws alone; on another layer the
        // fight camera would draw it too.
        foreach (var (part, y) in new[] { ("far", 340), ("middle", 510), ("near", 840) })
            AddPicture("scene/pinewatch_hush_" + part, 960, y).Owner.Layer = layer;
    }
}
