/// <summary>A wave of foes. Battles only use its record.</summary>
public class EnemyWave(EnemyWaveCA ca) : Product(ca)
{
    public new EnemyWaveCA ca => (EnemyWaveCA)base.ca;
}

/// <summary>The record of a wave: its foes, their positions and their levels.</summary>
public class EnemyWaveCA : CABase
{
    [Reference<EffectFactory>("战前特效|上一场战斗结束就播放")] public FactoryOrder effectBeforeBattleId = new();

    /// <summary>The battle frames between the crew's arrival and the fight.</summary>
    [Property("延迟开战|从玩家到位开始计算")] public int delayFrame;

    [Property("等级")] public int lv = 1;
    [Property("觉醒")] public int awake;
    [Obsolete("use adaptVelocrestList of the battle settings"), Property("潜能")] public int velocrest;
    [Property("敌人队列", Columns = "id#enemyListId")] public List<EnemyListFVO> enemyList = [];

    [Summary(typeof(RowText), nameof(RowText.Guidance))]
    [Property("战斗开始引导列表")] public List<LevelGuildanceFVO> startGuildanceList = [];

    [Summary(typeof(RowText), nameof(RowText.Guidance))]
    [Property("战斗中引导列表")] public List<LevelGuildanceFVO> goingGuildanceList = [];

    [Summary(typeof(RowText), nameof(RowText.Guidance))]
    [Property("战斗结束引导列表")] public List<LevelGuildanceFVO> finishGuildanceList = [];

    /// <summary>Among randomly drawn waves, this one comes after those without this flag.</summary>
    [Property("是否后置")] public bool waveAfter;

    [Obsolete, Property("波次掉落", Columns = "listId")] public List<DropTableListFVO> dropTableList = [];
}

/// <summary>One foe of a wave, or a list from which it is drawn.</summary>
public class EnemyListFVO
{
    /// <summary>Relative to the centre of the wave's fight.</summary>
    [Property("出生点X坐标")] public long x_SN;

    [Property("出生点Z坐标")] public long z_SN;
    [Reference<UnitFactory>("敌人")] public FactoryOrder id = new();
    [Reference<ControllerFactory>("控制器，为空不生效")] public FactoryOrder controllerId = new();
    [Reference<ListFactory>("敌人随机列表|设置了上面的配置都不生效", "关卡随机敌人")] public FactoryOrder enemyListId = new();
    [Property("敌人攻击系数")] public long atkRateSN = 10000;
    [Property("敌人防御系数")] public long defRateSN = 10000;
    [Property("敌人血量系数")] public long hpRateSN = 10000;
    [RegisteredByScripts] public int lv;
    [RegisteredByScripts] public int awake;
    [RegisteredByScripts] public int velocrest;
}
