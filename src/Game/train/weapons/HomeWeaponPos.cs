/// <summary>Where on a coach a weapon goes.</summary>
public class HomeWeaponPos
{
    public double x;
    public double y;
    public double z;
}
