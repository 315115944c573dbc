/// <summary>An axe that is thrown.</summary>
public class FlyAxe(CABase ca) : Weapon(ca)
{
    public int damage = 48;
    public int distance = 500;
    public float detalTime = 1.2f;
}
