/// <summary>A weapon in the hand of a foe.</summary>
public class WeaponFVO
{
    public FactoryOrder id = new();
}
