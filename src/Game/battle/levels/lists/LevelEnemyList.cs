/// <summary>Foes to draw one from. Battles read its record alone.</summary>
public class LevelEnemyList(LevelEnemyListCA ca) : Product(ca)
{
    public new LevelEnemyListCA ca => (LevelEnemyListCA)base.ca;
}

/// <summary>Foes to draw one from.</summary>
public class LevelEnemyListCA : CABase
{
    public List<LevelEnemyListFVO> enemyList = [];
}

/// <summary>A foe that may be drawn. Negative levels mean the wave's.</summary>
public class LevelEnemyListFVO
{
    public FactoryOrder enemyId = new();
    public int lv;
    public int awakeLv;
    public int velocrestLv;
    public FactoryOrder controllerId = new();
    public int weight;
}
