/// <summary>One state of a foe.</summary>
public class EnemyStateFVO
{
    public FactoryOrder id = new();
}
