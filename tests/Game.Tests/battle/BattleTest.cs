namespace Game.Tests.battle;

/// <summary>A test with a battle without a view: the game's own records, some of them replaced by the test's.</summary>
public abstract class BattleTest : GameTest
{
    protected const int LevelId = 20100900;
    protected const int WaveId = 21100900;

    private VerificationServerMain? server;

    protected BattleTest()
    {
        var folder = Directory.CreateDirectory(Path.Combine(Home, "Patch", "Config")).FullName;
        foreach (var file in Directory.GetFiles(Path.Combine(Folders.Installed, "Config"), "*.xml"))
            File.Copy(file, Path.Combine(folder, Path.GetFileName(file)));
    }

    protected VerificationServerMain Server => server ??= new();

    protected static BattleControlManager Battle => Partner.Manager<BattleControlManager>();

    protected static LevelManager Levels => Partner.Manager<LevelManager>();

    protected static ReplayManager Replays => Partner.Manager<ReplayManager>();

    protected static BattleConfigCA Rules => DataManager.Current.battleConfig!.ca;

    /// <summary>The units that fight for the player.</summary>
    protected virtual Replay.UnitInfo[] Fighters => [];

    /// <summary>Writes a level with one empty wave for each delay before its fight.</summary>
    protected void WriteLevel(string kind = "基础关卡", string more = "", params int[] delays)
    {
        var waves = Enumerable.Range(0, delays.Length);
        WriteConfig("BackgroundFactory", "<item id='20000900' idCN='nowhere'><mod>基础场景</mod></item>");
        WriteConfig("EnemyWaveFactory", string.Concat(waves.Select(wave => $"<item id='{WaveId + wave}' idCN='{wave}'><mod>基础波次</mod><delayFrame>{delays[wave]}</delayFrame></item>")));
        var list = string.Concat(waves.Select(wave => $"<_item><enemyWaveId>{WaveId + wave}</enemyWaveId></_item>"));
        WriteConfig("LevelFactory",
            $"<item id='{LevelId}' idCN='level'><mod>{kind}</mod><bgIdList><_item><id>20000900</id></_item></bgIdList><enemyWaveList>{list}</enemyWaveList>{more}</item>");
    }

    /// <summary>The line of a record with a crew that is added to it.</summary>
    protected static string Record(int level, int seed, params Replay.UnitInfo[] crew) =>
        new Replay { levelId = level, randomSeed = seed, unitInfoListTeam1 = [.. crew] }.Write();

    /// <summary>Begins the battle of the test's level, not as a replay.</summary>
    protected void Begin()
    {
        Server.Start(Record(LevelId, 7, Fighters), null);
        Replays.isReplay = false;
    }

    /// <summary>Steps until the battle is in a state, and says how many steps that took.</summary>
    protected int StepTo(BattleControlManager.State state)
    {
        for (var steps = 0; steps < 10_000; steps++)
        {
            if (Battle.currentState == state)
                return steps;
            OEF.Instance.Update();
        }
        throw new TimeoutException($"The battle stays in {Battle.currentState}.");
    }
}
