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
