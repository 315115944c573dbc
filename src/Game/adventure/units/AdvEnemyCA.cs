/// <summary>A foe with its own values for movement and attacks.</summary>
public class AdvEnemyCA : AdvUnitCA
{
    public double speed;
    public double attack = 10;
    public double cd = 0.33;
    public double stopDistance = 1.5;
    public double attackRange = 1.8;
    public double attackDelay = 0.8;
    public double attackOffset;
    public double bulletSpeed;
    public int coinMin;
    public int coinMax;
    public List<EnemyStateFVO> enemyStateFVOs = [];
}

/// <summary>One state of a foe.</summary>
public class EnemyStateFVO
{
    public FactoryOrder id = new();
}
