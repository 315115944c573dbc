namespace Game.Tests.battle;

public sealed class WaveTests : BattleTest
{
    private const int Hound = 10000102;

    private static List<Unit> Foes => Partner.Manager<UnitManager>().GetUnitList((int)Enum_Unit.SelfMask.Team2);

    [Theory]
    [InlineData("", 0, 0, 1, 7)]
    [InlineData("", 40, 0, 1, 40)]
    [InlineData("<isCustomDifficulty>True</isCustomDifficulty><extraLevelOffset>5</extraLevelOffset>", 0, 0, 3, 17)]
    [InlineData("<isEnemyLvEquilsPlayer>True</isEnemyLvEquilsPlayer><enemyLvOffset>2</enemyLvOffset><adaptLvSN>2</adaptLvSN>", 0, 0, 1, 6)]
    [InlineData("<isEnemyLvEquilsPlayer>True</isEnemyLvEquilsPlayer><enemyLvOffset>2</enemyLvOffset><adaptLvSN>0</adaptLvSN>", 0, 0, 1, 2)]
    [InlineData("<isEnemyLvEquilsPlayer>True</isEnemyLvEquilsPlayer><adaptLvSN>1</adaptLvSN>", 0, 120, 1, 120)]
    public void Foes_have_the_level_that_the_battle_asks_for(string rule, int given, int least, int difficulty, int expected)
    {
        WriteLevel(more: rule, delays: [0]);
        WriteConfig("EnemyWaveFactory",
            $"<item id='{WaveId}' idCN='w'><mod>基础波次</mod><lv>7</lv><enemyList><_item><id>{Hound}</id><x_SN>50000</x_SN></_item></enemyList></item>");
        var inputs = new BattleInputs { EnemyLevel = given, EnemyLevelMin = least, Difficulty = difficulty };
        Server.Start(new Replay { levelId = LevelId, randomSeed = 7, playerLv = 9, inputs = inputs }.Write(), null);
        var foe = Assert.Single(Foes);
        Assert.Equal((expected, 50000L), (foe.lv, foe.x_SN));
    }

    [Fact]
    public void Foes_can_be_drawn_and_a_list_of_nobody_brings_nobody()
    {
        WriteLevel(delays: [0]);
        WriteConfig("ListFactory",
            $"<item id='80300901' idCN='a'><mod>关卡随机敌人</mod><enemyList><_item><enemyId>{Hound}</enemyId><lv>-1</lv></_item></enemyList></item>"
            + "<item id='80300902' idCN='b'><mod>关卡随机敌人</mod><enemyList></enemyList></item>");
        WriteConfig("EnemyWaveFactory",
            $"<item id='{WaveId}' idCN='w'><mod>基础波次</mod><lv>7</lv><enemyList><_item><enemyListId>80300901</enemyListId></_item><_item><enemyListId>80300902</enemyListId></_item></enemyList></item>");
        Begin();
        Assert.Equal((Hound, 7), (Assert.Single(Foes).ca.id, Foes[0].lv));
        Assert.Equal(1, Levels.currentEnemyWave);
    }

    [Fact]
    public void Waves_can_be_drawn_from_lists_or_named_by_the_battle()
    {
        WriteLevel("随机波次关卡", "<randWaveLimit>2</randWaveLimit><randWaveMinLimit>2</randWaveMinLimit><randWaveList><_item><waveListId>80300903</waveListId></_item></randWaveList>", 0, 0, 0);
        WriteConfig("EnemyWaveFactory",
            $"<item id='{WaveId}' idCN='late'><mod>基础波次</mod><waveAfter>True</waveAfter></item><item id='{WaveId + 1}' idCN='early'><mod>基础波次</mod></item><item id='{WaveId + 2}' idCN='other'><mod>基础波次</mod></item>");
        WriteConfig("ListFactory",
            $"<item id='80300903' idCN='c'><mod>波次列表</mod><enemyRandWaveList><_item><enemyWaveId>{WaveId}</enemyWaveId><weight>10</weight></_item><_item><enemyWaveId>{WaveId + 1}</enemyWaveId><weight>10</weight></_item></enemyRandWaveList></item>");
        var seen = new HashSet<string>();
        for (var seed = 0; seed < 40; seed++)
        {
            Server.Start(Record(LevelId, seed), null);
            // Two drawn ones, the late one last, then as many of the level's own as there is room for.
            seen.Add(Levels.currentLevel!.GetWaveIdStr());
            CBus.Instance.Clear();
        }
        Assert.Equal(["21100900,21100900,21100900", "21100901,21100900,21100900", "21100901,21100901,21100900"], seen.Order());
        Server.Start(new Replay { levelId = LevelId, randomSeed = 1, inputs = new() { EnemyIds = "21100902,x" } }.Write(), null);
        Assert.Equal(("21100902,0", 2), (Levels.currentLevel!.GetWaveIdStr(), Levels.currentLevel.GetLevelWaveNum()));
    }

    [Fact]
    public void The_same_battle_draws_as_many_waves_again()
    {
        WriteLevel("随机波次关卡", "<randWaveList><_item><waveListId>80300903</waveListId></_item></randWaveList>");
        WriteConfig("EnemyWaveFactory", $"<item id='{WaveId}' idCN='wave'><mod>基础波次</mod></item>");
        WriteConfig("ListFactory", $"<item id='80300903' idCN='c'><mod>波次列表</mod><enemyRandWaveList><_item><enemyWaveId>{WaveId}</enemyWaveId></_item></enemyRandWaveList></item>");
        var first = Enumerable.Range(0, 40).Select(Count).ToList();
        Assert.Equal(first, Enumerable.Range(0, 40).Select(Count));
        Assert.Equal([1, 2, 3], first.Distinct().Order());

        int Count(int seed)
        {
            Server.Start(Record(LevelId, seed), null);
            var waves = Levels.currentLevel!.GetLevelWaveNum();
            CBus.Instance.Clear();
            return waves;
        }
    }

    [Fact]
    public void One_of_many_is_drawn_by_weight()
    {
        SafeMath.SetRandomSeed(3);
        List<string> words = ["never", "often", "seldom"];
        var drawn = Enumerable.Range(0, 1000).Select(_ => WeightedPick.From(words, word => word switch { "often" => 90, "seldom" => 10, _ => 0 })!).ToList();
        Assert.InRange(drawn.Count(word => word == "often"), 850, 950);
        Assert.InRange(drawn.Count(word => word == "seldom"), 50, 130);
        Assert.InRange(drawn.Count(word => word == "never"), 0, 25);
    }
}
