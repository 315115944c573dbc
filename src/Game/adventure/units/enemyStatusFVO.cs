/// <summary>One phase of a foe.</summary>
public class enemyStatusFVO
{
    public FactoryOrder id = new();
}
