/// <summary>Foes to draw one from. Battles read its record alone.</summary>
public class LevelEnemyList(LevelEnemyListCA ca) : Product(ca)
{
    public new LevelEnemyListCA ca => (LevelEnemyListCA)base.ca;
}

/// <summary>Foes to draw one from.</summary>
public class LevelEnemyListCA : CABase
{
    [Property("随机敌人列表", Columns = "enemyId#weight")] public List<LevelEnemyListFVO> enemyList = [];
}

/// <summary>A foe that may be drawn. Negative levels mean the wave's.</summary>
public class LevelEnemyListFVO
{
    [Reference<UnitFactory>("敌人")] public FactoryOrder enemyId = new();
    [Property("等级")] public int lv = 1;
    [Property("觉醒")] public int awakeLv;
    [Obsolete("use adaptVelocrestList of the battle settings"), Property("潜能")] public int velocrestLv;
    [Reference<ControllerFactory>("控制器，为空不生效")] public FactoryOrder controllerId = new();
    [Property("权重")] public int weight = 10;
}
