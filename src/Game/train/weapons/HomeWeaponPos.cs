/// <summary>Where on a coach a weapon goes.</summary>
public class HomeWeaponPos
{
    [Property("x坐标")] public double x;
    [Property("y坐标")] public double y;
    [Property("z坐标")] public double z;
}
