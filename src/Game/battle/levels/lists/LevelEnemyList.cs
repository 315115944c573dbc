/// <summary>A list from which a foe is drawn. Battles only use its record.</summary>
public class LevelEnemyList(LevelEnemyListCA ca) : Product(ca)
{
    public new LevelEnemyListCA ca => (LevelEnemyListCA)base.ca;
}

/// <summary>The record of a list from which a foe is drawn.</summary>
public class LevelEnemyListCA : CABase
{
    [Property("随机敌人列表", Columns = "enemyId#weight")] public List<LevelEnemyListFVO> enemyList = [];
}

/// <summary>A possible foe, and its weight. Negative levels mean those of the wave.</summary>
public class LevelEnemyListFVO
{
    [Reference<UnitFactory>("敌人")] public FactoryOrder enemyId = new();
    [Property("等级")] public int lv = 1;
    [Property("觉醒")] public int awakeLv;
    [Obsolete("use adaptVelocrestList of the battle settings"), Property("潜能")] public int velocrestLv;
    [Reference<ControllerFactory>("控制器，为空不生效")] public FactoryOrder controllerId = new();
    [Property("权重")] public int weight = 10;
}
